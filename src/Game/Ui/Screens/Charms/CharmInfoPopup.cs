/*
 * Holds the state of the charm popup and plays the celebration of a new level. DoUpgradeAnim
 * raises isAnimating and dontUpdateLevel and runs one timed sequence; on its way ShowNewLevel
 * releases the level and asks for a refresh, and EndEffects puts the effects away. Whoever
 * refreshes the popup has to heed these flags.
 */
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One charm of the collection, and the way to its next level.</summary>
public partial class CharmInfoPopup : VhoBehaviour
{
    public Label header, charmTriggerDesc, charmDesc;

    /// <summary>Why the charm cannot be levelled now.</summary>
    public Label cannotUpgradeDesc;

    public Label maxedText;
    public Node maxedTextParent;
    public ButtonUpgradeAnim upgradeButton;
    public GameButton buttonBack, buttonBackX;
    public CharmCard charmCard;
    public int selectedCharmId;

    /// <summary>Refreshes the popup in the next frame.</summary>
    public bool needToUpdate;

    /// <summary>What one more level adds for everybody.</summary>
    public UniversalBonusUnitWidget universalTotalBonusWidget;

    public MenuShowCurrency menuShowCurrency;
    public ShineLightAnimator effectShine;
    public Figure effectParticle;
    public Image effectGlow, bolt;
    /// <summary>
    /// True from DoUpgradeAnim until EndEffects. While it is true, sequence is not null.
    /// </summary>
    public bool isAnimating;

    /// <summary>The card keeps its old level until the celebration is at its height.</summary>
    public bool dontUpdateLevel;

    /// <summary>
    /// Kept so that a further upgrade can complete the celebration still running.
    /// </summary>
    public Sequence? sequence;

    public void InitStrings()
    {
        upgradeButton.textDown.Text = LM.Get("UI_UPGRADE");
        maxedText.Text = LM.Get("UI_COMING_SOON");
    }

    public void DoUpgradeAnim()
    {
        const float STARTS_AFTER = 0.3f, CHARGES_FOR = 0.5f, HEIGHT_AT = 0.55f, FALLS_FOR = 0.1f, LEVEL_JUMPS = 0.3f;
        if (isAnimating)
            sequence!.Complete();
        // Set only after the old sequence is completed, so that its callbacks cannot clear the
        // flags of the new one.
        isAnimating = dontUpdateLevel = true;
        effectParticle.Active = true;
        effectParticle.Play("animation");
        // Made clear before it is switched on, so that it fades in instead of flashing up.
        effectGlow.Alpha = 0f;
        // Times count from the end of the delay. The new level is asked for at 0.55, thus 0.85
        // seconds after the call, just as the glow begins to fall and the card springs back; the
        // level text jumps from 0.65 on, when it can already show the new number.
        sequence = new Sequence()
            .Call(0f, () => effectGlow.Active = true)
            .Insert(0f, effectGlow.FadeTo(1f, CHARGES_FOR))
            .Insert(0f, charmCard.Node.ScaleTo(0.9f, CHARGES_FOR).Ease(Ease.OutCubic))
            .Call(HEIGHT_AT, ShowNewLevel)
            .Insert(HEIGHT_AT, effectGlow.FadeTo(0f, FALLS_FOR))
            .Insert(HEIGHT_AT, charmCard.Node.ScaleTo(1f, FALLS_FOR).Ease(Ease.InCubic))
            .Insert(0.65f, charmCard.levelText.ScaleTo(1.5f, LEVEL_JUMPS).Ease(Ease.OutExpo))
            .Insert(1.05f, charmCard.levelText.ScaleTo(1f, LEVEL_JUMPS).Ease(Ease.InExpo))
            .Call(1.1f, EndEffects)
            .Call(1.3f, () => effectShine.DoShine())
            .Delay(STARTS_AFTER);
        sequence.Start();
    }

    /// <summary>
    /// Lifts the hold on the level along with the request, so that the requested refresh can show
    /// the new one.
    /// </summary>
    private void ShowNewLevel()
    {
        dontUpdateLevel = false;
        needToUpdate = true;
    }

    /// <summary>
    /// Leaves effectShine alone, which only starts afterwards.
    /// </summary>
    private void EndEffects()
    {
        effectGlow.Active = effectParticle.Active = isAnimating = false;
    }
}
