namespace Tests;

public class TitleDataTests
{
    [Fact]
    public void NonsenseKeepsWhatIsBuiltIn()
    {
        var read = PlayfabManager.TitleData.Read("""
            {
                "freeCreditsAmount": 7, "goblinChestAppear": "NaN", "adDragonRewardAdToken": "many",
                "gearLevelUpgradeChances": [1], "minVersionAllowed": "new", "latestVersion": ""
            }
            """);
        var builtIn = new PlayfabManager.TitleData();
        Assert.Equal(7, read.freeCreditsAmount);
        Assert.Equal(builtIn.goblinChestAppear, read.goblinChestAppear);
        Assert.Equal(builtIn.adDragonRewardAdToken, read.adDragonRewardAdToken);
        Assert.Equal(builtIn.gearLevelUpgradeChances, read.gearLevelUpgradeChances);
        Assert.Equal(builtIn.minVersionAllowed, read.minVersionAllowed);
        Assert.Equal("", read.latestVersion);
        // The received record replaces the built-in one, so what it does not name is off.
        Assert.Equal(0, read.freeLootpackPeriod);
    }
}
