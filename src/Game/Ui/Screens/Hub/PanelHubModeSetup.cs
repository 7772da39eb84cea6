using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Who comes along: the ring and the heroes of a new run.</summary>
public partial class PanelHubModeSetup : VhoBehaviour
{
    private const int SLOTS_SIDE_BY_SIDE = 5;
    private const float MORE_ROOM = 20f;
    private const int NO_TEAM = -1;

    public GameButton buttonStart;
    public Label textTitle;
    public Image imageModeBg, imageModeChallengeIcon;
    public Label textChallenge;
    public Node challengePanel, teamSelectPanel, timePanel;
    public Label textTime;
    public Image imageReward, imageRewardBackground;
    public HeroAnimation heroAnimation;
    public Label textNextReward, textReward, textSelectTeam;

    /// <summary>Free places: the ring's first, then those of the heroes.</summary>
    public GameButton[] buttonsSelect;

    /// <summary>The same places when somebody has taken them.</summary>
    public GameButton[] buttonsSelected;

    public ButtonSelectTotem buttonSelectTotem;
    public HeroPortrait[] heroPortraits;
    public GameButton buttonBack;
    public Label textHeader;
    public Image imageAllUnlocksCollected;
    public Label textAllUnlocksCollected;
    public Picture spritesModeStandard, spritesModeCrusade, spritesChallengeIconStandard, spritesChallengeIconCrusade;
    public float buttonsDeltaX = 142f;
    public GameMode mode;
    public TotemDataBase? totemDatabase;
    public HeroDataBase?[] heroDatabases = [];
    public bool shouldTotemBeSelected;

    /// <summary>-1 when there is nothing left to win and no team to choose.</summary>
    public int numHeroesShouldBeSelected;

    public int whichHeroButtonSelected;
    public Node panelBg, modeImageParent, rewardBg, riftInfosParent, riftEffectsParent;
    public GameButton buttonSelectRift, buttonRiftInfo;
    public Label selectedRiftNo, riftEffectsHeader;
    public float panelHightForRift = 1000f, panelHightForNormal = 800f;

    /// <summary>Another rift was chosen; the page starts anew.</summary>
    public bool challengeIndexChanged;

    public GameButton randomTeam;
    public NotificationBadge riftDiscoveryNotificationBadge;
    public List<RiftEffectImage> riftEffectImages = [];

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_MODE_SETUP_HEADER");
        textAllUnlocksCollected.Text = LM.Get("UI_MODE_SETUP_ALL_COLLECTED");
        buttonStart.text!.Text = LM.Get("UI_MODE_SETUP_START");
        buttonSelectRift.text!.Text = LM.Get("UI_SELECT_RIFT");
        riftEffectsHeader.Text = LM.Get("UI_RIFT_EFFECTS");
        buttonsSelect[0].text!.Text = buttonsSelected[0].text!.Text = LM.Get("UI_RING");
        for (int i = 1; i < buttonsSelect.Length; i++)
            buttonsSelect[i].text!.Text = string.Format(LM.Get("UI_HERO_X"), i);
    }

    /// <summary>Lays the table for a mode; nobody sits at it yet.</summary>
    public void SetMode(GameMode mode, bool shouldTotemBeSelected, int numHeroes)
    {
        this.mode = mode;
        this.shouldTotemBeSelected = shouldTotemBeSelected;
        bool isTimed = mode switch
        {
            GameMode.STANDARD => false,
            GameMode.CRUSADE or GameMode.RIFT => true,
            _ => throw new NotImplementedException(),
        };
        imageModeBg.Picture = isTimed ? spritesModeCrusade : spritesModeStandard;
        imageModeChallengeIcon.Picture = isTimed ? spritesChallengeIconCrusade : spritesChallengeIconStandard;
        imageModeChallengeIcon.SetNativeSize();
        textSelectTeam.Text = LM.Get(isTimed ? "UI_MODE_SETUP_SELECT" : "UI_SELECT_RING_HEADER");
        timePanel.Active = isTimed;
        textTitle.Text = UiManager.GetModeName(mode);
        numHeroesShouldBeSelected = numHeroes;
        SetButtons(shouldTotemBeSelected, numHeroes);
        totemDatabase = null;
        heroDatabases = new HeroDataBase?[Math.Max(numHeroes, 0)];
    }

    public void SetButtons(bool isTotem, int numHeroes)
    {
        int count = (isTotem ? 1 : 0) + numHeroes;
        float step = buttonsDeltaX + (count == SLOTS_SIDE_BY_SIDE ? 0f : MORE_ROOM);
        float x = -step * (count - 1) / 2f;
        for (int i = 0; i < buttonsSelect.Length; i++)
        {
            bool isThere = i == 0 ? isTotem : i < numHeroes + 1;
            buttonsSelect[i].Node.Active = isThere;
            buttonsSelected[i].Node.Active = false;
            if (!isThere)
                continue;
            buttonsSelect[i].Node.X = x;
            buttonsSelected[i].Node.At = buttonsSelect[i].Node.At;
            x += step;
        }
        FitPlaces(step * (count - 1));
    }

    public void SetSelectedButtons(Picture? totemSprite, Picture?[] heroSprites)
    {
        bool hasRing = numHeroesShouldBeSelected != NO_TEAM && shouldTotemBeSelected;
        buttonsSelect[0].Node.Active = hasRing && totemDatabase == null;
        buttonsSelected[0].Node.Active = hasRing && totemDatabase != null;
        buttonSelectTotem.spriteIcon = totemSprite;
        for (int i = 0; i < numHeroesShouldBeSelected; i++)
        {
            HeroDataBase? hero = heroDatabases[i];
            buttonsSelect[i + 1].Node.Active = hero == null;
            buttonsSelected[i + 1].Node.Active = hero != null;
            if (hero == null)
                continue;
            heroPortraits[i].SetHero(heroSprites[i], hero.evolveLevel, false, -5f);
            plateRims[i].Picture = spritesPlateRim[hero.evolveLevel];
            buttonsSelected[i + 1].text!.Text = LM.Get(hero.nameKey);
        }
    }

    /// <summary>The first place without a guest rocks, so that it is seen to be pressed.</summary>
    public void BeckonToFreePlace()
    {
        const float TILT = 4f, PACE = 5f;
        bool isFound = false;
        for (int i = 0; i < buttonsSelect.Length; i++)
        {
            Node place = buttonsSelect[i].Node;
            place.Rotation = place.Active && !isFound ? TILT * MathF.Sin((float)(Clock.UnscaledTime * PACE % Math.Tau)) : 0f;
            isFound |= place.Active;
        }
    }

    public bool CanSetupBeCompleted() => Array.IndexOf(heroDatabases, null) < 0 && (!shouldTotemBeSelected || totemDatabase != null);

    public void OnClickedSelectTotem(TotemDataBase totemDatabase) => this.totemDatabase = totemDatabase;

    public void OnClickedSelectNewHero(HeroDataBase heroDataBase) => heroDatabases[whichHeroButtonSelected] = heroDataBase;

    public bool IsRiftMode() => riftInfosParent.Active;
}
