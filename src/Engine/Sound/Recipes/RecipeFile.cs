using System.Text.RegularExpressions;

namespace Engine.Sound;

/// <summary>
/// Reads sounds written as text. The table says what each sound of the game is made of, the recipes say how that is done:
/// <code>
/// #     slot      clips  recipe  size      s    dB
/// sound goldTaps  5      coin    C7|D7|E7  0.2  -14  climb
///
/// body pan 1 2.76 5.40 8.93                    the partials of a material, as multiples of the base
/// let riff C4 E4 G4 . A4 - G4 .                {riff} stands for the text from here on
/// recipe coin                                  "note" is the size of the sound, "hold" its seconds
///     hit metal pitch note decay 0.12          a|b|c one after the other, clip by clip
///     noise above 2000..4000 length hold*0.2   a..b anything between, a,b,c one of them, the same in every run
///     tone sine pitch 400>200>300 length 0.1   a>b>c a slide over the layer's length
/// for who tone                                 once for every row
///     Ida E4
///     Thour G2
/// do
/// recipe {who}-cheers
///     say hei-jo pitch {tone}*2                numbers may be multiplied
/// done
/// </code>
/// Table: "-" clips for a slot without a list. dB is the highest peak, and dense sounds are turned down further; for loops it is
/// the loudness of the whole (LUFS). More words: loop (no seam), climb (repeated plays go up the scale), steady (no chance in
/// pitch and loudness), early (made while the game starts).
/// Words of a recipe: room (0 to 1) and echo (s), beats (in its seconds, for music).
/// Words that every layer knows: at, length, attack, decay, release (s), gain (dB), above, below (Hz, filters), band (Hz) and
/// sharp, drive (0 to 1, distortion), wander (0 to 1, changes of loudness by chance) every gust (s), flutter (Hz, even ones),
/// pan (-1 to 1), times and every (s) to repeat it, scatter to repeat it at random. The others stand in <see cref="LayerKind"/>.
/// </summary>
internal sealed partial class RecipeFile
{
    private readonly string name;
    private readonly RecipeBook book;
    private readonly Dictionary<string, string> texts = [];
    private Recipe? open;

    private RecipeFile(string name, RecipeBook book)
    {
        this.name = name;
        this.book = book;
    }

    public static void Read(string path, RecipeBook book) =>
        new RecipeFile(Path.GetFileName(path), book).ReadLines(File.ReadAllLines(path), 0, -1);

    private void ReadLines(string[] lines, int from, int to)
    {
        for (int i = from; i != to && i < lines.Length; i++)
        {
            string place = $"{name}, line {i + 1}";
            try
            {
                string line = Fill(lines[i]);
                string[] words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
                if (words.Length == 0)
                    continue;
                if (words[0] == "for")
                    i = Repeat(lines, i, words[1..]);
                else
                    ReadLine(place, line, words);
            }
            catch (Exception e) when (e is KeyNotFoundException or IndexOutOfRangeException || (e is FormatException && !e.Message.Contains(", line ", StringComparison.Ordinal)))
            {
                throw new FormatException($"{place}: {e.Message}");
            }
        }
    }

    private void ReadLine(string place, string line, string[] words)
    {
        if (char.IsWhiteSpace(line[0]))
        {
            var layer = LayerLine.Read(words);
            (open ?? throw new FormatException("a layer without a recipe")).Layers.Add(layer);
            if (layer.Kind is LayerKind.Use or LayerKind.Notes)
                book.Refer(place, "recipe", layer.Subject);
            if (layer.Kind == LayerKind.Hit)
                book.Refer(place, "body", layer.Subject);
            return;
        }

        switch (words[0])
        {
            case "let":
                texts[words[1]] = string.Join(' ', words[2..]);
                break;
            case "body":
                book.Bodies[words[1]] = [.. words[2..].Select(Number.ParseConstant)];
                break;
            case "recipe":
                Add(book.Recipes, words[1], open = new Recipe(words[2..]));
                break;
            case "sound":
                var slot = new Slot(words[1..]);
                Add(book.Slots, slot.Name, slot);
                foreach (string recipe in slot.Recipes)
                    book.Refer(place, "recipe", recipe);
                break;
            default:
                throw new FormatException("unknown word " + words[0]);
        }
    }

    private static void Add<T>(Dictionary<string, T> all, string key, T value)
    {
        if (!all.TryAdd(key, value))
            throw new FormatException(key + " is there already");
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
        if (line.Contains('#'))
            line = Comment().Replace(line, "");
        while (line.Contains('{') && Reference().Match(line) is { Success: true } match)
            line = line.Replace(match.Value, texts[match.Groups[1].Value]);
        return line;
    }

    [GeneratedRegex(@"(^|\s)#.*")]
    private static partial Regex Comment();

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Reference();
}
