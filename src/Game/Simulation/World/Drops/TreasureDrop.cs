/*
 * Lets a chest fall until it passes groundPosY, then throws its gold out as separate drops, queues
 * the sound and stays in EXPLODE for EXPLOSION_TIME. Update drives all of this and ends by setting
 * REMOVE; taking the chest away is left to its holder.
 */
namespace Simulation;

/// <summary>A falling chest that bursts into gold.</summary>
public class TreasureDrop
{
    public enum State
    {
        DROP = 0,
        EXPLODE = 1,
        REMOVE = 2,
    }

    public const float EXPLOSION_TIME = 0.62f;

    public World world;
    public Vector3 pos;
    public float scale;
    public float speed;
    public float acc;
    public float stateTime;
    public float groundPosY;
    public SoundEvent? soundExplode;
    public double goldToReward;
    public State state;

    public void Update(float dt)
    {
        stateTime += dt;
        if (state == State.DROP)
        {
            speed += acc * dt;
            pos.Y += speed * dt;
            // Height has to decrease for this to be met, so acc or the starting speed must be
            // negative.
            if (pos.Y < groundPosY)
            {
                stateTime = 0f;
                state = State.EXPLODE;
                DropLootGold();
                if (soundExplode != null)
                    world.AddSoundEvent(soundExplode);
            }
        }
        else if (state == State.EXPLODE && stateTime > EXPLOSION_TIME)
        {
            state = State.REMOVE;
            stateTime = 0f;
        }
    }

    public void DropLootGold()
    {
        int count = GameMath.GetRandomInt(6, 9, GameMath.RandType.NoSeed);
        Vector3 start = pos;
        start.X += GameMath.GetRandomFloat(-0.020000003f, 0.120000005f, GameMath.RandType.NoSeed);
        start.Y += GameMath.GetRandomFloat(-0.075f, 0.075f, GameMath.RandType.NoSeed) + 0.15f;
        for (int i = 0; i < count; i++)
        {
            float velX = GameMath.GetRandomFloat(0.4f, -0.4f, GameMath.RandType.NoSeed);
            float velY = GameMath.GetRandomFloat(1.2f, 2.2f, GameMath.RandType.NoSeed);
            DropCurrency drop = world.CreateDrop(CurrencyType.GOLD, 0);
            // Drops leave one after another within 0.42 seconds: six of them wait 0, 0.07 and so
            // on up to 0.35. Taking off a quarter of start.X bends the throw back toward x = 0.
            drop.InitVel(0.42f / count * i, start, pos.Y, new Vector3(velX - start.X * 0.25f, velY, 0f));
            // Each share is rolled separately, so the total varies around goldToReward. A reward
            // of 700 over 7 drops gives 70 to 130 each.
            drop.amount = goldToReward * GameMath.GetRandomDouble(0.7, 1.3, GameMath.RandType.NoSeed) / count;
            if (drop.amount > 0)
                world.drops.Add(drop);
        }
    }
}
