namespace Simulation;

public class UnlockReqTimeChallenge(ChallengeTime challenge) : UnlockReq
{
    public ChallengeTime challenge = challenge;

    public override bool IsSatisfied(Simulator sim, World world) => challenge.state == Challenge.State.WON;

    public override string GetReqString() => challenge is ChallengeTimeWave wave
        ? string.Format(GetText(wave, "UNLOCK_REQ_TIME_CHALLENGE", "UNLOCK_REQ_TIME_CHALLENGE_1"), wave.targetTotWaveNo, GameMath.GetTimeLessDetailedString(challenge.dur, true))
        : GetReqStringLessDetail();

    public override string GetReqStringLessDetail() => LM.Get("UNLOCK_REQ_LESS_TIME_CHALLENGE");

    public override string GetReqStringEvenLessDetail() => LM.Get("UNLOCK_REQ_LEAST_TIME_CHALLENGE");

    public override int GetReqInt() => -1;

    public override string GetReqSatisfiedString() => challenge is ChallengeTimeWave wave
        ? string.Format(GetText(wave, "UNLOCK_REQ_SATISFIED_TIME_CHALLENGE", "UNLOCK_REQ_SATISFIED_TIME_CHALLENGE_1"), wave.targetTotWaveNo, GameMath.GetTimeLessDetailedString(challenge.dur, false))
        : GetReqStringEvenLessDetail();

    private static string GetText(ChallengeTimeWave wave, string many, string one) => LM.Get(wave.targetTotWaveNo > 1 ? many : one);
}
