namespace Simulation;

public partial class Simulator
{
    public int GetNumCollectableUnlocks(World world)
    {
        int count = 0;
        for (int i = 0; i < world.unlocks.Count; i++)
        {
            if (CanCollectUnlockReward(world.unlocks[i]))
                count++;
        }

        return count;
    }

    public int GetGameModeNumCollectedUnlocks(GameMode mode) => GetGameModeNumCollectedUnlocks(GetWorld(mode));
    public int GetGameModeNumCollectedUnlocks(World world) => world.GetNumCollectedUnlocks();
    public int GetGameModeTotNumUnlocks(GameMode mode) => GetGameModeTotNumUnlocks(GetWorld(mode));
    public int GetGameModeTotNumUnlocks(World world) => world.unlocks.Count;

    public HashSet<uint> GetCollectedUnlockIds()
    {
        var ids = new HashSet<uint>();
        foreach (World world in allWorlds)
        {
            foreach (Unlock unlock in world.unlocks)
            {
                if (unlock.isCollected)
                    ids.Add(unlock.id);
            }
        }

        return ids;
    }
}
