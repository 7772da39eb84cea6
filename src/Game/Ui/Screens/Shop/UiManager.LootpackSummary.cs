using Engine.Scene;

namespace Ui;

// The list of everything that came out of a pack.
public partial class UiManager
{
    private const float BIG_ROWS_BELOW = 100f;

    public Func<PanelLootItem> panelLootItemPrefab = () => new PanelLootItem(isBig: false);
    public Func<PanelLootItem> panelLootItemBigPrefab = () => new PanelLootItem(isBig: true);

    public void SetShopLootpackSummaryScreen()
    {
        ShopPack pack = selectedShopPack!;
        (LootType Type, double Amount)[] currencies = Array.FindAll(
            [(LootType.CREDITS, sim.lootDropCredits), (LootType.TOKENS, sim.lootDropTokens), (LootType.SCRAPS, sim.lootDropScraps)],
            currency => sim.WillLootpackDropLootType(pack, currency.Item1));
        List<PanelLootItem> small = shopLootpackSummary.panelLootItems, big = shopLootpackSummary.panelLootItemsBig;
        SetNumberOfPanels(small, currencies.Length, false);
        SetNumberOfPanels(big, sim.lootDropRunes!.Count + sim.lootDropTrinkets!.Count + sim.lootDropGears!.Count, true);
        PositionPanels(big, GetLastActivePanelY(small) - BIG_ROWS_BELOW);
        for (int i = 0; i < currencies.Length; i++)
            small[i].SetType(currencies[i].Type, currencies[i].Amount, "", "", 0);
        int row = 0;
        foreach (Rune rune in sim.lootDropRunes)
            big[row++].SetTypeGearBig(GetSpriteRune(rune.id), GetSpriteTotemSmall(rune.belongsTo.id), rune);
        foreach (Trinket trinket in sim.lootDropTrinkets)
            big[row++].SetTypeGearBig(trinket, LevelString(trinket.GetRarity()));
        for (int i = 0; i < sim.lootDropGears.Count; i++)
        {
            Gear gear = sim.lootDropGears[i];
            big[row].SetTypeGearBig(gear, GetSpriteGearIcon(gear.GetId()), GetSpriteHeroPortrait(gear.data.belongsTo.id), gear.data.belongsTo);
            big[row++].ShowScraps(sim.lootDropGearChanges![i].scraps);
        }
        shopLootpackSummary.Fit();
    }

    /// <summary>Shows so many rows and makes those that are missing, each one step below the last.</summary>
    public void SetNumberOfPanels(List<PanelLootItem> list, int count, bool isBig)
    {
        for (int i = 0; i < list.Count; i++)
            list[i].Node.Active = i < count;
        while (list.Count < count)
        {
            Node last = list[^1].Node, before = list[^2].Node;
            PanelLootItem row = isBig ? panelLootItemBigPrefab() : panelLootItemPrefab();
            last.Parent!.Add(row.Node);
            row.Node.Scale = last.Scale;
            row.Node.At = 2f * last.At - before.At;
            row.Node.Name = list.Count.ToString();
            list.Add(row);
            HandleInstantiate(row.Node);
        }
    }

    /// <summary>Where the shown rows end; one step above the first when none is shown.</summary>
    public static float GetLastActivePanelY(List<PanelLootItem> list)
    {
        int hidden = list.FindIndex(row => !row.Node.Active);
        return hidden switch
        {
            < 0 => list[^1].Node.Y,
            0 => 2f * list[0].Node.Y - list[1].Node.Y,
            _ => list[hidden - 1].Node.Y,
        };
    }

    public static void PositionPanels(List<PanelLootItem> list, float startY)
    {
        float step = list[1].Node.Y - list[0].Node.Y;
        for (int i = 0; i < list.Count; i++)
            list[i].Node.Y = startY + step * i;
    }

    public void OnClickedShopLootpackSummary() => GoTo(ShopPage, SoundArchieve.inst.uiPopupDisappear);
}
