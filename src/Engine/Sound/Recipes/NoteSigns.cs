namespace Engine.Sound;

/// <summary>The signs of a line of music.</summary>
internal static class NoteSigns
{
    /// <summary>Writes out what stands in brackets as often as it is played.</summary>
    public static string[] Unfold(ReadOnlySpan<string> words)
    {
        var signs = new List<string>();
        var starts = new Stack<int>();
        foreach (string word in words)
        {
            if (word == "(")
            {
                starts.Push(signs.Count);
            }
            else if (word.StartsWith(')'))
            {
                int start = starts.Pop();
                List<string> part = signs[start..];
                for (int times = word.Length > 2 ? int.Parse(word[2..]) : 1; times > 1; times--)
                    signs.AddRange(part);
            }
            else if (word != "|")
            {
                signs.Add(word);
            }
        }

        return [.. signs];
    }
}
