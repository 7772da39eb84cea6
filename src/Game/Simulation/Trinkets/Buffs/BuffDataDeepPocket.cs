namespace Simulation;

/// <summary>Once a second, for a number of times, the chosen enemy loses gold.</summary>
public class BuffDataDeepPocket(double goldFactor, int numDropTimes, float cooldown) : BuffData
{
    private const float DROP_PERIOD = 1f;

    public double goldFactor = goldFactor;
    public int numDropTimes = numDropTimes;
    public float cooldown = cooldown;
    public float timerVisual;
    public float timerDrop;
    public int dropCounter;
    public Enemy? enemyChosen;

    public override void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
        if (!genericFlag || target is not Enemy enemy || !enemy.IsAlive())
            return;
        genericFlag = false;
        timerDrop = DROP_PERIOD;
        dropCounter = numDropTimes;
        timerVisual = numDropTimes + 1;
        enemyChosen = enemy;
        BuffTools.ReportStealing(buff, enemy);
    }

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        ReadyCycle.UpdateVisual(this, ref timerVisual, dt);
        if (dropCounter > 0)
            UpdateDrops(buff, dt);
        ReadyCycle.Recharge(this, cooldown, dt);
    }

    private void UpdateDrops(Buff buff, float dt)
    {
        if (enemyChosen == null || !enemyChosen.IsAlive() || !enemyChosen.IsOnWorld())
        {
            dropCounter = 0;
            enemyChosen = null;
            return;
        }

        timerDrop += dt;
        if (timerDrop < DROP_PERIOD)
            return;
        timerDrop = 0;
        dropCounter--;
        BuffTools.RobEnemy(buff, enemyChosen, goldFactor, GameMath.GetRandomInt(1, 4, GameMath.RandType.NoSeed));
    }
}
