namespace Tests;

public sealed class RewardTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private readonly FakeBackend backend;
    private UiManager Ui => screens.ui;
    private World World => screens.sim.activeWorld;

    public RewardTests() => backend = (FakeBackend)Outside.Backend;

    public void Dispose() => screens.Dispose();

    [Theory]
    [InlineData(CurrencyType.GOLD, 15, 15)]
    [InlineData(CurrencyType.GOLD, 100, 20)]
    [InlineData(CurrencyType.TOKENS, 100, 10)]
    [InlineData(CurrencyType.TOKENS, 0.5, 0)]
    public void TheDragonSharesItsRewardAmongFewDrops(CurrencyType type, double amount, int drops)
    {
        World.drops.Clear();
        World.canDropCandies = false;
        (World.adRewardCurrencyType, World.adRewardAmount) = (type, amount);
        new UiCommandAdCollect().Apply(screens.sim);
        Assert.Equal(drops, World.drops.Count);
        Assert.All(World.drops, drop => Assert.Equal(amount / drops, ((DropCurrency)drop).amount));
    }

    /// <summary>A present stays until the backend has forgotten it, and its failure does not lock the screen.</summary>
    [Fact]
    public void APresentIsOfferedAgainWhenTheBackendFails()
    {
        PlayfabManager.Login(() => { }, true);
        FakeBackend.PassFrames();
        Main.dontStoreAuthenticate = true;
        Main.rewardToClaim = new PlayfabManager.RewardData { title = "Sorry", desc = "", amountCredits = 45.5 };
        screens.Pass(1.2f);
        Assert.Equal(UiState.GENERAL_POPUP, Ui.state);

        backend.numFailures = 100;
        Accept();
        Assert.False(Ui.acceptingServerReward);
        Assert.Equal(UiState.NONE, Ui.state);
        screens.Pass(5f);
        Assert.Equal(UiState.NONE, Ui.state);

        backend.numFailures = 0;
        screens.Pass(60f);
        Assert.Equal(UiState.GENERAL_POPUP, Ui.state);
        World.drops.Clear();
        Accept();
        Assert.Equal(30, World.drops.Count);
        Assert.Null(Main.rewardToClaim);
        Assert.Equal(UiState.NONE, Ui.state);
    }

    [Fact]
    public void NobodyIsAskedAnythingWhileAPrestigeRains()
    {
        StoreManager.askedToAllowNotifications = StoreManager.areNotificationsAllowed = false;
        screens.sim.TryPrestige(false);
        screens.Pass(1.5f);
        Assert.True(World.isRainingGlory);
        Assert.Equal(UiState.NONE, Ui.state);
    }

    private void Accept()
    {
        screens.Tap(Ui.panelGeneralPopup.buttonYes, 0.2f);
        for (int i = 0; i < 200; i++)
        {
            screens.Step();
            Engine.Host.FrameTasks.Resume();
        }
    }
}
