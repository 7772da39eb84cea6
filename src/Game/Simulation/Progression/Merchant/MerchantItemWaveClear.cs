namespace Simulation;

public class MerchantItemWaveClear : MerchantItem
{
    public static int BASE_COUNT = 2;
    public static int BASE_COST = 30;

    public override string GetId() => MerchantItemIds.WAVE_CLEAR;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_WAVE_CLEAR");

    public override string GetDescriptionString(Simulator sim) => string.Format(LM.Get("MERCHANT_ITEM_DESC_WAVE_CLEAR"), []);

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        World world = sim.activeWorld;
        foreach (Enemy enemy in world.activeChallenge.enemies)
        {
            world.DamageFuture(world.totem!, enemy, new Damage(2 * enemy.GetHealthMax()), 0.5f);
            world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_THUNDERBOLT_PURPLE, 1f) { pos = enemy.pos });
        }
        float volume = GameMath.GetRandomFloat(0.6f, 0.85f, GameMath.RandType.NoSeed);
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, "world", false, 0f,
            new SoundVariedSimple(SoundArchieve.inst.thunderbolts, volume)));
    }
}
