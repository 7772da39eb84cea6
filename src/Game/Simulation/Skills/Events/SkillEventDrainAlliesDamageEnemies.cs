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
        // Behind the result of a run there is nothing to take and nobody to strike.
        if (by.world.IsDecided())
            return;

        double lostPercent = BuffTools.DrainAllies(by, allyDamage, damageType) * 100;
        PlayShotSound(by);

        double casterDamage = by.GetDamage();
        double amount = lostPercent * casterDamage * damagePerRatio + casterDamage * regardlessPerDamage;
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
            Shoot(by, opponents[i], amount);

        if (by is UnitHealthy caster)
        {
            var shown = new Damage(lostPercent * damagePerRatio + regardlessPerDamage) { showAsPer = true };
            by.world.AddPastDamage(new GlobalPastDamage(caster, shown) { highlight = true });
        }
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
        var damage = new Damage(amount) { isExact = true, type = damageType };
        BuffTools.RollCrit(by, damage);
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
