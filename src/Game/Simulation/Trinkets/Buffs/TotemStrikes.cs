using Engine.Sound;

namespace Simulation;

/// <summary>
/// Strikes that a hero borrows from the ring: the ring's damage, the hero's critical hits. They have no damager,
/// so no buff of the hero answers to them.
/// </summary>
public static class TotemStrikes
{
    private const float THUNDER_DURATION = 0.5f;
    private const float LIGHTNING_DURATION = 0.25f;

    /// <summary>Strikes every enemy, but none while no enemy can be hurt.</summary>
    public static void CastThunder(Buff buff, double damageRatio)
    {
        World world = buff.world;
        if (world.totem == null || world.GetClosestEnemy(buff.by.pos) == null)
            return;
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsDead())
                continue;
            Strike(buff.by, world.totem, enemies[i], damageRatio);
            world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_THUNDERBOLT, THUNDER_DURATION) { pos = enemies[i].pos });
        }

        PlaySound(buff.by, SoundArchieve.inst.thunderbolts, 0.6f, 0.85f);
    }

    public static void CastLightning(Buff buff, Unit target, double damageRatio)
    {
        World world = buff.world;
        if (world.totem == null || target is not UnitHealthy struck)
            return;
        Strike(buff.by, world.totem, struck, damageRatio);
        world.visualLinedEffects.Add(new VisualLinedEffect(
            VisualLinedEffect.Type.TOTEM_LIGHTNING, buff.by.GetMiddle(), struck.GetMiddle(), LIGHTNING_DURATION));
        PlaySound(buff.by, SoundArchieve.inst.lightnings, 0.5f, 0.85f);
    }

    private static void Strike(Unit by, Totem totem, UnitHealthy target, double damageRatio)
    {
        var damage = new Damage(totem.GetDamage() * damageRatio);
        BuffTools.RollCrit(by, damage);
        by.world.DamageMain(null, target, damage);
    }

    private static void PlaySound(Unit by, AudioClip[] clips, float minVolume, float maxVolume)
    {
        float volume = GameMath.GetRandomFloat(minVolume, maxVolume, GameMath.RandType.NoSeed);
        by.world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, by.GetId(), false, 0f, new SoundVariedSimple(clips, volume)));
    }
}
