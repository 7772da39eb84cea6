namespace Simulation;

/// <summary>No milestone has it.</summary>
public class UnlockReqHeroes(int numHeroes) : UnlockReq
{
    public int numHeroes = numHeroes;

    public override bool IsSatisfied(Simulator sim, World world) => sim.unlockedHeroIds.Count >= numHeroes;

    public override string GetReqString() => string.Format(LM.Get("UNLOCK_REQ_HEROES"), numHeroes);

    public override string GetReqStringLessDetail() => LM.Get("UNLOCK_REQ_LESS_HEROES");

    public override string GetReqStringEvenLessDetail() => LM.Get("UNLOCK_REQ_LEAST_HEROES");

    public override int GetReqInt() => numHeroes;

    public override string GetReqSatisfiedString() => string.Format(LM.Get("UNLOCK_REQ_SATISFIED_HEROES"), numHeroes);
}
