/*
 * Pairs a slow-down amount with an area size, under the id Nova.
 */
namespace Simulation;

public class BuffDataNova : BuffData
{
    public float slowDown;
    public float area;

    public BuffDataNova(float slowDown, float area)
    {
        this.slowDown = slowDown;
        this.area = area;
        id = BuffIds.Nova;
    }
}
