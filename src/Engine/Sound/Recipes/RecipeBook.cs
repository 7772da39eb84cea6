namespace Engine.Sound;

/// <summary>The table of sounds and all recipes of a folder.</summary>
internal sealed class RecipeBook
{
    private readonly List<(string Place, string Kind, string Name)> references = [];

    public Dictionary<string, Slot> Slots { get; } = [];

    public Dictionary<string, Recipe> Recipes { get; } = [];

    public Dictionary<string, float[]> Bodies { get; } = [];

    public static RecipeBook Read(string folder)
    {
        var book = new RecipeBook();
        foreach (string path in Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            RecipeFile.Read(path, book);
        foreach ((string place, string kind, string name) in book.references)
        {
            if (!(kind == "body" ? book.Bodies.ContainsKey(name) : book.Recipes.ContainsKey(name)))
                throw new FormatException($"{place}: there is no {kind} {name}");
        }

        return book;
    }

    /// <summary>Notes who names what, since it may stand further down or in another file.</summary>
    public void Refer(string place, string kind, string name) => references.Add((place, kind, name));
}
