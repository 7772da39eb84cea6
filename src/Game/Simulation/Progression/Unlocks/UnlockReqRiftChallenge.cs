namespace Simulation;

public class UnlockReqRiftChallenge(ChallengeRift challenge) : UnlockReq
{
    public ChallengeRift challenge = challenge;

    public override bool IsSatisfied(Simulator sim, World world) => challenge.state == Challenge.State.WON;

    public override string GetReqString() => challenge is null
        ? GetReqStringLessDetail()
        : string.Format(LM.Get("UNLOCK_REQ_TIME_CHALLENGE"), challenge.targetTotWaveNo, GameMath.GetTimeLessDetailedString(challenge.dur, true));

    public override string GetReqStringLessDetail() => LM.Get("UNLOCK_REQ_LESS_TIME_CHALLENGE");

    public override string GetReqStringEvenLessDetail() => LM.Get("UNLOCK_REQ_LEAST_TIME_CHALLENGE");

    public override int GetReqInt() => -1;

    public override string GetReqSatisfiedString() => challenge is null
        ? GetReqStringEvenLessDetail()
        : string.Format(LM.Get("UNLOCK_REQ_SATISFIED_TIME_CHALLENGE"), challenge.targetTotWaveNo, GameMath.GetTimeLessDetailedString(challenge.dur, false));
}
