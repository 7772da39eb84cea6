namespace Simulation;

/// <summary>Lightning jumps on to another enemy.</summary>
public class BuffDataBounce : BuffData
{
    public double secondaryDamage;

    public BuffDataBounce(double secondaryDamage)
    {
        this.secondaryDamage = secondaryDamage;
        id = BuffIds.Bounce;
    }

    public override void OnAfterLightning(Buff buff, UnitHealthy target, Damage damage)
    {
        UnitHealthy? other = GetRandomOtherOpponent(buff.by, target);
        if (other == null)
            return;
        Damage bounced = damage.GetCopy();
        bounced.amount *= secondaryDamage;
        buff.world.DamageMain(buff.by, other, bounced);
        Vector3 start = target.GetMiddle();
        buff.world.visualLinedEffects.Add(new VisualLinedEffect(VisualLinedEffect.Type.TOTEM_LIGHTNING, start, other.pos, 0.3f));
    }

    private static UnitHealthy? GetRandomOtherOpponent(Unit by, UnitHealthy struck)
    {
        IReadOnlyList<UnitHealthy> opponents = by.GetOpponents();
        int count = 0;
        for (int i = 0; i < opponents.Count; i++)
        {
            if (opponents[i] != struck && opponents[i].IsAttackable())
                count++;
        }
        if (count == 0)
            return null;
        int index = GameMath.GetRandomInt(0, count, GameMath.RandType.NoSeed);
        for (int i = 0; i < opponents.Count; i++)
        {
            if (opponents[i] != struck && opponents[i].IsAttackable() && index-- == 0)
                return opponents[i];
        }
        return null;
    }
}
