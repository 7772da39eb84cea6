namespace Simulation;

/// <summary>Asks for a hero's evolution; a hero that the roster lacks never meets it. No milestone has it: see <see cref="UnlockReqReachHeroLevel"/>.</summary>
public class UnlockReqHeroLevel(string heroId, int reqLevel) : UnlockReq
{
    public string heroId = heroId;
    public int reqLevel = reqLevel;

    public override bool IsSatisfied(Simulator sim, World world)
    {
        foreach (HeroDataBase hero in sim.allHeroes)
        {
            if (hero.id == heroId)
                return hero.evolveLevel >= reqLevel;
        }
        return false;
    }

    public override string GetReqString() => $"#Evolve hero to {reqLevel}";

    public override string GetReqStringLessDetail() => "DADADA";

    public override string GetReqStringEvenLessDetail() => "DADADA";

    public override int GetReqInt() => reqLevel;

    public override string GetReqSatisfiedString() => GetReqString();
}
