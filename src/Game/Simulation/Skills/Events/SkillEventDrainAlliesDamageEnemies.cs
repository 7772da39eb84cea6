using Engine.Sound;

namespace Simulation;

/// <summary>Takes health from the caster's allies and turns what they lost into a shot at every opponent.</summary>
public class SkillEventDrainAlliesDamageEnemies : SkillEvent
{
    private const float DUR_FLY = 0.3f;

    public double allyDamage;
    /// <summary>Shares of the caster's damage: for each percent that the allies lost, and in any case.</summary>
    public double damagePerRatio;
    public double regardlessPerDamage;
    public DamageType damageType;
    public int attackIndex;
    public Vector3 projectileStartPointOffset;

    public override void Apply(Unit by)
    {
        double lostPercent = DrainAllies(by) * 100;
        PlayShotSound(by);

        double casterDamage = by.GetDamage();
        double amount = lostPercent * casterDamage * damagePerRatio + casterDamage * regardlessPerDamage;
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
            Shoot(by, opponents[i], amount);

        if (by is UnitHealthy caster)
        {
            var shown = new Damage(lostPercent * damagePerRatio + regardlessPerDamage, false, false, false, false) { showAsPer = true };
            by.world.AddPastDamage(new GlobalPastDamage(caster, shown) { highlight = true, totTime = GlobalPastDamage.HIGHLIGHT_MAX_TIME });
        }
    }

    /// <summary>The sum of the health and shield ratios that the allies really lost.</summary>
    private double DrainAllies(Unit by)
    {
        double lost = 0;
        IReadOnlyList<UnitHealthy> allies = by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
        {
            UnitHealthy ally = allies[i];
            if (ally == by || !ally.IsAlive())
                continue;
            double health = ally.healthRatio;
            double shield = ally.shieldRatio;
            var damage = new Damage(allyDamage * ally.GetHealthMax(), false, false, false, false) { isExact = true, type = damageType };
            by.world.DamageMain(by, ally, damage);
            lost += Math.Max(0, health - ally.healthRatio) + Math.Max(0, shield - ally.shieldRatio);
        }
        return lost;
    }

    private void PlayShotSound(Unit by)
    {
        AudioClip[] clips = SoundArchieve.inst.warlockUltiAttacks;
        int index = attackIndex % 2;
        if (index < clips.Length)
            SkillActiveDataBase.AddSoundEvent(by.world, by.GetId(), false, new SoundDelayed(DUR_FLY, clips[index], 1f));
    }

    private void Shoot(Unit by, UnitHealthy target, double amount)
    {
        Damage damage = CreateDamage(by, amount, damageType, true);
        damage.isExact = true;
        var path = new ProjectilePathDemonicSwarm { heightAddMax = 0.2f };
        var shot = new Projectile(by, Projectile.Type.WARLOCK_ATTACK, Projectile.TargetType.SINGLE_ENEMY, target, DUR_FLY, path)
        {
            startPointOffset = projectileStartPointOffset,
            projectileAlternativeIndex = attackIndex,
            damage = damage,
        };
        shot.InitPath();
        by.world.AddProjectile(shot);
    }
}
