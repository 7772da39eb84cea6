namespace Ui;

/// <summary>What the dragon with the films lets fall.</summary>
internal static class DragonRain
{
    public static void DropCurrency(World world, CurrencyType type, double amount, int mostDrops)
    {
        int count = amount < mostDrops ? (int)amount : mostDrops;
        for (int i = 0; i < count; i++)
        {
            float endY = Random(-0.4f, 0.2f);
            float targetX = Random(-0.8f, 0.8f);
            float velY = Random(1.2f, 1.8f);
            var drop = new DropCurrency(type, amount / count);
            drop.InitVel(0f, world.adDragonPos, endY, new Vector3(targetX - world.adDragonPos.X, velY, 0f));
            world.drops.Add(drop);
        }
    }

    public static void DropCandies(World world)
    {
        int count = GameMath.GetRandomInt(12, 20, GameMath.RandType.NoSeed);
        for (int i = 0; i < count; i++)
        {
            float endY = Random(-0.4f, 0.2f);
            float targetX = Random(-0.8f, 0.8f);
            float velY = Random(0f, -0.5f);
            var drop = new DropCurrency(CurrencyType.CANDY, 2.0);
            drop.InitVel(0f, world.adDragonPos, endY, new Vector3(targetX - world.adDragonPos.X * 0.5f, velY, 0f));
            drop.durNonExistence = i * 0.02f;
            world.drops.Add(drop);
        }
    }

    private static float Random(float min, float max) => GameMath.GetRandomFloat(min, max, GameMath.RandType.NoSeed);
}
