namespace Simulation;

/// <summary>Who is struck by a thunderbolt drops more gold.</summary>
public class BuffDataZap : BuffData
{
    public double goldFactor;

    public BuffDataZap(double goldFactor)
    {
        this.goldFactor = goldFactor;
        id = BuffIds.Zap;
    }

    public override void OnPreThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary)
    {
        target.AddBuff(new BuffDataDropGold { id = BuffIds.DropGold1, dur = float.PositiveInfinity, dropGoldFactorAdd = goldFactor }, 0, false);
        // The bolt may kill, and then the gold counts already.
        target.UpdateStats(0f);
    }
}
