namespace Simulation;

public class UnlockReqReachStage(int stageNo) : UnlockReq
{
    public int stageNo = stageNo;

    public int GetStageNo() => stageNo;

    public override bool IsSatisfied(Simulator sim, World world) => world.maxStageReached >= stageNo;

    public override string GetReqString() => string.Format(LM.Get("UNLOCK_REQ_STAGE"), stageNo);

    public override string GetReqStringLessDetail() => LM.Get("UNLOCK_REQ_LESS_STAGE");

    public override string GetReqStringEvenLessDetail() => LM.Get("UNLOCK_REQ_LEAST_STAGE");

    public override int GetReqInt() => stageNo;

    public override string GetReqSatisfiedString() => string.Format(LM.Get("UNLOCK_REQ_SATISFIED_STAGE"), stageNo);
}
