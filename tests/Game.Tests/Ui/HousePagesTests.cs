using Engine.Host;
using Engine.Scene;
using Engine.Storage;

namespace Tests;

/// <summary>What brings a player back every day, and what is his own: played by tapping what is on the screen.</summary>
public sealed class HousePagesTests : IDisposable
{
    private const int SHOP = 4;

    private readonly Player player = new(DevTools.MiddleGame.Create(1));
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("house");

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;

    public void Dispose()
    {
        player.Dispose();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void TheDaysRewardsAreCollected()
    {
        Sim.dailyQuest!.progress = 0;
        Tap(Ui.dailyQuestIndicatorWidget.button);
        player.Pass(2f);
        PanelAchievements page = Ui.panelAchievements;
        double gems = Sim.credits.GetAmount();
        DailyQuest first = Sim.dailyQuest;
        Tap(page.panelDailyQuest.buttonSkip);
        Tap(Ui.panelGeneralPopup.buttonNo);
        Assert.Equal(first, Sim.dailyQuest);
        Tap(page.panelDailyQuest.buttonSkip);
        Tap(Ui.panelGeneralPopup.buttonYesCurrency.gameButton);
        Assert.NotEqual(first, Sim.dailyQuest);
        Assert.Equal(gems - 15, Sim.credits.GetAmount());

        double aeons = Sim.aeons.GetAmount() + Sim.dailyQuest.reward.amount;
        Sim.dailyQuest.progress = Sim.dailyQuest.goal;
        Tap(page.panelDailyQuest.buttonCollect);
        player.Pass(3f);
        Assert.Equal((null, aeons), (Sim.dailyQuest, Sim.aeons.GetAmount()));
        Assert.True(page.panelDailyQuest.parentComeBack.Active);

        // The cake, and two tiers in a row.
        gems = Sim.credits.GetAmount();
        Node cake = page.panelQuestOfUpdate.Node, done = page.panelQuestOfUpdates[0].Node;
        Tap(page.panelQuestOfUpdate.buttonCollect);
        Assert.Equal((true, false), (cake.Active, done.Active));
        player.Pass(1f);
        Assert.Equal((false, true), (cake.Active, done.Active));
        PanelAchievement prestiges = page.panels[1];
        Tap(prestiges.buttonCollect);
        Tap(prestiges.buttonCollect);
        player.Pass(3f);
        Assert.Equal((2, false), (prestiges.achievementIndex, prestiges.buttonCollect.interactable));
        Assert.Equal(gems + 250 + 15 + 30, Sim.credits.GetAmount(), 0.001);

        Tap(page.buttonBack);
        player.Pass(2f);
        Assert.Equal(UiState.NONE, Ui.state);
        Faults.None(player.errors);
    }

    [Fact]
    public void BothDrawersAreEmptiedAndMadeDeeper()
    {
        Tap(Ui.tabBarButtons[SHOP].gameButton);
        PanelMine panel = Ui.panelMine;
        foreach ((GameButton row, Mine mine) in ((GameButton, Mine)[])[(Ui.panelShop.panelMineScrap.gameButton, Sim.mineScrap), (Ui.panelShop.panelMineToken.gameButton, Sim.mineToken)])
        {
            mine.timeCollected = TrustedTime.Get();
            player.Pass(0.1f);
            int badge = Ui.tabBarButtons[SHOP].notificationBadge.numNotifications;
            mine.timeCollected = TrustedTime.Get().AddSeconds(-Mine.PeriodOneDay);
            player.Pass(0.1f);
            Assert.Equal(badge + 1, Ui.tabBarButtons[SHOP].notificationBadge.numNotifications);
            double before = Sim.GetCurrency(mine.rewardCurrency).GetAmount();
            Tap(row);
            Tap(panel.buttonMineCollect);
            player.Pass(3f);
            Assert.Equal(before + 40, Sim.GetCurrency(mine.rewardCurrency).GetAmount(), 0.001);
            Assert.False(panel.buttonMineCollect.interactable);
            Tap(panel.buttonMineUpgrade.gameButton);
            player.Pass(1f);
            Assert.Equal((1, string.Format(LM.Get("UI_LEVEL"), 2)), (mine.level, panel.currentLevel.Text));
            mine.level = mine.CURRENCY_REWARDS.Length - 1;
            player.Pass(0.1f);
            Assert.Equal((false, 950f), (panel.buttonMineUpgrade.Node.ActiveInHierarchy, panel.popupRect.Height));
            Tap(panel.buttonCloseCross);
        }

        // A level on its way into the text does not appear in the other drawer.
        Sim.mineScrap.level = 0;
        Tap(Ui.panelShop.panelMineScrap.gameButton);
        player.Pass(0.2f);
        foreach (GameButton button in (GameButton[])[panel.buttonMineUpgrade.gameButton, panel.buttonCloseCross, Ui.panelShop.panelMineToken.gameButton])
        {
            player.Tap(button);
            player.Pass(0.1f);
        }
        player.Pass(1f);
        Assert.Equal((1, string.Format(LM.Get("UI_LEVEL"), Sim.mineToken.level + 1)), (Sim.mineScrap.level, panel.currentLevel.Text));
        Faults.None(player.errors);
    }

    /// <summary>Only a long press deletes the game; it lies beside the new one, which teaches from the start.</summary>
    [Fact]
    public void ANewBeginningKeepsTheOldGame()
    {
        using Preferences store = Outside.Preferences = Preferences.Open(folder.FullName);
        double tokens = Sim.tokens.GetAmount();
        PlayerStats.spentCredits = PlayerStats.spentMyth = PlayerStats.spentScraps = 1;
        Ui.state = UiState.HUB_OPTIONS;
        Tap(Ui.hubOptions.buttonDeleteSave);
        Vector2 yes = Player.Stage.ToPixel(Ui.panelGeneralPopup.buttonYes.Node.Position);
        Hold(yes, 2.8f);
        Hold(yes, 2.8f);
        Hold(yes, 3.2f, slip: 300f);
        Assert.Equal(UiState.GENERAL_POPUP, Ui.state);

        // Where the old game cannot be kept, it stays.
        File.WriteAllText(SaveLoadManager.SetAsideFolder!, "");
        Hold(yes, 3.2f);
        Assert.Equal((UiState.HUB_OPTIONS, tokens), (Ui.state, Sim.tokens.GetAmount()));
        File.Delete(SaveLoadManager.SetAsideFolder!);

        Tap(Ui.hubOptions.buttonDeleteSave);
        Hold(yes, 3.2f);
        Assert.Equal((0.0, TutorialManager.ShopTab.BEFORE_BEGIN), (Sim.tokens.GetAmount(), TutorialManager.shopTab));
        Assert.False(TutorialManager.IsShopTabUnlocked());
        string kept = File.ReadAllText(Assert.Single(Directory.GetFiles(SaveLoadManager.SetAsideFolder!)));
        Assert.Equal(tokens, SaveLoadManager.Load(kept).tokens);
    }

    private void Hold(Vector2 pixel, float seconds, float slip = 0f)
    {
        Input.Add(new PointerEvent(1, PointerPhase.Began, pixel, true));
        pixel.Y += slip;
        Input.Add(new PointerEvent(1, PointerPhase.Moved, pixel, true));
        player.Pass(seconds);
        Input.Add(new PointerEvent(1, PointerPhase.Ended, pixel, false));
        player.Pass(0.3f);
    }

    private void Tap(GameButton button)
    {
        player.Pass(0.6f);
        player.Tap(button);
        player.Pass(0.4f);
    }
}
