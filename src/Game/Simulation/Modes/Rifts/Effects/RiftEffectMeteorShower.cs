namespace Simulation;

public class RiftEffectMeteorShower : RiftEffect
{
    public const float TIME_FOR_METEOR = 1.1f;
    public const float STUN_CHANCE = 0.3f;
    public const float STUN_DURATION = 1f;

    public double teamDamageToDeal = 0.1;
    public float timePassed;

    public override float difficultyFactor => 1.25f;

    public override string GetDesc() => string.Format(LM.Get("RIFT_EFFECT_METEOR_SHOWER"), GameMath.GetPercentString(teamDamageToDeal, false), GameMath.GetPercentString(STUN_CHANCE, false));

    public override void Apply(World world, float dt)
    {
        timePassed += dt;
        while (timePassed > TIME_FOR_METEOR)
        {
            timePassed -= TIME_FOR_METEOR;
            RainMeteor(world);
        }
    }

    private void RainMeteor(World world)
    {
        var meteor = new Projectile(
            null, Projectile.Type.TOTEM_EARTH, Projectile.TargetType.SINGLE_ENEMY, null, 0.55f, new ProjectilePathFromAbove { speedVertical = 3.5f })
        {
            damageArea = new Damage(world.GetHeroTeamDps() * teamDamageToDeal) { type = DamageType.SKILL },
            damageAreaR = 0.4f,
            scale = 0.6f,
            visualEffect = new VisualEffect(VisualEffect.Type.TOTEM_EARTH_IMPACT, 1.33f),
            soundImpact = new SoundEventSound(
                SoundType.GAMEPLAY, TotemIds.EARTH, false, 0f, new SoundVariedSimple(SoundArchieve.inst.earthRingMeteorImpact, 1f)),
        };
        if (GameMath.Roll(STUN_CHANCE))
            meteor.buffs = [new BuffDataStun { id = BuffIds.Stun12, dur = STUN_DURATION }];
        // It is meant for nobody and comes down anywhere among the enemies.
        var impact = new Vector3(
            GameMath.GetRandomFloat(0.25f, 0.82f, GameMath.RandType.NoSeed) + AspectRatioOffset.ENEMY_X,
            GameMath.GetRandomFloat(-0.8f, 0.35f, GameMath.RandType.NoSeed),
            0f);
        meteor.InitPath(impact, impact);
        world.AddProjectile(meteor);
    }
}
