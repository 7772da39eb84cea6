namespace SaveLoad;

public static partial class SaveLoadManager
{
    public static TrinketSerializable ConvertTrinket(Trinket trinket) => throw new NotImplementedException();

    public static Trinket ConvertTrinket(TrinketSerializable record) => throw new NotImplementedException();
}
