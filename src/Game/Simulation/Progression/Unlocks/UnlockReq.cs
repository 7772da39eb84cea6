namespace Simulation;

/// <summary>What a milestone asks for. The texts grow shorter with the room that a screen has for them.</summary>
public abstract class UnlockReq
{
    public abstract bool IsSatisfied(Simulator sim, World world);

    public abstract string GetReqString();

    public abstract string GetReqStringLessDetail();

    public abstract string GetReqStringEvenLessDetail();

    /// <summary>The number beside the short text, -1 for none.</summary>
    public abstract int GetReqInt();

    public abstract string GetReqSatisfiedString();
}
