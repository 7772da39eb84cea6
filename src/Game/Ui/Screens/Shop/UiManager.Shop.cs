using Engine.Drawing;
using Engine.Scene;

namespace Ui;

// The shop: one panel, in the run's tab and on the hub's page.
public partial class UiManager
{
    private const float SHOP_TOP = -40f;

    private Shown<(int, int)> shownFreePack;
    private Shown<(bool, int)> shownFlashOfferTime;
    private Shown<int> shownTrinketStock;

    private void InitShop()
    {
        PanelShop panel = panelShop;
        for (int i = 0; i < panel.shopLootPacks.Length; i++)
        {
            int index = i;
            panel.shopLootPacks[i].gameButton.onClick = () => OnClickedShopLootpack(index);
        }
        for (int i = 0; i < panel.shopCharmPacks.Length; i++)
        {
            int index = i;
            panel.shopCharmPacks[i].gameButton.onClick = () => OnClickedShopCharmpack(index);
        }
        for (int i = 0; i < panel.panelBuyCredits.Length; i++)
        {
            int product = i + 1;
            panel.panelBuyCredits[i].buttonBuy.onClick = () => OnClickedIAP(product);
        }
        panel.panelFreeCredits.gameButton.onClick = OnClickedFreeCredits;
        panel.buttonShopPack.onClick = OnClickedShopPackSelect;
        shopLootpackSelect.buttonOpenPack.gameButton.onClick = OnClickedShopLootpackSelect;
        shopLootpackSelect.buttonClose.onClick = shopLootpackSelect.buttonCloseCross.onClick = () => GoTo(ShopPage, SoundArchieve.inst.uiPopupDisappear);
        shopLootpackOpening.chestSpineSummary = shopLootpackSummary.chestSpine;
        shopLootpackSummary.buttonDone.onClick = OnClickedShopLootpackSummary;
        InitTrinketPack();
        panelHubShop.buttonBack.onClick = () => GoTo(UiState.HUB, SoundArchieve.inst.uiPopupDisappear);
        for (int i = 0; i < panel.flashOfferPacks.Length; i++)
        {
            int offer = i;
            panel.flashOfferPacks[i].button.gameButton.onClick = () => OnClickedShopFlashOffer(offer);
        }
    }

    /// <summary>Where the shop's popups return to.</summary>
    private UiState ShopPage => panelShop.isHubMode ? UiState.HUB_SHOP : UiState.SHOP;

    /// <summary>Moves the shop into the run's sheet (1) or into the hub's page (2).</summary>
    private void SetShopParent(int index)
    {
        const float ROOM_BELOW_IN_HUB = 130f;
        Node? place = index switch { 1 => scrollView, 2 => panelHubShop.scrollView.Content, _ => null };
        if (place == null || panelShop.Node.Parent == place)
            return;
        panelShop.Node.Parent = place;
        panelShop.Node.At = Vector2.Zero;
        panelShop.childrenContentSizeFitter.yOffset = index == 2 ? ROOM_BELOW_IN_HUB : 0f;
        panelHubShop.panelShop = index == 2 ? panelShop : null;
    }

    private void UpdateShopScreen()
    {
        bool isTimeReady = TrustedTime.IsReady();
        bool isTaught = TutorialManager.IsThereTutorialToFollow();
        if (isTimeReady != panelShop.timeWasReady || isTaught != panelShop.thereWasTutorial)
            stateJustChanged = true;
        (panelShop.timeWasReady, panelShop.thereWasTutorial) = (isTimeReady, isTaught);

        float y = SHOP_TOP;
        if (sim.shopPackOffer != null && isTimeReady && !isTaught)
        {
            sim.shopOfferNotification = false;
            UpdateShopOffer(sim.shopPackOffer);
            y -= panelShop.parentSpecialOffer.Height;
        }
        else if (stateJustChanged)
        {
            panelShop.parentSpecialOffer.Active = false;
        }
        Stack(panelShop.parentLootpacks, ref y);
        UpdateLootpackTiles();
        UpdateTrinketsAndDrawers(ref y);
        UpdateRiftPacks(isTimeReady, ref y);
        Stack(panelShop.parentGemPacks, ref y);
        UpdateGemPacks();
        if (stateJustChanged && state == UiState.HUB_SHOP)
        {
            panelShop.childrenContentSizeFitter.SetSize(0f, false);
            panelHubShop.scrollView.Content!.Height = panelShop.Node.Height;
        }
    }

