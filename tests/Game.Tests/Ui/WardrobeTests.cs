/*
 * Follows heroes through evolving, buying and wearing outfits, and opens a pack of outfits in the
 * shop. Each test starts from its own middle-game player, reaches the wardrobe by another road
 * (the hero page or the hub) and compares the screen state with what the simulator holds. Feast
 * and Choose bundle the taps that several steps need, and both go through Tap, which lets time
 * pass after every touch.
 */
using DevTools;

namespace Tests;

/// <summary>A player of some weeks lets heroes evolve and dresses them, by tapping what is on the screen.</summary>
public sealed class WardrobeTests : IDisposable
{
    private const float FEAST = 8f;

    private readonly Player player = new(MiddleGame.Create(1));

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;
    private static HeroSkinChanger Wardrobe => Ui.panelHeroSkinChanger;

    public void Dispose() => player.Dispose();

    [Fact]
    public void AHeroEvolvesAndFightsInHisNewOutfit()
    {
        Tap(Ui.tabBarButtons[2].gameButton);
        Tap(Ui.panelHeroes.heroPanels[0].buttonHeroPortrait!);
        HeroDataBase hero = Ui.selectedHeroGearSkills!.GetData().GetDataBase();
        // Copied as a number before the feast, since the hero object itself changes with it.
        int level = hero.evolveLevel;
        Feast(Ui.panelGearScreen);
        Assert.Equal((UiState.HEROES_GEAR, level + 1), (Ui.state, hero.evolveLevel));

        SkinData outfit = Sim.GetHeroEvolveSkin(hero.id, level + 1);
        Tap(Ui.panelGearScreen.buttonSkin);
        Choose(outfit);
        // The same button does two things in turn: the first tap reveals the outfit, the second
        // puts it on and returns to the gear page.
        Tap(Wardrobe.soloEquipButton);
        Assert.True(outfit.isRevealed);
        Tap(Wardrobe.soloEquipButton);
        Assert.Equal((UiState.HEROES_GEAR, outfit), (Ui.state, hero.equippedSkin));
        Faults.None(player.errors);
    }

    [Fact]
    public void AfterAPrestigeTheHubStillDressesHeroes()
    {
        // Sets the state directly instead of playing up to a prestige; the time passed next lets
        // the hub appear.
        Sim.worldStandard.activeChallenge.state = Challenge.State.SETUP;
        player.Pass(4f);
        Tap(Ui.panelHub.buttonHeroes);
        // Takes an outfit that is sold for currency, so that the purchase popup has to come up.
        // Index 4 must match the hero button tapped next.
        SkinData outfit = Sim.GetHeroSkins(Sim.allHeroes[4].id).First(skin => skin.unlockType == SkinData.UnlockType.CURRENCY);
        Tap(Ui.panelHubDatabase.buttonHeroes[4].gameButton);
        Tap(Ui.panelHubDatabase.panelGear.buttonSkin);
        Choose(outfit);
        Tap(Wardrobe.soloEquipButton);
        Tap(Wardrobe.equipButton.gameButton);
        // Declining has to lead back to the wardrobe with the outfit still selected, as the second
        // attempt starts from there.
        Tap(Ui.panelSkinBuyingPopup.buttonNo);
        Assert.Equal((UiState.CHANGE_SKIN, outfit), (Ui.state, Wardrobe.selectedSkin));

        double gems = Sim.credits.GetAmount();
        Tap(Wardrobe.equipButton.gameButton);
        Tap(Ui.panelSkinBuyingPopup.buttonYes.gameButton);
        Assert.Equal(gems - outfit.cost, Sim.credits.GetAmount());
        Tap(Wardrobe.soloEquipButton);
        Assert.Equal((UiState.HUB_DATABASE_HEROES, outfit), (Ui.state, outfit.belongsTo.equippedSkin));
        Faults.None(player.errors);
    }

    [Fact]
    public void WhoLeavesTheFeastEarlyFindsTheHeroEvolved()
    {
        Tap(Ui.tabBarButtons[0].gameButton);
        player.Pass(3f);
        Tap(Ui.panelHub.buttonHeroes);
        int level = Sim.allHeroes[0].evolveLevel;
        // No hero is tapped first, so the test relies on the page opening with hero 0.
        Tap(Ui.panelHubDatabase.panelGear.buttonEvolve.gameButton);
        Tap(Ui.panelHeroEvolveSkin.buttonClose);
        // Leaves after the first close, without the wait and the second close that Feast makes;
        // the level must have risen all the same.
        player.StayAway(TimeSpan.FromSeconds(10));
        Assert.Equal(level + 1, Sim.allHeroes[0].evolveLevel);
    }

    [Fact]
    public void ThePajamaOfferShowsOneOutfitAfterTheOther()
    {
        List<int> outfits = Sim.shopPackOffer!.GetSkins()!;
        Tap(Ui.tabBarButtons[4].gameButton);
        Tap(Ui.panelShop.buttonShopPack);
        Tap(Ui.shopLootpackSelect.buttonOpenPack.gameButton);
        for (int i = 0; i < outfits.Count; i++)
        {
            player.Pass(1.5f);
            // The pack is shown from its end: with three outfits, i = 0 expects index 2 and i = 2
            // expects index 0.
            Assert.Equal(Sim.GetSkinData(outfits[^(i + 1)]).GetName(), Ui.shopSkinPackOpening.skinName.Text);
            Tap(Ui.shopSkinPackOpening.stepButton);
        }
        Assert.Equal(UiState.SHOP, Ui.state);
        Assert.All(outfits, id => Assert.True(Sim.IsSkinBought(id)));
        Faults.None(player.errors);
    }

    private void Feast(PanelGearScreen page)
    {
        Tap(page.buttonEvolve.gameButton);
        Tap(Ui.panelHeroEvolveSkin.buttonClose);
        player.Pass(FEAST);
        Tap(Ui.panelHeroEvolveSkin.buttonClose);
    }

    private void Choose(SkinData outfit)
    {
        // Finds the outfit by trial, since it taps each button and looks at what became selected.
        // The filter is lazy, so CanTap is asked for a button only when its turn comes, after the
        // earlier taps.
        foreach (SkinInventoryButton button in Wardrobe.skinInvButtons.Where(button => player.CanTap(button.gameButton)))
        {
            Tap(button.gameButton);
            if (Wardrobe.selectedSkin == outfit)
                return;
        }
        Assert.Fail($"{outfit.GetName()} is not in the wardrobe.");
    }

    private void Tap(GameButton button)
    {
        player.Tap(button);
        player.Pass(1f);
    }
}
