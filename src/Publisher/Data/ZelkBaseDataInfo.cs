/*
 * Wraps one record that is made at first use, handed out as the live object by GetData and
 * replaced whole by SetData.
 */
namespace com.Qyx.Wexa;

public interface IBaseDataInfo
{
    object GetData();
    void SetData(string contentData);
    void RegisterSaveData();
}

/// <summary>A record that is kept as text.</summary>
public class ZelkBaseDataInfo<T> : IBaseDataInfo where T : class, new()
{
    private string nameData = "";
    private T? dataInfo;

    public string NameData
    {
        // Without a set name, the record's ToString is taken once and kept.
        get => nameData.Length > 0 ? nameData : nameData = DataInfo.ToString() ?? "";
        set => nameData = value;
    }

    public T DataInfo
    {
        get => dataInfo ??= new T();
        set => dataInfo = value;
    }

    public object GetData() => DataInfo;

    /// <summary>
    /// The text "null" clears the field, so the next use of DataInfo makes a fresh record.
    /// </summary>
    public void SetData(string contentData) => dataInfo = contentData.Length == 0 ? new T() : JsonConvert.DeserializeObject<T>(contentData);

    public void RegisterSaveData() { }
}
