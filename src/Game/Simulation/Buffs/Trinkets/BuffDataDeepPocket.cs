/*
 * Joins fixed gold drop settings with running state: timers and dropCounter start at zero,
 * enemyChosen at null.
 */
namespace Simulation;

public class BuffDataDeepPocket(double goldFactor, int numDropTimes, float cooldown) : BuffData
{
    public double goldFactor = goldFactor;
    public int numDropTimes = numDropTimes;
    public float cooldown = cooldown;
    public float timerVisual;
    public float timerDrop;
    public int dropCounter;
    public Enemy? enemyChosen;
}
