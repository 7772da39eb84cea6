using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The feast for a hero who evolves: he leaps on a cake, gets a star, and new outfits wait for him.</summary>
public partial class PanelHeroEvolveSkin : VhoBehaviour
{
    public enum State { APPEAR = 0, WAITING_EVOLVE = 1, EVOLVING = 2, WAITING_REVEAL_SKIN = 3, REVEALING_SKINS = 4, END = 5 }

    private const int STARS = 6;

    public Label warningTextNewSkin, warningTextHeroEvolved;
    public Node warningTextNewSkinParent, warningTextHeroEvolvedParent;
    public Label infoTextExtraHealth, infoTextExtraHealthAmount, infoTextExtraDamage, infoTextExtraDamageAmount;
    public EvolveStars evolveStars;
    public Node evolveInfosParent;
    public HeroAnimation heroAnimation;
    public Node heroTurntable, heroTurntableShadow;
    public Image backgroundGlow, backgroundTile;
    public Figure spineEvolveEffect;

    /// <summary>Where the last tap leads.</summary>
    public UiState stateBeforeOpening;

    public GameButton buttonClose;
    public SkinRevealAnimator skinRevealAnimator;

    /// <summary>The hero's evolve level before.</summary>
    public int currentLevel;

    /// <summary>Taps are ignored meanwhile.</summary>
    public bool isAnimating;

    public State state;

    /// <summary>What this evolution unlocks.</summary>
    public List<SkinData> skinsToBeShowed = [];

    public Node newSkinButtonsParent;
    public List<SkinInventoryButton> newSkinButtons = [];
    public UiManager? uiManager;
    public float gapBetweenSkins = 165f;

    public void InitStrings()
    {
        infoTextExtraHealth.Text = LM.Get("UI_HERO_EVOLVE_HEALTH");
        infoTextExtraDamage.Text = LM.Get("UI_HERO_EVOLVE_DAMAGE");
        warningTextHeroEvolved.Text = LM.Get("UI_HERO_EVOLVED");
        warningTextNewSkin.Text = LM.Get("UI_NEW_SKINS");
    }

    /// <summary>Sets the table for a hero of this level; the first tap begins the feast.</summary>
    public void DoEvolve(string heroName, int currentSkinIndex, int currentLevel)
    {
        this.currentLevel = currentLevel;
        evolveInfosParent.Scale = warningTextHeroEvolvedParent.Scale = Vector3.Zero;
        evolveStars.SetNumberOfStars(currentLevel, STARS);
        ForgetNewestStar();
        SetPercentageTexts(GetBonus(currentLevel));
        heroAnimation.SetHeroAnimation(heroName, currentSkinIndex, true);
        if (heroAnimation.justChanged)
            heroAnimation.FitInto(370f, 420f, 540f, 2.08f);
        SetSkinButtons();
        warningTextNewSkin.Text = LM.Get(skinsToBeShowed.Count > 1 ? "UI_NEW_SKINS" : "UI_NEW_SKIN");
        SetTable();
    }

    /// <summary>Each level makes a hero half as strong again.</summary>
    internal static double GetBonus(int level) => Math.Pow(1.5, level) - 1.0;

    private void SetPercentageTexts(double bonus) =>
        infoTextExtraHealthAmount.Text = infoTextExtraDamageAmount.Text = "+" + GameMath.GetPercentString(bonus, true);

    private void SetSkinButtons()
    {
        for (int i = 0; i < newSkinButtons.Count; i++)
        {
            newSkinButtons[i].Node.Active = false;
            if (i < skinsToBeShowed.Count)
                ShowSkin(i, isRevealed: false);
        }
    }

    private void ShowSkin(int index, bool isRevealed)
    {
        SkinData skin = skinsToBeShowed[index];
        newSkinButtons[index].ShowSkin(skin, uiManager!.GetHeroAvatar(skin), isRevealed);
    }

    internal static void PlayGreenmanVO(int evolveLevel)
    {
        SoundArchieve clips = SoundArchieve.inst;
        Engine.Sound.AudioClip[]? lines = evolveLevel switch
        {
            0 => clips.voGreenManEvolveCommon,
            1 => clips.voGreenManEvolveUncommon,
            2 => clips.voGreenManEvolveRare,
            3 => clips.voGreenManEvolveEpic,
            4 => clips.voGreenManEvolveLegendary,
            5 => clips.voGreenManEvolveMythical,
            _ => null,
        };
        if (lines != null)
            UiManager.sounds.Add(new SoundEventUiVariedVoiceSimple(lines, HeroIds.GREEN_MAN, 1f));
    }
}
