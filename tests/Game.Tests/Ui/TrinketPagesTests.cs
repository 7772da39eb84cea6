/*
 * Plays one long scenario in a single game: the beginner plays on until the first trinket is worn,
 * a shop box yields a second, and that one is equipped, upgraded, handed to another hero and
 * melted before the first is melted too. The steps share the game behind Ui and Sim, so each
 * relies on the state the one before has left. Private helpers move through the pages by tapping
 * and letting time pass, while the assertions read the simulator and the screens directly.
 */
using TrinketHeroTab = Ui.TutorialManager.TrinketHeroTab;

namespace Tests;

/// <summary>The road of a trinket from its box to the pot, by tapping what is on the screen.</summary>
public sealed class TrinketPagesTests : IDisposable
{
    /// <summary>
    /// Indexes into Ui.tabBarButtons, handed to OpenTab.
    /// </summary>
    private const int HEROES = 2, SHOP = 4;

    private readonly Player player = new(DevTools.MiddleGame.Create(1), isTaught: false);
    private readonly Beginner beginner;

    public TrinketPagesTests() => beginner = new Beginner(player) { isLazy = true };

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;
    private static PanelTrinketsScreen Page => Ui.panelTrinketsScreen;
    private static PanelTrinketsScreen Shelves => Ui.panelSelectTrinket;

    public void Dispose() => player.Dispose();

    [Fact]
    public void ATrinketIsWonWornUpgradedHandedOverAndMelted()
    {
        beginner.PlayUntil(() => TutorialManager.trinketHeroTab == TrinketHeroTab.FIN, 120f);
        Assert.Equal(Sim.allTrinkets[0], GetWorn(0));

        int boxes = Sim.numTrinketPacks;
        OpenTab(SHOP);
        Tap(Ui.panelShop.panelTrinket.gameButton);
        Tap(Ui.shopTrinketPackSelect.openButton);
        // The return to the shop marks the end of the opening, so the counts are compared only
        // then.
        beginner.PlayUntil(() => Ui.state == UiState.SHOP, 30f);
        Assert.Equal((boxes - 1, 2), (Sim.numTrinketPacks, Sim.allTrinkets.Count));

        OpenTrinketOf(1);
        Choose(1);
        Tap(Shelves.buttonEquip!);
        Assert.Equal((UiState.HEROES_TRINKETS, Sim.allTrinkets[1]), (Ui.state, GetWorn(1)));
        Assert.False(Page.buttonUpgrade.gameButton.interactable);
        // Fills the requirement in one go instead of playing for it; the button refused taps until
        // now.
        Sim.allTrinkets[1].req.IncreaseProgress(int.MaxValue);
        Tap(Page.buttonUpgrade.gameButton);
        Assert.Equal(1, Sim.allTrinkets[1].GetTotalLevel());

        Tap(Ui.panelSkillsScreen.buttonHeroNext);
        Choose(1);
        Tap(Shelves.buttonEquip!);
        // The trinket is still worn by hero 1, so giving it to the next one asks first. No must
        // leave both the selection and the wearer alone.
        Tap(Ui.panelGeneralPopup.buttonNo);
        Assert.Equal((1, Sim.allTrinkets[1]), (Shelves.selected, GetWorn(1)));
        Tap(Shelves.buttonEquip!);
        // Whoever closes the game before he has answered finds everything as it was.
        player.StayAway(TimeSpan.FromSeconds(10));
        Assert.Equal(Sim.allTrinkets[1], GetWorn(1));
        OpenTrinketOf(2);
        Choose(1);
        Tap(Shelves.buttonEquip!);
        Tap(Ui.panelGeneralPopup.buttonYes);
        Assert.Equal((null, Sim.allTrinkets[1]), (GetWorn(1), GetWorn(2)));

        (double gems, double scraps) = (Sim.credits.GetAmount(), Sim.scraps.GetAmount());
        (double price, double reward) = (Sim.allTrinkets[1].GetDestroyCostCredits(), Sim.allTrinkets[1].GetDestroyReward());
        // Price and reward were read beforehand, because the melted trinket leaves the list.
        Tap(Shelves.buttonDestroy!.gameButton);
        // Bypasses the Tap helper, whose longer waits could let the scraps land before the game is
        // left.
        player.Tap(Ui.panelGeneralPopup.buttonYes);
        player.Pass(0.2f);
        Assert.Equal((-1, null), (Shelves.selected, GetWorn(2)));
        // The scraps are still in the air.
        player.StayAway(TimeSpan.FromSeconds(10));
        Assert.Single(Sim.allTrinkets);
        Assert.Equal(gems - price, Sim.credits.GetAmount());
        Assert.Equal(scraps + reward, Sim.scraps.GetAmount(), 0.001);

        OpenTrinketOf(3);
        Choose(0);
        Tap(Shelves.buttonDestroy!.gameButton);
        Tap(Ui.panelGeneralPopup.buttonYes);
        Assert.Equal((0, LM.Get("TRINKET_DOESNOT_HAVE")), (Sim.allTrinkets.Count, Shelves.textNotSelected.Text));
        Faults.None(player.errors);
    }

    private static Trinket? GetWorn(int hero) => Sim.activeWorld.heroes[hero].GetData().GetDataBase().trinket;

    // Questions and lessons may come first.
    private void OpenTab(int tab)
    {
        // Plays on until the tab accepts a tap, for at most 60, so a lesson in the way is dealt
        // with first.
        beginner.PlayUntil(() => player.CanTap(Ui.tabBarButtons[tab].gameButton), 60f);
        player.Tap(Ui.tabBarButtons[tab].gameButton);
    }

    private void OpenTrinketOf(int hero)
    {
        OpenTab(HEROES);
        Tap(Ui.panelHeroes.heroPanels[hero].buttonHeroPortrait!);
        Tap(Page.buttonTab!);
    }

    private void Choose(int trinket)
    {
        Tap(Page.buttonEquip!);
        Tap(Shelves.buttonSelectTrinkets![trinket].gameButton);
    }

    private void Tap(GameButton button)
    {
        // Time passes on both sides of a tap, 1.5 in all, so that a page can settle before it is
        // touched and react afterwards.
        player.Pass(1f);
        player.Tap(button);
        player.Pass(0.5f);
    }
}
