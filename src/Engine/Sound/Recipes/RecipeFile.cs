using System.Text.RegularExpressions;

namespace Engine.Sound;

/// <summary>
/// Reads sounds written as text, many in a file:
/// <code>
/// body pan 1 2.76 5.40 8.93                    the partials of a material, as multiples of the base
/// let riff C4 E4 G4 . A4 - G4 .                {riff} stands for the text from here on
/// instrument flute                             played by notes; "note" is the pitch of the note
///     tone sine pitch note attack 0.03 vibrato 0.2 length 0.4
/// sound goldTaps x5 peak -14 climb             a list of 5 clips; without x5 one clip
///     hit coin pitch C7|D7|E7 decay 0.12       a|b|c one after the other, clip by clip
///     noise above 2000..4000 length 0.02       a..b at random, the same in every run
///     tone sine pitch 400>200>300 length 0.1   a>b>c a slide over the layer's length
/// for who tone                                 once for every row
///     Ida 300
///     Thour 120
/// do
/// sound vo{who}Spawn
///     say hei-jo pitch {tone}>{tone}*1.5       numbers may be multiplied
/// done
/// </code>
/// A sound's words: peak or loudness (dB), length (s), loop (no seam), beats and tempo (a loop's length in music),
/// room (0 to 1), climb (repeated plays go up the scale), steady (no chance in pitch and loudness).
/// Words that every layer knows: at, length, attack, decay, release (s), gain (dB), above, below (Hz, filters),
/// wander (0 to 1, slow changes of loudness), pan (-1 to 1). The others stand in <see cref="LayerKind"/>.
/// </summary>
internal sealed partial class RecipeFile
{
    private readonly string name;
    private readonly Dictionary<string, Recipe> sounds;
    private readonly Dictionary<string, Recipe> instruments;
    private readonly Dictionary<string, float[]> bodies;
    private readonly Dictionary<string, string> texts = [];
    private Recipe? open;

    private RecipeFile(string name, RecipeBook book)
    {
        this.name = name;
        sounds = book.Sounds;
        instruments = book.Instruments;
        bodies = book.Bodies;
    }

    public static void Read(string path, RecipeBook book) =>
        new RecipeFile(Path.GetFileName(path), book).ReadLines(File.ReadAllLines(path), 0, -1);

    /// <summary>The materials come first, whatever file they stand in.</summary>
    public static void ReadBodies(string path, RecipeBook book)
    {
        foreach (string line in File.ReadLines(path))
        {
            if (line.StartsWith("body ", StringComparison.Ordinal))
                new RecipeFile(Path.GetFileName(path), book).ReadLines([line], 0, -1);
        }
    }

    private int ReadLines(string[] lines, int from, int to)
    {
        int i = from;
        for (; i != to && i < lines.Length; i++)
        {
            string line = Fill(lines[i]);
            string[] words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            try
            {
                if (words[0] == "for")
                    i = Repeat(lines, i, words[1..]);
                else
                    ReadLine(line, words);
            }
            catch (Exception e) when (e is FormatException or KeyNotFoundException or IndexOutOfRangeException)
            {
                throw new FormatException($"{name}, line {i + 1}: {e.Message}");
            }
        }

        return i;
    }

    private void ReadLine(string line, string[] words)
    {
        if (char.IsWhiteSpace(line[0]))
        {
            (open ?? throw new FormatException("a layer without a sound")).Layers.Add(LayerLine.Read(words, bodies, instruments));
            return;
        }

        switch (words[0])
        {
            case "let":
                texts[words[1]] = string.Join(' ', words[2..]);
                break;
            case "body":
                bodies[words[1]] = [.. words[2..].Select(Number.ParseConstant)];
                break;
            case "instrument":
                instruments[words[1]] = open = new Recipe(words[1], []);
                break;
            case "sound":
                if (!sounds.TryAdd(words[1], open = new Recipe(words[1], words[2..])))
                    throw new FormatException(words[1] + " is there already");
                break;
            default:
                throw new FormatException("unknown word " + words[0]);
        }
    }

    /// <summary>Reads the rows, then the lines between do and done once for each. Returns the line of done.</summary>
    private int Repeat(string[] lines, int from, string[] names)
    {
        int start = from + 1;
        while (lines[start].Trim() != "do")
            start++;
        int end = start + 1;
        for (int depth = 1; ; end++)
        {
            string word = lines[end].Trim();
            depth += word == "do" ? 1 : word == "done" ? -1 : 0;
            if (depth == 0)
                break;
        }

        for (int row = from + 1; row < start; row++)
        {
            string[] values = Fill(lines[row]).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (values.Length == 0)
                continue;
            for (int i = 0; i < names.Length; i++)
                texts[names[i]] = values[i];
            ReadLines(lines, start + 1, end);
        }

        return end;
    }

    /// <summary>Without its comment, and with the texts that it refers to.</summary>
    private string Fill(string line)
    {
        line = Comment().Replace(line, "");
        while (Reference().Match(line) is { Success: true } match)
            line = line.Replace(match.Value, texts[match.Groups[1].Value]);
        return line;
    }

    [GeneratedRegex(@"(^|\s)#.*")]
    private static partial Regex Comment();

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Reference();
}