    private static void Stack(Node section, ref float y)
    {
        section.At = new Vector2(0f, y);
        y -= section.Height;
    }

    private void UpdateLootpackTiles()
    {
        for (int i = 0; i < sim.lootpacks.Length; i++)
        {
            MerchantItem tile = panelShop.shopLootPacks[i];
            if (stateJustChanged)
                SetTextToCost(tile.textPrice, sim.lootpacks[i].cost);
            tile.buttonUpgradeAnim.isLevelUp = tile.buttonUpgradeAnim.textCantAffordColorChangeManual = !sim.CanOpenLootpack(sim.lootpacks[i]);
        }
        int numFree = sim.GetNumFreeLootpacks();
        double timeLeft = sim.GetTimeForNextFreeLootpack();
        if (!shownFreePack.Changes((numFree, (int)Math.Floor(timeLeft))))
            return;
        if (numFree >= 1)
            panelShop.shopLootPacks[0].textPrice.Text = LM.Get("UI_SHOP_CHEST_0");
        else if (timeLeft >= 0.0)
            panelShop.shopLootPacks[0].textPrice.Text = GameMath.GetTimeString(timeLeft);
        else if (timeLeft == -2.0)
            panelShop.shopLootPacks[0].textPrice.Text = LM.Get("UI_SHOP_CHEST_0_WAIT");
    }

    private void UpdateTrinketsAndDrawers(ref float y)
    {
        PanelShop panel = panelShop;
        bool hasSlots = sim.numTrinketSlots >= 1;
        if (!hasSlots && !sim.MineAnyUnlocked())
        {
            if (stateJustChanged)
                panel.parentTrinketPack.Active = false;
            return;
        }
        UpdateTrinketPrice(panel.panelTrinket.buttonUpgradeAnim, sim.shopPackTrinket);
        Stack(panel.parentTrinketPack, ref y);
        if (stateJustChanged)
        {
            panel.parentTrinketPack.Active = true;
            panel.panelTrinket.Node.Active = hasSlots;
            panel.panelMineToken.Node.Active = hasSlots && sim.MineTokenUnlocked();
            panel.panelMineScrap.Node.Active = hasSlots && sim.MineScrapUnlocked();
            panel.rectTransformLocked[0].Active = !panel.panelMineToken.Node.Active;
            panel.rectTransformLocked[1].Active = !panel.panelMineScrap.Node.Active;
        }
        if (panel.panelMineToken.Node.Active)
            UpdateMineButton(panel.panelMineToken, sim.mineToken);
        if (panel.panelMineScrap.Node.Active)
            UpdateMineButton(panel.panelMineScrap, sim.mineScrap);
    }

    private void UpdateTrinketPrice(ButtonUpgradeAnim price, ShopPackTrinket pack)
    {
        price.isLevelUp = price.fakeDisabled = !sim.CanOpenTrinketPack(pack, true) && !sim.CanOpenTrinketPack(pack, false);
        bool hasPacks = sim.numTrinketPacks >= 1;
        bool canPayAeons = sim.CanCurrencyAfford(pack.specialCurrency, pack.specialCost);
        price.textDownCantAffordColorChangeForced = !hasPacks && !canPayAeons && !sim.CanCurrencyAfford(pack.currency, pack.cost);
        price.iconDownType = hasPacks ? ButtonUpgradeAnim.IconType.NONE : canPayAeons ? ButtonUpgradeAnim.IconType.AEONS : ButtonUpgradeAnim.IconType.CREDITS;
        price.spriteNormal = price.spriteUpgrade = hasPacks || canPayAeons ? uiData.shopGreenButton : uiData.shopBlueButton;
        // Boxes may land in the tile while it is looked at.
        if (shownTrinketStock.Changes(sim.numTrinketPacks))
            price.textDown.Text = hasPacks ? string.Format(LM.Get("UI_MERCHANT_ITEM_HOWMANY"), sim.numTrinketPacks) : GameMath.GetDoubleString(pack.cost);
    }

