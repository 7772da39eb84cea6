/*
 * Carries one mana increase, set at construction, under the id IceRage.
 */
namespace Simulation;

public class BuffDataIceRage : BuffData
{
    public float manaInc;

    public BuffDataIceRage(float manaInc)
    {
        this.manaInc = manaInc;
        id = BuffIds.IceRage;
    }
}
