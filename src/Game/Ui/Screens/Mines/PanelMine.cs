using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One of the two drawers that fill by themselves: emptied once a day, and made deeper for aeons.</summary>
public partial class PanelMine : VhoBehaviour
{
    private const float HEIGHT = 1108f, HEIGHT_MAXED = 950f;
    private const float FULL_WIDTH = 270f, WAITING_WIDTH = 430f;

    public static readonly Color scrapMineColor = Color.FromHex("FFC84A");
    public static readonly Color tokenMineColor = Color.FromHex("B9E04A");

    public Node popupRect;

    /// <summary>Unseen below the figure: what is collected rains from it.</summary>
    public Image imageIcon;

    public Label textBanner, textDesc, currentLevel, amountToCollect;
    public Image amountToCollectCurrencyIcon;
    public Node iconMaxed, nextLevelParent;
    public Label nextLevelHeader, nextLevelAmountDescLabel, nextLevelAmountLabel;
    public Image nextLevelCurrencyIcon;
    public Label bonusLabel, bonusAmount, bonusNextLevelLabel, bonusNextLevelAmount;
    public ButtonUpgradeAnim buttonMineUpgrade;
    public GameButton buttonMineCollect, buttonClose, buttonCloseCross;
    public MenuShowCurrency menuShowCurrency, menuShowCurrencyAeon;
    public float timer;
    public Mine? selected;

    /// <summary>It was still filling in the last frame.</summary>
    public bool isCd;

    public Image flagPlate;
    public Figure mineSpineAnimation;
    public Sequence? upgradeAnimSequence;

    /// <summary>The new level is on its way into the text.</summary>
    public bool dontUpdateLevel;

    public override void Register() => AddToInits();

    public override void Init() => mineSpineAnimation.Play("idle", loop: true);

    public void InitStrings()
    {
        textDesc.Text = LM.Get("MINE_DESC");
        nextLevelHeader.Text = LM.Get("MINE_NEXT_LEVEL");
        nextLevelAmountDescLabel.Text = LM.Get("MINE_PRODUCES");
        buttonMineUpgrade.textDown.Text = LM.Get("UI_UPGRADE");
    }

    public void SetMineStatus(bool isFull, Mine mine)
    {
        mineSpineAnimation.Rig!.SetSkin((mine is MineToken ? 3 : 1) + (isFull ? 1 : 0));
        mouse.SetFull(isFull);
    }

    public void SetMaxed(bool isMaxed)
    {
        nextLevelParent.Active = !isMaxed;
        iconMaxed.Active = isMaxed;
        popupRect.Height = isMaxed ? HEIGHT_MAXED : HEIGHT;
    }

    /// <summary>To be emptied, or how long it still fills.</summary>
    public void SetCollect(bool isFull)
    {
        buttonMineCollect.interactable = isFull;
        buttonMineCollect.Node.Size = isFull ? new Vector2(FULL_WIDTH, 116f) : new Vector2(WAITING_WIDTH, 104f);
    }

    public void SetMineCurrency(Picture big, Picture small)
    {
        amountToCollectCurrencyIcon.Picture = big;
        nextLevelCurrencyIcon.Picture = small;
        mouse.Load = small;
    }

    public void DoUpgradeAnimation(string levelLabel)
    {
        mineSpineAnimation.Play("upgrade");
        mineSpineAnimation.Queue("idle", loop: true);
        upgradeAnimSequence?.Complete();
        dontUpdateLevel = true;
        upgradeAnimSequence = new Sequence()
            .Append(currentLevel.FadeTo(0f, 0.2f))
            .Wait(0.8f)
            .Call(() =>
            {
                currentLevel.Alpha = 1f;
                currentLevel.Text = levelLabel;
            })
            .OnComplete(() => dontUpdateLevel = false)
            .Start();
    }
}
