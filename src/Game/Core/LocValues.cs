namespace Core;

/// <summary>One language's texts, in the order of <see cref="ParsedLoc.keys"/>.</summary>
public class LocValues
{
    public List<string> values = [];
}
