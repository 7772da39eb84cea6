/*
 * Shields the living heroes at once, on a trigger of 6 cast abilities. There is no burst, so the
 * whole work is done in TryActivating.
 */
namespace Simulation;

/// <summary>A shield for every hero.</summary>
public sealed class CharmEffectSpellShield() : CharmEffectData(
    CharmIds.SpellShield, "CHARM_NINJA_SHIELD", numPacksRequired: 0, CharmTrigger.ABILITIES_CAST, CharmNumber.Count(6, perMilestone: -1),
    CharmNumber.Percent(0.18f, perStep: 0.02f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffSpellShield(healthAdd: Single(0));
}

public sealed class CharmBuffSpellShield(float healthAdd) : CharmBuff
{
    protected override bool TryActivating()
    {
        for (int i = 0; i < world.heroes.Count; i++)
        {
            // The dead are passed over; with nobody alive the activation still reports true.
            if (world.heroes[i].IsAlive())
                Shield(world.heroes[i], healthAdd);
        }

        return true;
    }
}
