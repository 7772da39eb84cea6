namespace Simulation;

public partial class Simulator
{
    public static Unlock AddUnlock(uint id, World world, ChallengeRift challenge, UnlockReward reward, bool add) => throw new NotImplementedException();
    public int GetNumCollectableUnlocks(World world) => throw new NotImplementedException();
    public int GetGameModeNumCollectedUnlocks(GameMode mode) => throw new NotImplementedException();
    public int GetGameModeNumCollectedUnlocks(World world) => throw new NotImplementedException();
    public int GetGameModeTotNumUnlocks(GameMode mode) => throw new NotImplementedException();
    public int GetGameModeTotNumUnlocks(World world) => throw new NotImplementedException();
    public HashSet<uint> GetCollectedUnlockIds() => throw new NotImplementedException();
}
