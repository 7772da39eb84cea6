namespace SaveLoad;

public static partial class PlayfabManager
{
    public static void AskPlayerData(Action<bool, SaveData?, RewardData?> callback) => throw new NotImplementedException();

    public static void Save(string json, Action? onSuccess) => throw new NotImplementedException();

    public static void SaveAsOld(string json) => throw new NotImplementedException();

    public static void EraseReward(Action<bool> callback) => throw new NotImplementedException();
}
