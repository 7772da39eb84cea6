namespace Simulation;

/// <summary>Marks its unit as stunned.</summary>
public class BuffDataStun : BuffData
{
    public BuffDataStun()
    {
        isStackable = true;
        visuals |= VISUAL_BIT_OFFSET_STUN;
    }
}
