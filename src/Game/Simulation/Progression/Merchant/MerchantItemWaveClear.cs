namespace Simulation;

public class MerchantItemWaveClear : MerchantItem
{
    public static int BASE_COUNT = 2;
    public static int BASE_COST = 30;
    private const float DELAY = 0.5f;
    private const float LONGEST_STEP = 0.1f;

    public override string GetId() => MerchantItemIds.WAVE_CLEAR;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_WAVE_CLEAR");

    public override string GetDescriptionString(Simulator sim) => string.Format(LM.Get("MERCHANT_ITEM_DESC_WAVE_CLEAR"), []);

    /// <summary>Not between waves, nor when the boss will have left before the bolts come.</summary>
    public override bool IsOfUse(World world) =>
        world.activeChallenge.enemies.Exists(static enemy => enemy.IsAlive() && !enemy.IsLeaving())
        && world.activeChallenge is not ChallengeStandard { timeLeftBoss: > 0 and <= DELAY + LONGEST_STEP };

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        World world = sim.activeWorld;
        foreach (Enemy enemy in world.activeChallenge.enemies)
        {
            world.DamageFuture(world.totem!, enemy, new Damage(2 * enemy.GetHealthMax()), DELAY);
            world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_THUNDERBOLT_PURPLE, 1f) { pos = enemy.pos });
        }
        float volume = GameMath.GetRandomFloat(0.6f, 0.85f, GameMath.RandType.NoSeed);
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, "world", false, 0f,
            new SoundVariedSimple(SoundArchieve.inst.thunderbolts, volume)));
    }
}
