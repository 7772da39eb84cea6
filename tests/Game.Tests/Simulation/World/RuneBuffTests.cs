namespace Tests;

public class RuneBuffTests
{
    private static Totem Wear(Battle battle, TotemDataBase element, BuffData rune, int counter = 0)
    {
        rune.isPermenant = true;
        Totem totem = battle.AddTotem<Totem>(element);
        totem.AddBuff(rune, counter, false);
        totem.UpdateStats(0f);
        return totem;
    }

    [Theory]
    [InlineData("overload", false, 4)]
    [InlineData("overload", true, 1)]
    [InlineData("thunder", false, 3)]
    [InlineData("thunder", true, 1)]
    public void OnlyAFirstThunderboltIsStrengthened(string rune, bool isSecondary, double factor)
    {
        var battle = Battle.Standard();
        Totem totem = Wear(battle, new TotemDataBaseLightning(), rune == "overload" ? new BuffDataOverload(1) : new BuffDataThunder(2, 10), 3);
        var bolt = new Damage(10);

        totem.OnPreThunderbolt(battle.AddPlainEnemy(), bolt, isSecondary);

        Assert.Equal(10 * factor, bolt.amount);
    }

    [Fact]
    public void AThunderboltSpreadsOnceAndLightningFindsAnotherEnemy()
    {
        var battle = Battle.Standard();
        Enemy struck = battle.AddPlainEnemy(0.4f);
        Totem totem = Wear(battle, new TotemDataBaseLightning(), new BuffDataBounce(0.5));
        totem.AddBuff(new BuffDataDischarge(1f), 0, false);
        totem.OnAfterLightning(struck, new Damage(10) { isExact = true });
        Assert.Empty(battle.world.pastDamages);

        Enemy[] others = [battle.AddPlainEnemy(0.5f), battle.AddPlainEnemy(0.6f)];
        totem.OnAfterLightning(struck, new Damage(10) { isExact = true });
        Assert.Equal(0.05, others.Sum(enemy => 1 - enemy.healthRatio), 6);

        totem.OnAfterThunderbolt(struck, new Damage(20) { isExact = true }, false);
        Assert.Equal(0.45, others.Sum(enemy => 1 - enemy.healthRatio), 6);
        Assert.Equal(1, struck.healthRatio);
    }

    [Fact]
    public void EveryNeighbourBurnsForItself()
    {
        var battle = Battle.Standard();
        Totem totem = Wear(battle, new TotemDataBaseFire(), new BuffDataHotWave(0.9, 0.4f));
        Enemy[] enemies = [battle.AddPlainEnemy(0.5f), battle.AddPlainEnemy(0.6f), battle.AddPlainEnemy(0.7f), battle.AddPlainEnemy(1f)];
        enemies[1].statCache.dodgeChance = 1f;

        totem.OnPostDamage(enemies[0], new Damage(10));

        Assert.Equal([1, 1, 0.91, 1], enemies.Select(enemy => Math.Round(enemy.healthRatio, 6)));
    }

    [Fact]
    public void OverheatsMakeAnUpgradeCheaperDownToAQuarter()
    {
        var battle = Battle.Standard();
        Totem totem = Wear(battle, new TotemDataBaseFire(), new BuffDataLuminosity(0.05, 0.75));
        for (int i = 0; i < 20; i++)
            totem.OnOverheated();
        totem.UpdateStats(0f);
        Assert.Equal(0.25, totem.statCache.upgradeCostFactor, 6);

        totem.Upgrade();
        totem.UpdateStats(0f);
        Assert.Equal(1, totem.statCache.upgradeCostFactor, 6);
    }
}
