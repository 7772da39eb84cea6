namespace Simulation;

public abstract class SkinUnlockReq
{
    public abstract bool IsSatisfied(Simulator sim, SkinData skinData);

    /// <summary>The requirement as a text: to reveal the skin, or to unlock it.</summary>
    public abstract string GetReqString(bool reveal);
}
