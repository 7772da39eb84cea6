namespace Simulation;

public class BuffDataReviveHalf : BuffData
{
    public float chance;
    public bool tryNow;

    public override void OnDeathSelf(Buff buff) => tryNow = true;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        // A hero that died between its steps has no revive time yet.
        if (!tryNow || buff.by is not Hero hero || !hero.IsDead())
            return;
        tryNow = false;
        if (GameMath.Roll(chance))
            hero.SetTillReviveTime(hero.GetTillReviveTime() * 0.5f);
    }
}
