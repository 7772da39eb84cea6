namespace com.Qyx.Wexa;

/// <summary>The library's switches for sound, music and vibration.</summary>
public class ZelkCoreDataInfo
{
    public bool IsSound = true;
    public bool IsMusic = true;
    public bool IsVibration = true;
}

/// <summary>What a product keeps through the library. A product that has something to keep derives its own.</summary>
public class BaseDataController : Behaviour
{
    public ZelkCoreDataInfo _coreDataInfo = new();

    public ZelkCheatComponent CheatComponent { get; set; } = new();

    public virtual void Init() { }
    public virtual string GetData() => "";
    public virtual void RegisterSaveData() { }
    public virtual void LoadData(string data) { }
}