    private void UpdateRiftPacks(bool isTimeReady, ref float y)
    {
        PanelShop panel = panelShop;
        panel.parentRiftPack.Active = TutorialManager.IsRiftShopUnlocked();
        if (!panel.parentRiftPack.Active)
            return;
        MerchantItem tile = panel.shopCharmPacks[0];
        Stack(panel.parentRiftPack, ref y);
        ButtonUpgradeAnim price = tile.buttonUpgradeAnim;
        bool hasPacks = sim.numCharmPacks >= 1;
        price.fakeDisabled = price.textDownCantAffordColorChangeForced = !sim.CanAffordCharmPack();
        price.iconDownType = hasPacks ? ButtonUpgradeAnim.IconType.NONE : ButtonUpgradeAnim.IconType.AEONS;
        if (stateJustChanged)
        {
            tile.textTitle.Text = LM.Get("CHARM_PACK");
            price.textDown.Text = hasPacks ? string.Format(LM.Get("UI_MERCHANT_ITEM_HOWMANY"), sim.numCharmPacks) : GameMath.GetDoubleString(sim.shopPackCharm.cost);
        }
        UpdateFlashOffers(sim.flashOfferBundle, isTimeReady && sim.flashOfferBundle != null);
    }

    // The first ones come when the time is known.
    private void UpdateFlashOffers(FlashOfferBundle? bundle, bool isTimeReady)
    {
        double timeLeft = isTimeReady ? bundle!.GetRemainingDur() : 0.0;
        if (shownFlashOfferTime.Changes((isTimeReady, (int)Math.Floor(timeLeft))))
        {
            panelShop.flashOfferEndsIn.Text = isTimeReady
                ? string.Format(LM.Get("SHOP_FLASH_OFFER_TIMER"), GameMath.GetTimeString(timeLeft))
                : LM.Get("UI_SHOP_CHEST_0_WAIT");
        }
        for (int i = 0; i < panelShop.flashOfferPacks.Length; i++)
        {
            panelShop.flashOfferPacks[i].Node.Active = bundle != null;
            if (bundle == null)
                continue;
            FlashOffer offer = bundle.offers[i];
            panelShop.flashOfferPacks[i].SetOffer(offer, this, sim.GetFlashOfferCurrencyType(offer.type), sim.GetFlashOfferCost(offer.type), sim.GetFlashOfferCharmCount(offer.type));
        }
    }

    private void UpdateGemPacks()
    {
        bool canWatch = sim.CanWatchVideoForFreeCredits();
        panelShop.panelFreeCredits.SetPrice(LM.Get(canWatch ? "UI_SHOP_AD" : "UI_SHOP_AD_LATER"), canWatch);
        if (!stateJustChanged)
            return;
        panelShop.panelFreeCredits.textUp.Text = PlayfabManager.titleData.freeCreditsAmount + " " + LM.Get("UI_GEMS");
        for (int i = 0; i < panelShop.panelBuyCredits.Length; i++)
            panelShop.panelBuyCredits[i].SetPrice(GetStorePrice(i + 1), Outside.Store.IsAvailable);
    }

    /// <summary>The card that a charm lies on while it is on offer.</summary>
    public static Picture GetCharmCardFlashOffer(CharmType charmType) => charmType switch
    {
        CharmType.Attack => UiData.inst.spriteCharmFlashRed,
        CharmType.Defense => UiData.inst.spriteCharmFlashBlue,
        CharmType.Utility => UiData.inst.spriteCharmFlashGreen,
        _ => throw new NotImplementedException(),
    };
}
