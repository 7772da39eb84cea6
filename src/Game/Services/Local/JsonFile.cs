using System.Text;
using Engine.Host;
using Engine.Storage;
using Newtonsoft.Json;

namespace Services;

/// <summary>One object in a file. A damaged file is set aside, and a new object takes its place.</summary>
internal sealed class JsonFile<T>(string path) where T : new()
{
    private string text = "";

    /// <summary>A missing file is a new object, a missing folder an error.</summary>
    public T Read()
    {
        try
        {
            text = SharedFile.ReadAllText(path);
        }
        catch (FileNotFoundException)
        {
            text = "";
        }

        try
        {
            return JsonConvert.DeserializeObject<T>(text) ?? new T();
        }
        catch (JsonException e)
        {
            string aside = path + ".damaged";
            Log.Warning(path + " is damaged and kept as " + aside + ": " + e.Message);
            File.Move(path, aside, overwrite: true);
            return new T();
        }
    }

    /// <summary>Leaves the file alone when it holds the same as it was read.</summary>
    public void Write(T value)
    {
        string now = JsonConvert.SerializeObject(value, Formatting.Indented);
        if (now == text)
            return;
        SafeFile.WriteShared(path, Encoding.UTF8.GetBytes(now));
        text = now;
    }
}
