namespace Simulation;

/// <summary>Every dodge lengthens SwiftMoves, which forgets the count when it runs out.</summary>
public class BuffDataElegance : BuffData
{
    public float durAdd;
    public float durTotMax;

    public override void OnDodged(Buff buff, Unit attacker, Damage damage)
    {
        if (durAdd * buff.genericCounter >= durTotMax)
            return;
        buff.IncreaseGenericCounter();
        buff.by.IncrementDurationOfBuff(typeof(BuffDataSwiftMoves), durAdd);
    }
}
