namespace Simulation;

/// <summary>Some waves attack slower at first.</summary>
public class BuffDataConfusingPresence : BuffData
{
    public float chance;
    public BuffDataAttackSpeed effect;

    public override void OnNewWave(Buff buff)
    {
        if (GameMath.Roll(chance))
            BuffTools.AddToOpponents(buff.by, effect);
    }
}
