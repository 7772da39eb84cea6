using Engine.Scene;
using Engine.Widgets;

namespace Tests;

public sealed class ModeTabTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();
    private UiManager Ui => screens.ui;
    private Simulator Sim => screens.sim;

    public ModeTabTests() => Open(UiState.MODE);

    public void Dispose() => screens.Dispose();

    private void Open(UiState state)
    {
        Ui.state = state;
        screens.Pass(0.6f);
    }

    /// <summary>With tokens the item is used up and works; without them the tap tells what is missing and buys nothing.</summary>
    [Theory]
    [InlineData(true, UiState.NONE, 1)]
    [InlineData(false, UiState.CURRENCY_WARNING, 0)]
    public void TheMerchantSellsForTokens(bool hasTokens, UiState next, int used)
    {
        if (!hasTokens)
            Sim.tokens.InitZero();
        MerchantItem item = Sim.GetMerchantItem(1);
        double tokens = Sim.tokens.GetAmount();
        int before = item.GetNumUsed();
        screens.Step();
        screens.Tap(Ui.panelMode.merchantItems[1].gameButton);
        screens.Pass(0.3f);
        Assert.Equal(item.GetTitleString(), Ui.panelMerchantItemSelect.textTitle.Text);
        screens.Tap(Ui.panelMerchantItemSelect.buttonBuy.gameButton);
        screens.Step();
        Assert.Equal(next, Ui.state);
        Assert.Equal(before + used, item.GetNumUsed());
        Assert.Equal(tokens - used * item.GetPrice(), Sim.tokens.GetAmount());
    }

    /// <summary>Between waves the tablecloth trick would hit nobody, and the bolts need half a second.</summary>
    [Theory]
    [InlineData("fights", 1)]
    [InlineData("is about to leave", 0)]
    [InlineData("is beaten", 0)]
    public void NobodyPaysForATableclothTrickThatComesTooLate(string boss, int used)
    {
        var adventure = (ChallengeStandard)Sim.activeWorld.activeChallenge;
        adventure.LoadTotWave(ChallengeStandard.NUM_WAVES_PER_STAGE);
        if (boss == "is about to leave")
            adventure.timeLeftBoss = 0.4f;
        if (boss == "is beaten")
            adventure.enemies.ForEach(enemy => enemy.SetHealthRatio(0));
        Ui.selectedMerchantItem = Sim.GetMerchantItems().FindIndex(item => item is MerchantItemWaveClear);
        MerchantItem item = Sim.GetMerchantItem(Ui.selectedMerchantItem);
        item.SetLevel(0);
        int before = item.GetNumUsed();
        Open(UiState.MODE_MERCHANT_ITEM_SELECT);
        screens.Tap(Ui.panelMerchantItemSelect.buttonBuy.gameButton);
        screens.Step();
        Assert.Equal(before + used, item.GetNumUsed());
    }

    /// <summary>The catalyst hurries charms, so it waits for the first one.</summary>
    [Fact]
    public void NobodyPaysForACatalystWithoutCharms()
    {
        Sim.TrySwitchGameMode(GameMode.RIFT);
        var rift = (ChallengeRift)Sim.activeWorld.activeChallenge;
        Ui.selectedMerchantItem = Sim.GetMerchantItems().FindIndex(item => item is MerchantItemCatalyst);
        MerchantItem item = Sim.GetMerchantItem(Ui.selectedMerchantItem);
        item.SetLevel(0);
        int before = item.GetNumUsed();
        foreach (bool hasCharm in (bool[])[false, true])
        {
            rift.charmBuffs.Clear();
            if (hasCharm)
                rift.AddCharmEffect(Sim.allCharmEffects[101]);
            Open(UiState.MODE_MERCHANT_ITEM_SELECT);
            screens.Tap(Ui.panelMerchantItemSelect.buttonBuy.gameButton);
            screens.Step();
            Assert.Equal(before + (hasCharm ? 1 : 0), item.GetNumUsed());
        }
    }

    /// <summary>Some time challenges are fought by the ring alone, and so is the beginning of every adventure.</summary>
    [Theory]
    [InlineData(GameMode.CRUSADE, MerchantItemIds.POWER_UP)]
    [InlineData(GameMode.CRUSADE, MerchantItemIds.REFRESHER_ORB)]
    [InlineData(GameMode.STANDARD, MerchantItemIds.SHIELD)]
    public void NobodyPaysForHelpToHeroesWhoAreNotThere(GameMode mode, string id)
    {
        Sim.TrySwitchGameMode(mode);
        Ui.selectedMerchantItem = Sim.GetMerchantItems().FindIndex(item => item.GetId() == id);
        MerchantItem item = Sim.GetMerchantItem(Ui.selectedMerchantItem);
        item.SetLevel(0);
        int before = item.GetNumUsed();
        List<Hero> heroes = Sim.activeWorld.heroes;
        foreach (bool hasHeroes in (bool[])[false, true])
        {
            Sim.activeWorld.heroes = hasHeroes ? heroes : [];
            Open(UiState.MODE_MERCHANT_ITEM_SELECT);
            Assert.NotEqual(hasHeroes, Ui.panelMerchantItemSelect.buttonBuy.fakeDisabled);
            screens.Tap(Ui.panelMerchantItemSelect.buttonBuy.gameButton);
            screens.Step();
            Assert.Equal(before + (hasHeroes ? 1 : 0), item.GetNumUsed());
        }
    }

    /// <summary>The price may appear under the hand that chose the item, and hands from the desktop click twice.</summary>
    [Fact]
    public void ADoubleClickOnAnItemBuysNothing()
    {
        double tokens = Sim.tokens.GetAmount();
        foreach (GameButton item in Ui.panelMode.merchantItems.Select(item => item.gameButton).Where(button => button.Node.ActiveInHierarchy))
        {
            Vector2 place = screens.GetPixel(item);
            screens.Tap(item);
            screens.Pass(0.1f);
            screens.stage.PointerDown(0, place);
            screens.stage.PointerUp(0, place);
            screens.Step();
            Assert.Equal((UiState.MODE_MERCHANT_ITEM_SELECT, tokens), (Ui.state, Sim.tokens.GetAmount()));
            Open(UiState.MODE);
        }
    }

    /// <summary>Reached, being worked on, far ahead: three looks. Hidden ones leave no gap, even those never scrolled to.</summary>
    [Fact]
    public void TheListShowsWhatIsDoneAndWhatComesNext()
    {
        const int DONE = 40;
        List<Unlock> unlocks = Sim.activeWorld.unlocks;
        Sim.activeWorld.maxStageReached = unlocks[DONE - 1].GetReqInt();
        for (int i = 0; i < unlocks.Count; i++)
            unlocks[i].isCollected = i < DONE;
        Open(UiState.MODE_UNLOCKS);
        PanelUnlocks list = Ui.panelUnlocks;
        Assert.True(list.panelUnlocks[0].check.ActiveInHierarchy);
        Assert.Equal(DONE, list.totalCollectedCount);

        PanelUnlock next = list.panelUnlocks[DONE];
        screens.Tap(list.buttonHideCollectedUnlocks);
        Assert.InRange(next.Node.Y, -200f, 0f);
        screens.Pass(0.1f);
        Assert.False(list.panelUnlocks[0].Node.Active);
        Assert.True(next.Node.Active);
        Assert.InRange(next.healthBar.GetScale(), 0.5f, 0.999f);
        Assert.False(list.panelUnlocks[DONE + 1].Node.Active);
        Assert.Equal(unlocks[DONE + 1].GetReqInt().ToString(), list.panelLockeds[DONE + 1].textStage.Text);
        Assert.Equal((unlocks.Count - DONE) * 140f + 360f, list.unlockWidgetsParent.Height);

        // After a month away dozens wait to be claimed, each with air below. The last row lay behind the tab bar.
        Sim.activeWorld.maxStageReached = unlocks[^2].GetReqInt();
        Open(UiState.MODE);
        Open(UiState.MODE_UNLOCKS);
        Assert.InRange(list.unlockWidgetsParent.Height + list.panelUnlocks[^1].Node.Y, 360f, 400f);
    }

    [Fact]
    public void RowsSpeakTheNewLanguageWhereverTheyStand()
    {
        const int FAR = 60;
        Node list = Ui.panelUnlocks.unlockWidgetsParent;
        Label text = Ui.panelUnlocks.panelUnlocks[FAR].textUnlockReward;
        foreach (Language language in (Language[])[Language.EN, Language.DE])
        {
            LM.SelectLanguage(language);
            Ui.InitStrings();
            Open(UiState.MODE);
            Open(UiState.MODE_UNLOCKS);
            list.Y = FAR * 140f;
            screens.Pass(0.1f);
            Assert.Equal(Sim.activeWorld.unlocks[FAR].GetRewardString(), text.Text);
        }
    }

    /// <summary>The tap that was meant for the battle does not claim, and a second one does not claim twice.</summary>
    [Fact]
    public void ARewardIsClaimedOnceAndNotByAccident()
    {
        Unlock unlock = Sim.activeWorld.unlocks.First(unlock => unlock.reward is UnlockRewardMerchant);
        unlock.isCollected = false;
        Sim.isMerchantUnlocked = false;
        Open(UiState.NONE);
        Assert.Equal(UiState.MODE_UNLOCK_REWARD, Ui.state);
        screens.Tap(Ui.panelUnlockReward.button);
        Assert.False(unlock.isCollected);
        screens.Pass(1f);
        screens.Tap(Ui.panelUnlockReward.button);
        screens.Tap(Ui.panelUnlockReward.button);
        Assert.True(unlock.isCollected);
        screens.Pass(1f);
        Assert.Equal(UiState.MODE, Ui.state);
        Assert.True(Ui.panelMode.panelMerchant.ActiveInHierarchy);
    }

    [Fact]
    public void APrestigeBeginsAnewAndPays()
    {
        double promised = Sim.GetNumMythstonesOnPrestige(false);
        int count = Sim.numPrestiges;
        screens.Tap(Ui.panelMode.buttonPrestige);
        screens.Pass(0.3f);
        Assert.Equal("+" + GameMath.GetDoubleString(promised), Ui.panelPrestige.textAmountPrestige.Text);
        screens.Tap(Ui.panelPrestige.buttonMoreInfo);
        screens.Pass(0.5f);
        screens.Tap(Ui.panelPrestige.buttonLessInfo);
        screens.Pass(0.5f);
        // The computer has slept with the page open. This gold ends with the run.
        Sim.activeWorld.offlineGold = 12345;
        screens.Tap(Ui.panelPrestige.buttonPrestige);
        screens.Step();
        Assert.Equal(count + 1, Sim.numPrestiges);
        Assert.Equal(promised, Sim.lastPrestigeRunstats!.mythStones);
        screens.Pass(0.5f);
        Assert.Equal((true, UiState.NONE), (Sim.activeWorld.isRainingGlory, Ui.state));
    }

    [Theory]
    [InlineData(25, ">2<")]
    [InlineData(9, "")]
    public void EarningsOfTheTimeAwayAreCollectedOnce(int waves, string stages)
    {
        Sim.activeWorld.offlineGold = 12345;
        Sim.activeWorld.offlineWaveProgression = waves;
        Open(UiState.NONE);
        Assert.Equal(UiState.OFFLINE_EARNINGS, Ui.state);
        Assert.Equal(GameMath.GetDoubleString(12345), Ui.panelOfflineEarnings.textGold.Text);
        Assert.Contains(stages, Ui.panelOfflineEarnings.textStage.Text);
        Assert.Equal(stages.Length > 0, Ui.panelOfflineEarnings.textStage.ActiveInHierarchy);
        // The computer sleeps with the popup open.
        Sim.AddOfflineGolds(new() { [GameMode.STANDARD] = 67890 }, 1f);
        Sim.AddOfflineTotWavesAdvances(new() { [GameMode.STANDARD] = Sim.activeWorld.activeChallenge.GetTotWave() + 11 });
        screens.Step();
        Assert.Equal(GameMath.GetDoubleString(12345 + 67890), Ui.panelOfflineEarnings.textGold.Text);
        Assert.Contains($">{(waves + 11) / 11}<", Ui.panelOfflineEarnings.textStage.Text);
        screens.Tap(Ui.panelOfflineEarnings.gameButton);
        screens.Step();
        Assert.Equal(UiState.NONE, Ui.state);
        Assert.Equal(0, Sim.activeWorld.offlineGold);
    }

    /// <summary>The computer sleeps with the list open, and every quest that was reached meanwhile takes more room.</summary>
    [Fact]
    public void TheListOfQuestsGrowsWhileItIsOpen()
    {
        List<Unlock> unlocks = Sim.activeWorld.unlocks;
        unlocks.ForEach(unlock => unlock.isCollected = false);
        Sim.activeWorld.maxStageReached = 0;
        Open(UiState.MODE);
        Open(UiState.MODE_UNLOCKS);
        Sim.activeWorld.maxStageReached = unlocks[^2].GetReqInt();
        screens.Pass(0.1f);
        float height = Ui.panelUnlocks.unlockWidgetsParent.Height;
        Open(UiState.MODE);
        Open(UiState.MODE_UNLOCKS);
        Assert.Equal(Ui.panelUnlocks.unlockWidgetsParent.Height, height);
    }

    [Fact]
    public void MinesMultiplyAndDamageBonusesAddUp()
    {
        var button = new ButtonGameMode(GameMode.STANDARD);
        var bonus = new UniversalTotalBonus { damageHeroFactor = 2, damageTotemFactor = 1, damageFactor = 1.5, goldFactor = 1, healthHeroFactor = 1, mineDamageFactor = 1.2, mineGoldFactor = 1, mineHealthFactor = 1 };
        UiManager.SetModeGlobalBonus(button, bonus);
        Assert.Equal(["+200%", "+80%", "+0%", "+0%"], button.panelGlobalBonus.textPercents.Select(text => text.Text));
    }
}
