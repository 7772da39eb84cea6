namespace Core;

/// <summary>All texts of the game: one column a language, one row a key.</summary>
public class ParsedLoc
{
    public List<string> languages = [];
    public List<string> keys = [];
    public List<LocValues> locValues = [];

    public void Clear()
    {
        languages.Clear();
        keys.Clear();
        locValues.Clear();
    }
}

/// <summary>One language's texts, in the order of <see cref="ParsedLoc.keys"/>.</summary>
public class LocValues
{
    public List<string> values = [];
}
