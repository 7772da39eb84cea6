/*
 * OnKilled walks the owner's ally list and passes each entry the same effect object, so nothing is
 * built per kill.
 */
namespace Simulation;

/// <summary>Every kill strengthens the owner's whole side.</summary>
public class BuffDataNicestKiller : BuffData
{
    public BuffDataDamage effect;

    public override void OnKilled(Buff buff, UnitHealthy killed)
    {
        IReadOnlyList<UnitHealthy> allies = buff.by.GetAllies();
        for (int i = 0; i < allies.Count; i++)
            allies[i].AddBuff(effect, 0, false);
    }
}
