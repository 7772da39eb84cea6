namespace Tests;

public class TrinketTests
{
    // Those that only old trinkets have are here too.
    private readonly List<TrinketEffect> effects = Kinds.CreateAll<TrinketEffect>();

    [Theory]
    [InlineData(50_000)]
    public void DrawsHaveOneEffectOfAGroupAndComeBackWithTheirSeed(int numDraws)
    {
        Dictionary<string, int> first = DrawAll(numDraws);
        Assert.Equal(first, DrawAll(numDraws));
        // Every kind that is still drawn turns up, about as often as the others of its group.
        Assert.Equal(59, first.Count);
        foreach (IGrouping<TrinketEffectGroup, int> group in first.GroupBy(pair => Trinket.GetEffectWithDebugName(pair.Key)!.GetGroup(), pair => pair.Value))
            Assert.InRange(group.Min(), group.Average() * 0.8, group.Average());
    }

    private static Dictionary<string, int> DrawAll(int numDraws)
    {
        GameMath.seedTrinket = 777;
        Dictionary<string, int> counts = [];
        for (int i = 0; i < numDraws; i++)
        {
            var trinket = Trinket.GetRandom();
            Assert.InRange(trinket.effects.Count, 1, 3);
            for (int j = 0; j < trinket.effects.Count; j++)
            {
                Assert.True(j == 0 || trinket.effects[j].GetGroup() != trinket.effects[j - 1].GetGroup());
                string name = trinket.effects[j].GetDebugName();
                counts[name] = counts.GetValueOrDefault(name) + 1;
            }
        }

        return counts;
    }

    [Fact]
    public void AStoredSeedKeepsGivingTheSameTrinket()
    {
        GameMath.seedTrinket = 777;
        string[] drawn = [.. Enumerable.Range(0, 3).Select(_ => Trinket.GetRandom()).Select(trinket =>
            string.Join(", ", trinket.effects.Select(effect => effect.GetDebugName())) + ": " + trinket.req.GetDebugName())];
        Assert.Equal(["Health All, Stun, Restoration: Kill Boss", "Damage Health All, Restoration: Kill Boss", "Damage All, GoldyStand: Take Damage"], drawn);
    }

    [Fact]
    public void UpgradesRaiseTheLowestEffectUntilAllAreAtTheirTop()
    {
        // Their top levels are 20, 10 and 15.
        var trinket = new Trinket([new TrinketEffectDamage(), new TrinketEffectStun(), new TrinketEffectBandage()], new TrinketUpgradeReqKill());
        Assert.Equal((30, 25, 10, 20 + 60), (trinket.req.req, trinket.GetUpgradeCost(0), trinket.GetDestroyCostCredits(), trinket.GetDestroyReward()));
        trinket.req.IncreaseProgress(35);
        Assert.True(trinket.req.IsSatisfied() && trinket.req.progress == 30);

        List<int> raised = [];
        while (trinket.GetTrinketEffectToUpgrade() is { } effect)
        {
            raised.Add(trinket.GetTrinketEffectIndexToUpgrade());
            effect.level++;
            trinket.OnLevelChanged();
        }

        Assert.Equal([0, 1, 2, 0, 1, 2], raised[..6]);
        Assert.Equal([0, 2, 0, 2, 0, 2, 0, 2, 0, 2, 0, 0, 0, 0, 0], raised[30..]);
        Assert.True(trinket.IsCapped());
        Assert.Equal((30 + 3 * 45, 575), (trinket.req.req, trinket.GetUpgradeCost(45)));
    }

    [Fact]
    public void EveryEffectIsWornInAFight()
    {
        Assert.Equal(67, effects.Count);
        foreach (TrinketEffect effect in effects)
        {
            Battle battle = Battle.Standard(HeroIds.HORATIO, HeroIds.THOUR).Empower(3, 3);
            battle.Hero.ClearAllBuffs();
            effect.level = effect.GetMaxLevel();
            effect.Apply(battle.Hero);
            Assert.InRange(battle.Hero.buffs.Count, 1, 2);
            Assert.All(battle.Hero.buffs, buff => Assert.True(buff.IsPermenant() && buff.GetDataId() > 0));
            battle.Run(60, 0.1f);
        }
    }

    [Fact]
    public void TextsTellTheLevelAndTheNextStepInEveryLanguage()
    {
        Texts.Load();
        TrinketEffect stun = new TrinketEffectStun { level = 5 };
        Assert.Equal("5% of all hits deal 75% (+5%) more damage and stun for 3 s (+0.2 s).", Texts.Plain(stun.GetDesc(true, -1)));
        Assert.Equal("5% of all hits deal 50% more damage and stun for 2 s.", Texts.Plain(stun.GetDesc(false, 0)));
        Assert.Equal(Texts.Plain(stun.GetDesc(false, 0)), Texts.Plain(stun.GetDescFirstWithoutColor()));
        Assert.Contains("After 9 s (-0.5 s) without a scratch", Texts.Plain(new TrinketEffectUnharmed { level = 2 }.GetDesc(true, -1)));

        effects.ForEach(effect => effect.level = 3);
        Texts.AssertInEveryLanguage(() => effects.Select(effect => effect.GetDesc(true, -1)).Concat(Trinket.allReqs.Select(req => req.GetDesc())));
    }
}
