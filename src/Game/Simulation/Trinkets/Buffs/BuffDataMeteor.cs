namespace Simulation;

/// <summary>Throws a meteor at the enemies once a period, for as long as its owner lives.</summary>
public class BuffDataMeteor : BuffData
{
    private const float VISUAL_DURATION = 1f;
    private const float AREA_R = 1f;
    private const float IMPACT_DURATION = 1.33f;

    public double damageRatio;
    public float delay;
    public float timer;
    /// <summary>The template of all meteors.</summary>
    public Projectile projectile;
    public float timerVisual;

    public BuffDataMeteor(double damageRatio, float delay)
    {
        this.damageRatio = damageRatio;
        this.delay = delay;
        timer = delay;
        projectile = new Projectile
        {
            durFly = 0.5f,
            type = Projectile.Type.TOTEM_EARTH,
            targetType = Projectile.TargetType.ALL_ENEMIES,
            path = new ProjectilePathFromAbove { speedVertical = 3.5f },
            damageMomentTimeRatio = 1f,
        };
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        ReadyCycle.UpdateVisual(this, ref timerVisual, dt);
        if (buff.by is not UnitHealthy owner || !owner.IsAlive())
            return;
        timer -= dt;
        if (timer > 0)
            return;
        timer = delay;
        ThrowMeteor(owner);
        timerVisual = VISUAL_DURATION;
    }

    private void ThrowMeteor(UnitHealthy owner)
    {
        World world = owner.world;
        Sound soundThrow = new SoundVariedSimple(SoundArchieve.inst.earthRingMeteor, 1f);
        Sound soundImpact = new SoundVariedSimple(SoundArchieve.inst.earthRingMeteorImpact, 1f);
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, owner.GetId(), false, 0f, soundThrow));

        var damage = new Damage(owner.GetDamage() * damageRatio);
        BuffTools.RollCrit(owner, damage);
        var place = new Vector3(
            GameMath.GetRandomFloat(0.25f, 0.82f, GameMath.RandType.NoSeed) + AspectRatioOffset.ENEMY_X,
            GameMath.GetRandomFloat(-0.8f, 0.35f, GameMath.RandType.NoSeed),
            0);
        Projectile meteor = projectile.GetCopy();
        meteor.damageArea = damage;
        meteor.damageAreaR = AREA_R;
        meteor.InitPath(place, place);
        meteor.soundImpact = new SoundEventSound(SoundType.GAMEPLAY, owner.GetId(), false, 0f, soundImpact);
        meteor.visualEffect = new VisualEffect(VisualEffect.Type.TOTEM_EARTH_IMPACT, IMPACT_DURATION);
        world.AddProjectile(meteor);
    }
}
