namespace Simulation;

/// <summary>Every pickup strikes an enemy like lightning.</summary>
public class RiftEffectGoldToDamage : RiftEffect
{
    public double damagePerGold = 0.25;

    public override float difficultyFactor => 2f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_GOLD_TO_DAMAGE", GameMath.GetPercentString(damagePerGold, false));

    public override void OnCollectDrop(Drop drop, World world)
    {
        Enemy? target = world.GetRandomAliveEnemy();
        if (target == null)
            return;
        world.DamageFuture(null, target, new Damage(world.GetHeroTeamDps() * damagePerGold), 0.1f);
        world.visualLinedEffects.Add(new VisualLinedEffect(VisualLinedEffect.Type.TOTEM_LIGHTNING, drop.pos, target.GetMiddle(), 0.25f));
        float volume = GameMath.GetRandomFloat(0.5f, 0.85f, GameMath.RandType.NoSeed);
        world.AddSoundEvent(new SoundEventSound(
            SoundType.GAMEPLAY, TotemIds.LIGHTNING, false, 0f, new SoundVariedSimple(SoundArchieve.inst.lightnings, volume)));
    }
}
