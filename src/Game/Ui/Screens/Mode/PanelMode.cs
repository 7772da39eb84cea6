using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The mode tab: the next unlock, the merchant, and the way to begin anew.</summary>
public partial class PanelMode : VhoBehaviour
{
    public static readonly Color spriteAdventureEndModeDecorColor = Utility.HexColor("00947B");
    public static readonly Color spriteChallengeEndModeDecorColor = Utility.HexColor("207088");

    private const float INFO_TIME = 0.2f;

    public Node presrigeButtonParent;
    public GameButton buttonPrestige;
    public Label prestigeLabel;
    public Image imagePrestigeBg, imagePrestigeBgDecor, imageAllUnlocksCollected;
    public Label textAllUnlocksCollected;
    public PanelUnlock panelNextUnlock;
    public Node panelMerchantParent, panelMerchant, panelMerchantClosed;
    public Label textMerchantClosed, textMerchant;
    public Image imageMerchant, imageEyes;
    public Node mercanInfoParent;
    public Label textMerchantInfo;
    public MerchantItem[] merchantItems;
    public Image[] merchantItemLockeds;
    public GameButton buttonSeeAllUnlocks;
    public Label textNextUnlock;
    public GameButton buttonAbandonChallenge;
    public Picture spriteAdventureEndModeBg, spriteChallengeEndModeBg;
    public GameButton toggleInfo;
    public bool isMercanDealInfoShowing;
    public float panelMerchantDownPos = -642f, panelMerchantUpPos = -544f;
    public Tween? infoAnim;

    public override void Register() => AddToInits();

    public override void Init()
    {
        toggleInfo.onClick = Button_ToggleInfo;
        mercanInfoParent.Active = false;
        isMercanDealInfoShowing = false;
        panelMerchantParent.Y = panelMerchantUpPos;
        mercanInfoParent.Scale = new Vector3(1f, 0f, 1f);
    }

    public void InitStrings()
    {
        buttonSeeAllUnlocks.text!.Text = LM.Get("UI_MODE_SEE_ALL");
        textAllUnlocksCollected.Text = LM.Get("UI_MODE_ALL_COLLECTED");
        buttonAbandonChallenge.text!.Text = LM.Get("UI_MODE_ABANDON");
        textMerchantClosed.Text = LM.Get("UI_MERCHANT_CLOSED");
        textMerchant.Text = LM.Get("UI_MERCHANT_DEALS");
        textMerchantInfo.Text = LM.Get("UI_MERCHANT_INFO");
        buttonPrestige.text!.Text = LM.Get("UI_PRESTIGE");
    }

    public void Button_ToggleInfo()
    {
        isMercanDealInfoShowing = !isMercanDealInfoShowing;
        infoAnim?.Kill();
        if (isMercanDealInfoShowing)
        {
            mercanInfoParent.Active = true;
            infoAnim = mercanInfoParent.ScaleYTo(1f, INFO_TIME).Ease(Ease.OutBack);
            panelMerchantParent.MoveYTo(panelMerchantDownPos, INFO_TIME).Ease(Ease.OutBack);
        }
        else
        {
            infoAnim = mercanInfoParent.ScaleYTo(0f, INFO_TIME).Ease(Ease.OutCirc).OnComplete(() => mercanInfoParent.Active = false);
            panelMerchantParent.MoveYTo(panelMerchantUpPos, INFO_TIME).Ease(Ease.OutCirc);
        }
    }

    /// <summary>From 0, inside his stall, to 1, above its roof.</summary>
    public void ShowMerchant(float height)
    {
        imageMerchant.Y = MERCHANT_Y - MERCHANT_HEIGHT * (1f - height);
        imageEyes.Active = height == 0f;
    }

    public void DisableInfo()
    {
        if (!isMercanDealInfoShowing)
            return;
        isMercanDealInfoShowing = false;
        Tweens.Kill(panelMerchantParent);
        infoAnim?.Kill();
        mercanInfoParent.ScaleY = 0f;
        panelMerchantParent.Y = panelMerchantUpPos;
    }
}
