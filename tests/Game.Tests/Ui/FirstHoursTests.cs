using First = Ui.TutorialManager.First;

namespace Tests;

/// <summary>A new player's road from the welcome to the second run, by tapping what is on the screen.</summary>
public sealed class FirstHoursTests : IDisposable
{
    private readonly Player player = new();

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;
    private static int Stage => ChallengeStandard.GetStageNo(Sim.worldStandard.activeChallenge.GetTotWave());

    public void Dispose() => player.Dispose();

    [Fact]
    public void ANewPlayerFindsHisWayToTheSecondRunAndComesBack()
    {
        var beginner = new Beginner(player);
        var steps = new List<First>();
        beginner.PlayUntil(() =>
        {
            if (steps.Count == 0 || steps[^1] != TutorialManager.first)
                steps.Add(TutorialManager.first);
            return TutorialManager.first == First.FIN;
        }, 300f);
        Assert.Equal(Enum.GetValues<First>(), steps);

        // The shop opens with the first gems.
        beginner.PlayUntil(() => TutorialManager.IsShopTabUnlocked(), 2000f);
        Assert.InRange(Stage, 1, 21);
        // Whoever closes the game in that lesson hears it again.
        player.StayAway(TimeSpan.FromSeconds(10));
        beginner.PlayUntil(() => TutorialManager.shopTab == TutorialManager.ShopTab.FIN, 60f);
        Assert.NotEmpty(Sim.boughtGears);

        // Who does not spend his gold loses a boss in the end, is reminded of it, and can win.
        beginner.isLazy = true;
        beginner.PlayUntil(() => player.CanTap(Ui.buttonFightBoss), 1000f);
        int lostStage = Stage;
        beginner.PlayUntil(() => TutorialManager.fightBossButton == TutorialManager.FightBossButton.FIN, 100f);
        beginner.isLazy = false;
        beginner.PlayUntil(() => Stage > lostStage, 1000f);

        TurnSoundOff();
        CheckTimeAway(beginner);
        Assert.True(Sim.setSoundsMute);

        // The boss of wave 275 is the first to drop mythstones, and they become an artifact.
        beginner.PlayUntil(() => TutorialManager.IsArtifactsTabUnlocked(), 2000f);
        Assert.InRange(beginner.waveOfMythstones, 275, 277);
        beginner.PlayUntil(() => TutorialManager.artifactsTab == TutorialManager.ArtifactsTab.FIN, 60f);
        Assert.Equal(1, Sim.GetNumRegularArtifacts());

        beginner.PlayUntil(() => Sim.numPrestiges == 1, 2000f);
        beginner.PlayUntil(() => Stage >= 5 && TutorialManager.postPrestige == TutorialManager.PostPrestige.FIN, 600f);
        UiState[] passed =
        [
            UiState.HEROES_NEW, UiState.HEROES_SKILL, UiState.HEROES_RUNES, UiState.MODE, UiState.MODE_UNLOCK_REWARD, UiState.SHOP_LOOTPACK_SUMMARY,
            UiState.MODE_PRESTIGE, UiState.HUB_MODE_SETUP,
        ];
        Assert.Empty(passed.Except(beginner.visited));
        Faults.None(player.errors);
    }

    private void TurnSoundOff()
    {
        player.Tap(Ui.tabBarButtons[0].gameButton);
        player.Pass(2f);
        player.Tap(Ui.panelHub.buttonOptions);
        player.Pass(1f);
        player.Tap(Ui.hubOptions.buttonSoundOnOff.gameButton);
    }

    // Gold for more than two minutes, a hamper after four hours.
    private void CheckTimeAway(Beginner beginner)
    {
        player.StayAway(TimeSpan.FromSeconds(110));
        Assert.Equal(UiState.NONE, Ui.state);
        Assert.Equal(0, Sim.GetNumFreeLootpacks());

        player.StayAway(TimeSpan.FromHours(3.5));
        beginner.PlayUntil(() => Ui.state == UiState.OFFLINE_EARNINGS, 30f);
        double gold = Sim.activeWorld.gold.GetAmount() + Sim.activeWorld.offlineGold;
        player.Tap(Ui.panelOfflineEarnings.gameButton);
        player.Pass(5f);
        Assert.InRange(Sim.activeWorld.gold.GetAmount(), gold * 0.999999, gold * 2);
        Assert.Equal(0, Sim.GetNumFreeLootpacks());

        player.StayAway(TimeSpan.FromHours(0.5));
        beginner.PlayUntil(() => player.CanTap(Ui.tabBarButtons[4].gameButton), 60f);
        player.Tap(Ui.tabBarButtons[4].gameButton);
        player.Pass(1f);
        player.Tap(Ui.panelShop.shopLootPacks[0].gameButton);
        beginner.PlayUntil(() => Ui.state == UiState.SHOP_LOOTPACK_SUMMARY, 60f);
    }
}
