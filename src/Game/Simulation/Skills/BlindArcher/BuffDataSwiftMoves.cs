namespace Simulation;

public class BuffDataSwiftMoves : BuffData
{
    public float dodgeChanceAdd;
    public float critChanceAdd;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        totEffect.dodgeChanceAdd += dodgeChanceAdd;
        totEffect.critChanceAdd += critChanceAdd;
    }
}
