namespace Simulation;

/// <summary>Some waves attack slower at first.</summary>
public class BuffDataConfusingPresence : BuffDataMeetWave
{
    public float chance;
    public BuffDataAttackSpeed effect;

    protected override bool DoesMeet() => GameMath.Roll(chance);

    protected override void Meet(Buff buff) => BuffTools.AddToOpponents(buff.by, effect);
}
