namespace Engine.Drawing;

/// <summary>The letters behind a very large number, such as OOO or Q5. They stand smaller, or 212OOO would be read as 212000. A single one, as in 2K, stays as it is.</summary>
internal static class NumberUnit
{
    /// <summary>Their size as a share of the digits'.</summary>
    public const float SIZE = 0.72f;

    /// <summary>How many signs the unit has that begins here; 0 where none does.</summary>
    public static int GetLength(string text, int at)
    {
        if (at == 0 || !char.IsUpper(text[at]) || !char.IsAsciiDigit(text[at - 1]))
            return 0;
        int start = at - 1;
        while (start > 0 && (char.IsAsciiDigit(text[start - 1]) || text[start - 1] is '.' or ','))
            start--;
        if (start > 0 && char.IsLetter(text[start - 1]))
            return 0;
        int end = at + 1;
        // The letter is repeated, or carries a number of its own.
        if (end < text.Length && text[end] == text[at])
        {
            while (end < text.Length && text[end] == text[at])
                end++;
        }
        else
        {
            while (end < text.Length && char.IsAsciiDigit(text[end]))
                end++;
        }
        return end > at + 1 && (end == text.Length || !char.IsLetterOrDigit(text[end])) ? end - at : 0;
    }
}
