/*
 * Holds a stun duration and a trigger number; hitCounter starts at zero.
 */
namespace Simulation;

public class BuffDataAngerStun(float stunDur, int triggerNum) : BuffData
{
    public float stunDur = stunDur;
    public int triggerNum = triggerNum;
    public int hitCounter;
}
