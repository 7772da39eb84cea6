namespace Simulation;

public class BuffDataPickPocket(double goldFactor, float cooldown) : BuffData
{
    public double goldFactor = goldFactor;
    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) =>
        ReadyCycle.Update(this, ref timerVisual, cooldown, dt);

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!genericFlag || target is not Enemy enemy || !enemy.IsAlive())
            return;
        genericFlag = false;
        timerVisual = 2f;
        BuffTools.RobEnemy(buff, enemy, goldFactor, GameMath.GetRandomInt(3, 5, GameMath.RandType.NoSeed));
        BuffTools.ReportStealing(buff, enemy);
    }
}
