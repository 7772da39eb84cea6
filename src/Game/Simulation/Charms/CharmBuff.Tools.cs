namespace Simulation;

// What several charms do alike.
public abstract partial class CharmBuff
{
    protected const string SOUND_TAG = "charm";

    protected void PlaySound(Sound sound, string by = SOUND_TAG) => world.AddSoundEvent(GetSoundEvent(sound, by));

    protected static SoundEvent GetSoundEvent(Sound sound, string by = SOUND_TAG) => new SoundEventSound(SoundType.GAMEPLAY, by, false, 0f, sound);

    protected Damage GetTeamDamage(double ratio, DamageType type = DamageType.NONE) => new(world.GetHeroTeamDps() * ratio) { type = type };

    /// <summary>Gives one definition to every living hero; false when there is none.</summary>
    protected bool AddToAliveHeroes(BuffData buff)
    {
        bool isAnyAlive = false;
        for (int i = 0; i < world.heroes.Count; i++)
        {
            if (world.heroes[i].IsAlive())
            {
                world.heroes[i].AddBuff(buff, 0, false);
                isAnyAlive = true;
            }
        }

        return isAnyAlive;
    }

    /// <summary>Also reaches heroes that have just fallen.</summary>
    protected void AddToHeroesNotDead(BuffData buff)
    {
        for (int i = 0; i < world.heroes.Count; i++)
        {
            if (!world.heroes[i].IsDead())
                world.heroes[i].AddBuff(buff, 0, false);
        }
    }

    /// <summary>Shields a hero until the shield is used up.</summary>
    protected static void Shield(Hero hero, float ratio)
    {
        hero.GainShield(ratio, float.MaxValue);
        hero.AddBuff(new BuffData { id = BuffIds.ShieldVis, dur = 3f, visuals = BuffData.VISUAL_BIT_OFFSET_SHIELD }, 0, false);
    }

    /// <summary>Throws what has got all its offsets.</summary>
    protected void Throw(Projectile projectile)
    {
        projectile.InitPath();
        world.AddProjectile(projectile);
    }

    protected static Vector3 GetRandomPoint(float minX, float maxX, float minY, float maxY) =>
        new(GetRandom(minX, maxX), GetRandom(minY, maxY), 0f);

    protected static float GetRandom(float min, float max) => GameMath.GetRandomFloat(min, max, GameMath.RandType.NoSeed);
}
