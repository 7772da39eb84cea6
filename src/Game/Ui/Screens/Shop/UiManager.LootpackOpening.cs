namespace Ui;

// The opening of a pack replays what the model found in it.
public partial class UiManager
{
    private void UpdateShopLootpackOpeningScreen()
    {
        ShopLootpackOpening opening = shopLootpackOpening;
        if (!opening.resultsReceived)
            TakeResults(opening);
        if (!opening.finished)
            return;
        if (opening.selectedShopPack is ShopPackTrinket)
        {
            state = ShopPage;
            return;
        }
        state = UiState.SHOP_LOOTPACK_SUMMARY;
        SetShopLootpackSummaryScreen();
        AddPackSound(SoundArchieve.inst.uiLootpackOpen, opening.selectedShopPack);
    }

    private void TakeResults(ShopLootpackOpening opening)
    {
        ShopPack pack = opening.selectedShopPack;
        opening.resultsReceived = true;
        opening.universalBonus = sim.universalTotalBonus;
        opening.creditsWillDrop = sim.WillLootpackDropLootType(pack, LootType.CREDITS);
        opening.tokensWillDrop = sim.WillLootpackDropLootType(pack, LootType.TOKENS);
        opening.scrapsWillDrop = sim.WillLootpackDropLootType(pack, LootType.SCRAPS);
        opening.totalCreditsBeforeBeginning = sim.creditsBeforeOpeningLootpack;
        opening.totalTokensBeforeBeginning = sim.tokensBeforeOpeningLootpack;
        opening.totalScrapsBeforeBeginning = sim.scrapsBeforeOpeningLootpack;
        opening.amountCredits = sim.lootDropCredits;
        opening.amountTokens = sim.lootDropTokens;
        opening.amountScraps = sim.lootDropScraps;
        opening.runesEarned = sim.lootDropRunes!;
        opening.trinketsEarned = sim.lootDropTrinkets!;
        opening.lootGears = sim.lootDropGears!;
        opening.lootGearChanges = sim.lootDropGearChanges!;
        opening.allHeroesBoughtGears = sim.boughtHeroesCosmetic!;
        opening.spritesGearIcon = spritesGearIcon;
        opening.spritesHeroCircle = spritesHeroPortrait;
        opening.spritesRune = spritesRune;
        int numCurrencies = (opening.creditsWillDrop ? 1 : 0) + (opening.tokensWillDrop ? 1 : 0) + (opening.scrapsWillDrop ? 1 : 0);
        opening.numItemsLeft = numCurrencies + opening.runesEarned.Count + opening.trinketsEarned.Count + opening.lootGears.Count;
    }
}
