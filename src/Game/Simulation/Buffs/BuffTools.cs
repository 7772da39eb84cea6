namespace Simulation;

/// <summary>What several buffs and their events do alike.</summary>
public static class BuffTools
{
    /// <summary>Any ally of the owner but itself, dead or alive; none when it stands alone.</summary>
    public static UnitHealthy? GetRandomOtherAlly(Unit owner)
    {
        IReadOnlyList<UnitHealthy> allies = owner.GetAllies();
        int ownIndex = -1;
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] == owner)
                ownIndex = i;
        }

        int numOthers = ownIndex < 0 ? allies.Count : allies.Count - 1;
        if (numOthers == 0)
            return null;
        int index = GameMath.GetRandomInt(0, numOthers, GameMath.RandType.NoSeed);
        return allies[ownIndex >= 0 && index >= ownIndex ? index + 1 : index];
    }

    /// <summary>The living ally with the lowest health ratio, the owner included unless left out; the first of several.</summary>
    public static UnitHealthy? GetMostDamagedAlly(Unit owner, Unit? excluded = null)
    {
        IReadOnlyList<UnitHealthy> allies = owner.GetAllies();
        UnitHealthy? mostDamaged = null;
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] != excluded && allies[i].IsAlive() && (mostDamaged == null || allies[i].healthRatio < mostDamaged.healthRatio))
                mostDamaged = allies[i];
        }
        return mostDamaged;
    }

    /// <summary>
    /// Every other living ally pays a share of its maximum health. Returns the sum of the health and shield
    /// ratios that they really lost.
    /// </summary>
    public static double DrainAllies(Unit by, double healthShare, DamageType damageType)
    {
        double drained = 0;
        IReadOnlyList<UnitHealthy> allies = by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            UnitHealthy ally = allies[i];
            if (ally == by || !ally.IsAlive())
                continue;
            double health = ally.healthRatio;
            double shield = ally.shieldRatio;
            by.world.DamageMain(by, ally, new Damage(ally.GetHealthMax() * healthShare) { isExact = true, type = damageType });
            drained += Math.Max(0, health - ally.healthRatio) + Math.Max(0, shield - ally.shieldRatio);
        }
        return drained;
    }

    public static bool IsFoe(Buff buff, Unit other) => buff.by is UnitHealthy owner && !owner.IsAlly(other);

    public static bool HasShield(Buff buff) => buff.by is UnitHealthy owner && !owner.HasZeroShield();

    /// <summary>A shield that only damage takes away; its indicator shows for a moment.</summary>
    public static void GiveLastingShield(UnitHealthy unit, double ratio)
    {
        unit.GainShield(ratio, float.PositiveInfinity);
        unit.AddVisualBuff(3f, BuffData.VISUAL_BIT_OFFSET_SHIELD);
    }

    public static void AddToOpponents(Unit by, BuffData effect)
    {
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
            opponents[i].AddBuff(effect, 0, false);
    }

    public static double GetDamageAmount(Unit by, double damageInDps, double damageInTeamDps)
    {
        double amount = 0;
        if (damageInDps > 0)
            amount += damageInDps * by.GetDps();
        if (damageInTeamDps > 0)
            amount += damageInTeamDps * by.GetDpsTeam();
        return amount;
    }

    public static void RollCrit(Unit by, Damage damage)
    {
        if (!GameMath.Roll(by.GetCritChance()))
            return;
        damage.isCrit = true;
        damage.amount *= by.GetCritFactor();
    }

    /// <summary>A hero's damage carries the bonus of plain attacks; this puts that of skills in its place.</summary>
    public static void ScaleToSkill(World world, Damage damage) =>
        damage.amount *= world.universalBonus.damageHeroSkillFactor / world.universalBonus.damageHeroNonSkillFactor;

    /// <summary>Scatters a share of the wave's gold as 5 to 8 coins.</summary>
    public static void DropGoldOfWave(Unit by, World world, double goldFactor, float offsetX)
    {
        double total = world.activeChallenge.GetTotalGoldOfWave() * goldFactor;
        int count = GameMath.GetRandomInt(5, 9, GameMath.RandType.NoSeed);
        DropGold(world, total, count, by.pos + new Vector3(offsetX, by.GetHeight() / 2f, 0), by.pos.Y);
    }

    /// <summary>Scatters gold as coins of uneven worth, from one point.</summary>
    public static void DropGold(World world, double total, int count, Vector3 start, float groundY)
    {
        for (int i = 0; i < count; i++)
        {
            float targetX = GameMath.GetRandomFloat(-0.8f, 0.8f, GameMath.RandType.NoSeed);
            float speedUp = GameMath.GetRandomFloat(1.2f, 1.8f, GameMath.RandType.NoSeed);
            double amount = total * GameMath.GetRandomDouble(0.5, 1.5, GameMath.RandType.NoSeed) / count;
            if (amount <= 0)
                continue;
            var coin = new DropCurrency(CurrencyType.GOLD, amount);
            if (world.gameMode == GameMode.CRUSADE)
                coin.invPos = RenderManager.POS_GOLD_INV_TIMECHALLENGE;
            coin.InitVel(0f, start, groundY, new Vector3(targetX - start.X, speedUp, 0));
            world.drops.Add(coin);
        }
    }

    /// <summary>Scatters a share of what the enemy is worth, from where it stands.</summary>
    public static void RobEnemy(Buff buff, Enemy enemy, double goldFactor, int count)
    {
        Vector3 start = enemy.pos + new Vector3(0, buff.by.GetHeight() / 2f, 0);
        DropGold(buff.world, enemy.GetTotalLootToDrop() * goldFactor, count, start, buff.by.pos.Y);
    }

    public static void ReportStealing(Buff buff, Enemy enemy)
    {
        if (enemy.IsBoss() && buff.by.GetId() == HeroIds.V)
            buff.world.OnVStealFromBoss();
    }
}
