namespace SaveLoad;

public static partial class SaveLoadManager
{
    /// <summary>A new record of the model's state; reads the model and changes nothing.</summary>
    public static SaveData? GenerateSaveData(Simulator? sim, bool hasEverHadPlayfabTime, DateTime lastOfflineEarnedTime) => throw new NotImplementedException();
}
