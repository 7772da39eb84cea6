namespace Simulation;

/// <summary>A thunderbolt may strike all enemies.</summary>
public class BuffDataDischarge : BuffData
{
    public float chance;

    public BuffDataDischarge(float chance)
    {
        this.chance = chance;
        id = BuffIds.Discharge;
    }

    public override void OnAfterThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary)
    {
        if (isSecondary || !GameMath.Roll(chance))
            return;
        IReadOnlyList<UnitHealthy> opponents = buff.by.GetOpponents();
        for (int i = 0; i < opponents.Count; i++)
        {
            UnitHealthy opponent = opponents[i];
            if (opponent == target || !opponent.IsAttackable())
                continue;
            Damage bolt = damage.GetCopy();
            buff.world.DamageMain(buff.by, opponent, bolt);
            buff.world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_THUNDERBOLT, 0.5f) { pos = opponent.pos });
            // What other runes do to a thunderbolt's target, each further bolt does again to the first one.
            buff.by.OnPreThunderbolt(target, bolt, true);
            buff.by.OnAfterThunderbolt(target, bolt, true);
        }
    }
}
