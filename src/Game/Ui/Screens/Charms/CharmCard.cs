using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A charm as a playing card.</summary>
public partial class CharmCard : VhoBehaviour
{
    /// <summary>Where <see cref="levelProgresBarParent"/> hangs in full sight, and where the card hides it.</summary>
    public const float BAR_SHOWN = -9.8f;
    public const float BAR_HIDDEN = 50f;

    public static readonly Color orangeSliderColor = Color.FromHex("D47D18");
    public static readonly Color greenSliderColor = Color.FromHex("9DAF27");

    public Image levelParent;
    public Label levelText;
    public Image charmIcon, background;

    /// <summary>The spare copies of a charm at its top level, in the bar's place.</summary>
    public Label maxedText;

    public GameButton? button;
    public Node levelProgresBarParent;
    public Scaler levelProgresBar;
    public Label levelProgresBarText;
    public Image newLabelParent;
    public Label newLabel;
    public int charmId;
    public Action<int>? onClicked;

    /// <summary>Refreshes leave the card as it is.</summary>
    public bool onlyCardBack;

    /// <summary>Sparkles while there are copies enough for a level.</summary>
    public Figure levelupSpineAnim;

    /// <summary>Makes the bar readable on dark ground.</summary>
    public Image barPaper;

    private Shown<int> shownLevel;
    private Shown<(int, int)> shownCopies;
    private float turn;

    public void InitStrings() => newLabel.Text = LM.Get("UI_NEW");

    /// <summary>For a card of a grid: it hangs from the upper left corner and can be touched.</summary>
    public void SetSoloCard()
    {
        Node.Anchor = Anchor.TopLeft;
        levelProgresBarParent.Active = true;
        button!.interactable = true;
    }

    public void SetCardBack(Picture cardBackSprite)
    {
        newLabelParent.Active = levelProgresBarParent.Active = levelParent.Active = charmIcon.Active = false;
        background.Picture = cardBackSprite;
    }

    public void InitButton() => button!.onClick = Button_OnButtonClicked;

    public void Button_OnButtonClicked() => onClicked?.Invoke(charmId);

    /// <summary>Turns the card about its upright axis; 0 shows it in full width, 90 only its edge.</summary>
    public EasedTween TurnOver(float degrees, float duration) => Tweens.To(() => turn, SetTurn, degrees, duration).For(Node);

    private void SetTurn(float degrees)
    {
        turn = degrees;
        Node.ScaleX = MathF.Cos(degrees * MathF.PI / 180f);
    }

    public void ShowLevel(int level)
    {
        if (shownLevel.Changes(level))
            levelText.Text = $"<color=#abe229ff>{LM.Get("UI_HEROES_LV")}</color> {level + 1}";
    }

    public void ShowCopies(CharmEffectData charm) =>
        ShowCopies(charm.unspendDuplicates, charm.IsMaxed() ? 0 : CharmEffectData.GetNeededDuplicateToLevelUpFromLevel(charm.level));

    /// <param name="needed">For the next level; 0 if there is none.</param>
    public void ShowCopies(int copies, int needed)
    {
        bool isMaxed = needed == 0;
        bool canLevelUp = copies >= needed && !isMaxed;
        levelProgresBar.coloredBar.Color = canLevelUp ? greenSliderColor : orangeSliderColor;
        levelupSpineAnim.Active = canLevelUp;
        maxedText.Active = isMaxed;
        levelProgresBar.Node.Active = !isMaxed;
        levelProgresBar.SetScale(isMaxed ? 1f : Math.Min(1f, (float)copies / needed));
        if (!shownCopies.Changes((copies, needed)))
            return;
        if (isMaxed)
            maxedText.Text = "+" + copies;
        else
            levelProgresBarText.Text = copies + "/" + needed;
    }
}
