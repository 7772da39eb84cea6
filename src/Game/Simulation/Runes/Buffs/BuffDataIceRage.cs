/*
 * Pays mana per kill as a share of the default maximum, so a raised maximum doesn't enlarge it.
 */
namespace Simulation;

/// <summary>Kills give mana.</summary>
public class BuffDataIceRage : BuffData
{
    public float manaInc;

    public BuffDataIceRage(float manaInc)
    {
        this.manaInc = manaInc;
        id = BuffIds.IceRage;
    }

    public override void OnKilled(Buff buff, UnitHealthy killed) => buff.by.AddIceMana(manaInc * TotemDataBaseIce.MANA_MAX_DEFAULT);
}
