namespace Engine.Storage;

/// <summary>
/// The program's settings: one readable file that people may edit, apart from the <see cref="Preferences"/>
/// that a reset of the game empties. Names are dotted, such as "window.width".
/// </summary>
public sealed class Settings
{
    private readonly Dictionary<string, string> values = [];

    public string Get(string name, string fallback) => values.GetValueOrDefault(name, fallback);

    public int Get(string name, int fallback) => throw new NotImplementedException();

    public bool Get(string name, bool fallback) => throw new NotImplementedException();

    public void Set(string name, string value) => values[name] = value;

    public void Set(string name, int value) => throw new NotImplementedException();

    public void Set(string name, bool value) => throw new NotImplementedException();

    public void Save()
    {
    }
}
