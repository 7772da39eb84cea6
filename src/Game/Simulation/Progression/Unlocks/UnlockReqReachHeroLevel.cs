namespace Simulation;

/// <summary>Levels count from 0 here and are shown one higher.</summary>
public class UnlockReqReachHeroLevel(int level) : UnlockReq
{
    public int level = level;

    public int GetLevel() => level;

    public override bool IsSatisfied(Simulator sim, World world)
    {
        foreach (Hero hero in world.heroes)
        {
            if (hero.level >= level)
                return true;
        }
        return false;
    }

    public override string GetReqString() => string.Format(LM.Get("UNLOCK_REQ_HERO_LEVEL"), level + 1);

    public override string GetReqStringLessDetail() => LM.Get("UNLOCK_REQ_LESS_HERO_LEVEL");

    public override string GetReqStringEvenLessDetail() => LM.Get("UNLOCK_REQ_LEAST_HERO_LEVEL");

    public override int GetReqInt() => level + 1;

    public override string GetReqSatisfiedString() => string.Format(LM.Get("UNLOCK_REQ_SATISFIED_HERO_LEVEL"), level + 1);
}
