namespace Simulation;

/// <summary>What several kinds of buffs do alike.</summary>
public static class BuffTools
{
    /// <summary>Any ally of the owner but itself, dead or alive; none when it stands alone.</summary>
    public static UnitHealthy? GetRandomOtherAlly(Unit owner)
    {
        IReadOnlyList<UnitHealthy> allies = owner.GetAllies();
        int ownIndex = -1;
        for (int i = 0; i < allies.Count; i++)
        {
            if (allies[i] == owner)
                ownIndex = i;
        }

        int numOthers = ownIndex < 0 ? allies.Count : allies.Count - 1;
        if (numOthers == 0)
            return null;
        int index = GameMath.GetRandomInt(0, numOthers, GameMath.RandType.NoSeed);
        return allies[ownIndex >= 0 && index >= ownIndex ? index + 1 : index];
    }
}
