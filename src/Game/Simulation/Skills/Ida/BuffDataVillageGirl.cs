namespace Simulation;

public class BuffDataVillageGirl : BuffData
{
    public float heatMaxAdd;
}
