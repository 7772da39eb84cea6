namespace Simulation;

public class RiftEffectStunDropsGold : RiftEffect
{
    public double goldPerStun = 0.1;

    public override float difficultyFactor => 0.6f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_STUN_DROPS_GOLD", GameMath.GetPercentString(goldPerStun, false));

    public override void OnEnemyStunned(Enemy enemy, World world)
    {
        double waveGold = world.activeChallenge.GetTotalGoldOfWave();
        int count = GameMath.GetRandomInt(3, 6, GameMath.RandType.NoSeed);
        Vector3 start = enemy.GetMiddle();
        for (int i = 0; i < count; i++)
        {
            double amount = waveGold * goldPerStun * GameMath.GetRandomDouble(0.5, 1.5, GameMath.RandType.NoSeed) / count;
            if (amount <= 0)
                continue;
            var velocity = new Vector3(
                GameMath.GetRandomFloat(-0.8f, 0.8f, GameMath.RandType.NoSeed) - start.X,
                GameMath.GetRandomFloat(1.2f, 1.8f, GameMath.RandType.NoSeed),
                0f);
            var coin = new DropCurrency(CurrencyType.GOLD, amount);
            coin.InitVel(0f, start, enemy.pos.Y, velocity);
            world.drops.Add(coin);
        }
    }
}
