namespace Simulation;

/// <summary>When the owner falls, some coins may roll out.</summary>
public class BuffDataDropGoldOnDeath : BuffData
{
    public double dropGoldFactorAdd;
    public float chance;

    public override void OnDeathSelf(Buff buff)
    {
        if (!GameMath.Roll(chance))
            return;
        int count = GameMath.GetRandomInt(3, 5, GameMath.RandType.NoSeed);
        double total = buff.world.activeChallenge.GetTotalGoldOfWave() * dropGoldFactorAdd;
        Vector3 start = buff.by.pos + new Vector3(0f, buff.by.GetHeight() / 2f, 0f);
        BuffTools.DropGold(buff.world, total, count, start, buff.by.pos.Y);
    }
}
