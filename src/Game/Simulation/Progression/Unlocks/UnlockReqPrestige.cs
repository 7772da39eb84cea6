namespace Simulation;

/// <summary>No milestone has it.</summary>
public class UnlockReqPrestige(int numPrestiges) : UnlockReq
{
    public int numPrestiges = numPrestiges;

    public override bool IsSatisfied(Simulator sim, World world) => sim.numPrestiges >= numPrestiges;

    public override string GetReqString() => string.Format(LM.Get("UNLOCK_REQ_PRESTIGE"), numPrestiges);

    public override string GetReqStringLessDetail() => LM.Get("UNLOCK_REQ_LESS_PRESTIGE");

    public override string GetReqStringEvenLessDetail() => GetReqStringLessDetail();

    public override int GetReqInt() => numPrestiges;

    public override string GetReqSatisfiedString() => GetReqString();
}
