using Engine.Host;
using Engine.Sound;
using Engine.Widgets;

namespace Ui;

// The popup that shows what is in a pack, and buying it.
public partial class UiManager
{
    private const float LOOT_ROW_Y = -443f;
    private const float LOOT_ROWS_APART = 83f;
    private const float LOOT_SKINS_APART = 120f;

    private static readonly LootType[] lootTypes =
        [LootType.CREDITS, LootType.TOKENS, LootType.SCRAPS, LootType.RUNE, LootType.GEAR, LootType.TRINKET, LootType.TRINKET_BOX];

    public static void SetTextToCost(Label text, double cost) => text.Text = cost == 0.0 ? LM.Get("UI_SHOP_CHEST_0") : GameMath.GetDoubleString(cost);

    public void OnClickedShopLootpack(int index)
    {
        if (index == 0)
            AskForTime();
        selectedShopPack = sim.lootpacks[index];
        GoTo(UiState.SHOP_LOOTPACK_SELECT, SoundArchieve.inst.uiLootpackTap);
    }

    private void UpdateShopLootpackSelectScreen(float dt)
    {
        ShopLootpackSelect panel = shopLootpackSelect;
        ShopPack pack = selectedShopPack!;
        panel.buttonOpenPack.gameButton.interactable = sim.CanOpenLootpack(pack) && Purchases.IsForSale(pack);
        panel.timer += dt;
        if (!stateJustChanged)
            return;
        panel.SetPack(pack);
        panel.SetForSale(Purchases.IsForSale(pack));
        ButtonUpgradeAnim button = panel.buttonOpenPack;
        button.iconUpType = pack.isIAP || pack.cost == 0.0 ? ButtonUpgradeAnim.IconType.NONE : ButtonUpgradeAnim.GetIconTypeFromCurrency(pack.currency);
        if (pack.isIAP)
            button.textUp.Text = GetStorePrice(pack.iapIndex);
        else
            SetTextToCost(button.textUp, pack.cost);
        ShowLootRows(panel, pack);
    }

    private void ShowLootRows(ShopLootpackSelect panel, ShopPack pack)
    {
        int numRows = 0;
        foreach (LootType type in lootTypes)
        {
            if (!sim.WillLootpackDropLootType(pack, type))
                continue;
            PanelLootItem row = panel.panelLootItems[numRows];
            row.Node.At = new Vector2(0f, LOOT_ROW_Y - LOOT_ROWS_APART * numRows);
            ShowLootRow(row, pack, type);
            numRows++;
        }
        int numSkins = sim.WillLootpackDropLootType(pack, LootType.SKINS) ? pack.numSkins : 0;
        for (int i = 0; i < numSkins; i++)
        {
            PanelLootItem row = panel.panelLootItems[numRows];
            int skinId = pack.GetSkins()![i];
            row.uiManager = this;
            row.Node.At = new Vector2(0f, LOOT_ROW_Y - LOOT_SKINS_APART * numRows);
            row.SetType(LootType.SKINS, 0.0, sim.GetSkinData(skinId).GetName(), "", skinId);
            numRows++;
        }
        panel.SetNumSkins(numSkins);
        for (int i = 0; i < panel.panelLootItems.Count; i++)
            panel.panelLootItems[i].Node.Active = i < numRows;
    }

    private void ShowLootRow(PanelLootItem row, ShopPack pack, LootType type)
    {
        switch (type)
        {
            case LootType.RUNE:
                string chance = sim.CanAnyRuneDropFromLootpack()
                    ? sim.GetLootpackSelectDescription(pack, type)
                    : Wuxe.cs(LM.Get("RUNE_NOT_AVAILABLE"), colorCantAfford);
                row.SetType(type, pack.numRunes, chance, "", 0);
                break;
            case LootType.GEAR:
                row.SetType(type, 0.0, string.Format(LM.Get("UI_ITEM_X"), sim.GetLootpackGearCountString(pack)), sim.GetLootpackSelectDescription(pack, type), pack.GetLootpackMaxGearLevel());
                break;
            case LootType.TRINKET:
                row.SetType(type, pack.numTrinkets, "", "", 0);
                break;
            case LootType.TRINKET_BOX:
                row.SetType(type, pack.numTrinketPacks, "", "", 0);
                break;
            default:
                row.SetType(type, 0.0, sim.GetLootpackSelectDescription(pack, type), "", 0);
                break;
        }
    }

    public void OnClickedShopLootpackSelect()
    {
        ShopPack pack = selectedShopPack!;
        if (shopLootpackSelect.timer < shopLootpackSelect.targetTimer)
            return;
        if (pack.isOffer && sim.shopPackOffer != pack)
        {
            // It ended while the player was looking, and another may have come.
            state = ShopPage;
            return;
        }
        if (pack.isIAP)
        {
            OnClickedIAP(pack.iapIndex);
            return;
        }
        pack.OnAccepted();
        BuyShopPack();
    }

    public void BuyShopPack()
    {
        ShopPack pack = selectedShopPack!;
        switch (pack)
        {
            case ShopPackFiveTrinkets:
                command = new UiCommandRainLootpack { shopPack = pack };
                RainTrinketPacks(pack.numTrinketPacks);
                sim.ResetShopPackOffer();
                break;
            case ShopPackToken:
                sim.ConsumeCurrency(pack.currency, pack.cost);
                Log.Warning("Rain boxes");
                RainTokens(pack.tokensMax);
                sim.ResetShopPackOffer();
                break;
            case ShopPackThreePijama:
                BuySkinPack(pack);
                break;
            default:
                command = new UiCommandOpenLootpack { shopPack = pack };
                ShowPackOpening(pack);
                break;
        }
    }

    private void ShowPackOpening(ShopPack pack)
    {
        shopLootpackOpening.SetLootpack(pack);
        shopLootpackSummary.SetPack(pack);
        AddPackSound(SoundArchieve.inst.uiLootpackSelect, pack);
        state = UiState.SHOP_LOOTPACK_OPENING;
    }

    // Over the shop into its tile, or over the battle with the menu out of the way.
    private void RainTrinketPacks(int amount)
    {
        if (panelShop.isHubMode)
            RainInHubShop(CurrencyType.TRINKET_BOX, amount, panelShop.shopLootPacks[0].Node.Position + 0.45f * Vector3.UnitY, false);
        else
            sim.activeWorld.RainTrinketPacks(amount);
        state = panelShop.isHubMode ? UiState.HUB_SHOP : UiState.NONE;
    }

    private void RainTokens(double amount)
    {
        if (panelShop.isHubMode)
            RainInHubShop(CurrencyType.TOKENS, amount, GetSideCurrencyPosition(), true);
        else
            sim.activeWorld.RainTokens(amount);
        state = panelShop.isHubMode ? UiState.HUB_SHOP : UiState.NONE;
    }

    private void RainInHubShop(CurrencyType currency, double amount, Vector3 target, bool showSideCurrency) => sim.activeWorld.RainCurrencyOnUi(
        UiState.HUB_SHOP, currency, amount, new DropPosition { endPos = -0.1f * Vector3.UnitY, invPos = target, showSideCurrency = showSideCurrency });

    /// <summary>The better the pack, the grander the sound.</summary>
    private static void AddPackSound(AudioClip[] clips, ShopPack pack) =>
        AddUiSound(clips, pack is ShopPackLootpackFree ? 0 : pack is ShopPackLootpackRare ? 1 : 2);
}
