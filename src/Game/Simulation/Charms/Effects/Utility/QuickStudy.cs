/*
 * Hands out skill points one by one, on a trigger of 63 killed enemies.
 */
namespace Simulation;

/// <summary>Skill points for heroes picked by luck.</summary>
public sealed class CharmEffectQuickStudy() : CharmEffectData(
    CharmIds.QuickStudy, "CHARM_QUICK_STUDY", numPacksRequired: NEVER, CharmTrigger.KILL_ENEMIES, CharmNumber.Count(63, perStep: -3),
    CharmNumber.Count(3, perMilestone: 1))
{
    protected override CharmBuff CreateBuff() => new CharmBuffQuickStudy(numBooks: Count(0));
}

public sealed class CharmBuffQuickStudy(int numBooks) : CharmBuff
{
    protected override bool TryActivating()
    {
        // Draws are independent, so one hero may get several points. GetRandomHero is used and not
        // the draw among the living; a null result loses that point.
        for (int i = 0; i < numBooks; i++)
            world.GetRandomHero()?.IncrementNumUnspentSkillPoints(1);
        return true;
    }
}
