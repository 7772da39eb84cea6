namespace Simulation;

public class UnlockReqPrestigeAfterStage(int stageNo) : UnlockReq
{
    public int stageNo = stageNo;

    public override bool IsSatisfied(Simulator sim, World world) => (sim.lastPrestigeRunstats?.stage ?? 0) >= stageNo;

    public override string GetReqString() => string.Format(LM.Get("UNLOCK_REQ_PRESTIGE_STAGE"), stageNo);

    public override string GetReqStringLessDetail() => LM.Get("UNLOCK_REQ_LESS_PRESTIGE");

    public override string GetReqStringEvenLessDetail() => GetReqStringLessDetail();

    public override int GetReqInt() => stageNo;

    public override string GetReqSatisfiedString() => GetReqString();
}
