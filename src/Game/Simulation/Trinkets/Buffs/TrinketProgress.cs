namespace Simulation;

/// <summary>The deeds that the requirement of a trinket counts.</summary>
public static class TrinketProgress
{
    public static void Count(Buff buff)
    {
        if (buff.by is Hero hero)
            hero.trinket?.req.IncreaseProgress(1);
    }
}
