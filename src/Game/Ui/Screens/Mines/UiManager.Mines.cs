using System.Globalization;
using Engine.Drawing;

namespace Ui;

// The two drawers that fill by themselves.
public partial class UiManager
{
    private const float MINE_PAUSE = 0.5f;

    private Shown<(Mine, int)> shownMine;
    private Shown<(bool, bool, int)> shownMineTime;

    private void InitMine()
    {
        panelShop.panelMineToken.gameButton.onClick = () => OnClickedMine(sim.mineToken);
        panelShop.panelMineScrap.gameButton.onClick = () => OnClickedMine(sim.mineScrap);
        panelMine.buttonClose.onClick = panelMine.buttonCloseCross.onClick = () => GoTo(ShopPage, SoundArchieve.inst.uiPopupDisappear);
        panelMine.buttonMineCollect.onClick = OnClickedMineCollect;
        panelMine.buttonMineUpgrade.gameButton.onClick = OnClickedMineUpgrade;
    }

    public void OnClickedMine(Mine mine)
    {
        PanelMine panel = panelMine;
        // Else the other drawer's new level would appear here.
        panel.upgradeAnimSequence?.Complete();
        panel.selected = mine;
        panel.timer = 0f;
        panel.imageIcon.Picture = GetMineSpriteFull(mine);
        panel.imageIcon.SetNativeSize();
        bool isToken = mine is MineToken;
        if (isToken)
            panel.SetMineCurrency(uiData.spriteCurrencyTokenBig, uiData.spriteCurrencyTokenSmall);
        else
            panel.SetMineCurrency(uiData.spriteCurrencyScrapBig, uiData.spriteCurrencyScrapSmall);
        panel.flagPlate.Color = isToken ? PanelMine.tokenMineColor : PanelMine.scrapMineColor;
        panel.textBanner.Text = LM.Get(isToken ? "MINE_TOKEN" : "MINE_SCRAP");
        panel.bonusLabel.Text = panel.bonusNextLevelLabel.Text = LM.Get(isToken ? "MINE_TOKEN_BONUS" : "MINE_SCRAP_BONUS");
        panel.SetMineStatus(sim.CanCollectMine(mine), mine);
        GoTo(UiState.SHOP_MINE, SoundArchieve.inst.uiLootpackTap);
    }

    private void OpenMine() => OpenOverEitherShop(UiState.SHOP_MINE, SubContent.MINE);

    /// <summary>The drawer that is shown, in the game that is played now: another one may have taken the place of that in which it was opened.</summary>
    private Mine? SelectedMine => panelMine.selected switch
    {
        MineToken => sim.mineToken,
        MineScrap => sim.mineScrap,
        _ => null,
    };

    private void UpdateMine(float dt)
    {
        PanelMine panel = panelMine;
        panel.timer += dt;
        if (SelectedMine is not { } mine)
            return;
        if (shownMine.Changes((mine, mine.level)))
            ShowMineLevel(mine);
        panel.buttonMineUpgrade.gameButton.interactable = sim.CanUpgradeMine(mine);
        panel.menuShowCurrencyAeon.SetCurrency(sim.aeons);
        panel.menuShowCurrency.SetCurrency(sim.GetCurrency(mine.rewardCurrency));
        bool isFull = sim.CanCollectMine(mine);
        panel.SetCollect(isFull);
        panel.buttonMineCollect.interactable &= !IsMineTaught;
        if (GetTimeToShow(ref shownMineTime, mine) is { } text)
            panel.buttonMineCollect.text!.Text = text;
        if (isFull != panel.isCd)
            panel.SetMineStatus(isFull, mine);
        panel.isCd = !isFull;
    }

