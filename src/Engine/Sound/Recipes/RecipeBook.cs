namespace Engine.Sound;

/// <summary>All recipes of a folder.</summary>
internal sealed class RecipeBook
{
    public Dictionary<string, Recipe> Sounds { get; } = [];

    public Dictionary<string, Recipe> Instruments { get; } = [];

    public Dictionary<string, float[]> Bodies { get; } = [];

    public static RecipeBook Read(string folder)
    {
        var book = new RecipeBook();
        string[] files = [.. Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
        foreach (string path in files)
            RecipeFile.ReadBodies(path, book);
        foreach (string path in files)
            RecipeFile.Read(path, book);
        return book;
    }
}
