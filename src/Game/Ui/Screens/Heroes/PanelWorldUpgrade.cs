using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The next upgrade of the whole world: what it does, how far away it is, and the button that buys it.</summary>
public class PanelWorldUpgrade : VhoBehaviour
{
    private const float BARS_PER_SECOND = 2f;

    public Label textName;
    public GameButton buttonUpgrade;
    public ButtonUpgradeAnim buttonUpgradeAnim;
    public Node buttonCantUpgrade;
    public Label textCantUpgrade;
    public Scaler xpBar;
    public Papyr papyr;
    public float targetXpBarScale;
    public Tween? xpTweener;

    public PanelWorldUpgrade()
    {
        var sheet = new Image("screens/widgets#panel-wood") { Name = "WorldUpgrade", Size = new(790f, 126f) };
        sheet.Behaviours.Add(this);
        papyr = new Papyr();
        buttonUpgradeAnim = new ButtonUpgradeAnim(190f, 102f, 31f, 26f) { iconUpType = ButtonUpgradeAnim.IconType.GOLD };
        buttonUpgrade = buttonUpgradeAnim.gameButton;
        buttonCantUpgrade = new Image("screens/widgets#button-cannot") { Size = new(190f, 102f) };
        buttonCantUpgrade.Add(textCantUpgrade = new Label("", TextStyles.Value with { FontSize = 27f, Color = Palette.CannotText }) { At = new(0f, 5f), Size = new(166f, 40f) });
        Bar bar = new Bar(Color.FromHex("FF8A2B")) { Size = new(400f, 27f) }.FromTop(360f, 82f);
        sheet.Add(
            papyr.Node.FromTop(76f, 58f),
            textName = new Label("", TextStyles.OnWood with { FontSize = 28f }) { Size = new(400f, 42f), Align = Align.Left }.FromTop(360f, 38f),
            bar,
            buttonUpgrade.Node.FromTop(677f, 60f),
            buttonCantUpgrade.FromTop(677f, 60f));
        xpBar = new Scaler(bar);
    }

    public override void Register() => AddToInits();

    public override void Init()
    {
    }

    public void SetButtonState(bool canAfford, bool isUnlocked, ChallengeUpgrade? worldUpgrade)
    {
        buttonCantUpgrade.Active = !isUnlocked;
        buttonUpgrade.Node.Active = isUnlocked;
        if (isUnlocked)
        {
            buttonUpgrade.interactable = canAfford;
            buttonUpgradeAnim.textShadowEnableOnEnabled = buttonUpgradeAnim.textShadowEnableOnDisabled = canAfford;
        }
        papyr.SetUnlocked(isUnlocked, worldUpgrade);
    }

    public void SetBarState(int currentStage, int reqStage)
    {
        // Without a next upgrade the bar is full.
        float ratio = reqStage > 0 && currentStage >= 0 ? MathF.Min(1f, currentStage / (float)reqStage) : 1f;
        if (ratio == targetXpBarScale)
            return;
        targetXpBarScale = ratio;
        xpTweener?.Kill();
        xpTweener = Tweens.To(xpBar.GetScale, xpBar.SetScale, ratio, BARS_PER_SECOND).AtSpeed().Ease(Ease.Linear);
    }

    public void OnUpgrade() => papyr.OnUpgrade();
}