    private void ShowMineLevel(Mine mine)
    {
        PanelMine panel = panelMine;
        if (!panel.dontUpdateLevel)
            panel.currentLevel.Text = string.Format(LM.Get("UI_LEVEL"), mine.level + 1);
        panel.amountToCollect.Text = GameMath.GetDoubleString(mine.GetReward());
        (double now, double next) = mine switch
        {
            MineToken token => (token.GetDamageFactor(), token.GetDamageFactorNext()),
            MineScrap scrap => (scrap.GetGoldFactor(), scrap.GetGoldFactorNext()),
            _ => throw new NotImplementedException(),
        };
        panel.bonusAmount.Text = "x" + now.ToString(CultureInfo.InvariantCulture);
        panel.SetMaxed(mine.IsMaxed());
        if (mine.IsMaxed())
            return;
        panel.nextLevelAmountLabel.Text = GameMath.GetDoubleString(mine.GetNextLevelReward());
        panel.bonusNextLevelAmount.Text = "x" + next.ToString(CultureInfo.InvariantCulture);
        panel.buttonMineUpgrade.textUp.Text = GameMath.GetDoubleString(mine.GetUpgradeCost());
    }

    // He reads first.
    private static bool IsMineTaught => TutorialManager.mineUnlock == TutorialManager.MineUnlock.UNLOCKED && TutorialManager.IsThereTutorialToFollow();

    public void OnClickedMineCollect()
    {
        if (IsMineTaught || panelMine.timer <= MINE_PAUSE || SelectedMine is not { } mine)
            return;
        Vector3 place = panelMine.imageIcon.Position;
        var drop = new DropPosition
        {
            startPos = place + 0.1f * Vector3.UnitY,
            endPos = place - 0.05f * Vector3.UnitY,
            invPos = panelMine.menuShowCurrency.GetCurrencyPosition(),
        };
        command = new UiCommandCollectMine { mine = mine, dropPos = drop };
        AddUiSound(SoundArchieve.inst.uiPurchaseGemPack);
    }

    public void OnClickedMineUpgrade()
    {
        if (panelMine.timer <= MINE_PAUSE || SelectedMine is not { } mine)
            return;
        command = new UiCommandUpgradeMine { mine = mine };
        AddUiSound(SoundArchieve.inst.uiWorldUpgrade);
        panelMine.DoUpgradeAnimation(string.Format(LM.Get("UI_LEVEL"), mine.level + 2));
    }

    public Picture GetMineSpriteFull(Mine mine) => mine switch
    {
        MineToken => uiData.spriteMineTokenFull,
        MineScrap => uiData.spriteMineScrapFull,
        _ => throw new NotImplementedException(),
    };

    public Picture GetMineSpriteEmpty(Mine mine) => mine switch
    {
        MineToken => uiData.spriteMineTokenEmpty,
        MineScrap => uiData.spriteMineScrapEmpty,
        _ => throw new NotImplementedException(),
    };

    /// <summary>A drawer's tile in the shop: to be emptied, or how long it still fills.</summary>
    public void UpdateMineButton(MerchantItem row, Mine mine)
    {
        ButtonUpgradeAnim button = row.buttonUpgradeAnim;
        bool isFull = sim.CanCollectMine(mine);
        button.iconDownType = ButtonUpgradeAnim.IconType.NONE;
        button.textCantAffordColorChangeManual = !isFull;
        button.textShadowEnableOnEnabled = isFull;
        row.buttonRef.Picture = isFull ? uiData.spriteShopGreenButton : uiData.spriteShopBrownButton;
        Picture picture = isFull ? GetMineSpriteFull(mine) : GetMineSpriteEmpty(mine);
        if (row.imageItem.Picture != picture)
        {
            row.imageItem.Picture = picture;
            row.imageItem.SetNativeSize();
        }
        if (GetTimeToShow(ref row.shownTime, mine) is { } text)
            button.textDown.Text = text;
    }

    /// <summary>What the button to empty a drawer says, or nothing while it still says so.</summary>
    private string? GetTimeToShow(ref Shown<(bool, bool, int)> shown, Mine mine)
    {
        bool isFull = sim.CanCollectMine(mine);
        bool isTimeReady = TrustedTime.IsReady();
        double timeLeft = isFull || !isTimeReady ? 0.0 : sim.GetTimeToCollectMine(mine);
        if (!shown.Changes((isFull, isTimeReady, (int)Math.Floor(timeLeft))))
            return null;
        return isFull ? LM.Get("UI_COLLECT") : isTimeReady ? GameMath.GetTimeString(timeLeft) : LM.Get("UI_SHOP_CHEST_0_WAIT");
    }
}
