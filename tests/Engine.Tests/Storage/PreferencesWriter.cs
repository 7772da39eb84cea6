using Engine.Storage;

namespace Engine.Tests.Storage;

/// <summary>A process that changes a preferences store without end and says what is safe, until someone kills it.</summary>
internal static class PreferencesWriter
{
    public static int Run(string folder)
    {
        using var store = Preferences.Open(folder);
        string ballast = new string('x', 200_000);
        for (int i = store.GetInt("count") + 1; ; i++)
        {
            store.SetInt("count", i);
            store.SetString("text", i + ballast);
            if (i % 3 == 0 && store.Flush())
                Console.Out.WriteLine(i);
        }
    }
}
