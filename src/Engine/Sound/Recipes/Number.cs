using System.Globalization;

namespace Engine.Sound;

/// <summary>A number of a recipe: fixed, sliding, chosen by clip or by chance, or a multiple of the pitch or the time given.</summary>
internal sealed class Number
{
    private const float A4 = 440f;
    private static readonly int[] semitones = [9, 11, 0, 2, 4, 5, 7];

    private readonly Choice[][] points;

    private Number(Choice[][] points) => this.points = points;

    public bool Slides => points.Length > 1;

    public static Number Parse(string text) => new([.. text.Split('>').Select(point => point.Split('|').Select(Choice.Parse).ToArray())]);

    public static float ParseConstant(string text) => Parse(text).At(0f, default);

    /// <summary>Hz of a note's name such as C4 or Bb3, if it is one.</summary>
    public static bool TryGetPitch(string text, out float pitch)
    {
        pitch = 0f;
        if (text.Length < 2 || text[0] is < 'A' or > 'G' || !char.IsAsciiDigit(text[^1]))
            return false;
        int semitone = semitones[text[0] - 'A'] + (text[1] == '#' ? 1 : text[1] == 'b' ? -1 : 0);
        int octave = text[^1] - '0';
        pitch = A4 * MathF.Pow(2f, (octave - 4) + (semitone - 9) / 12f);
        return true;
    }

    /// <param name="progress">How far the layer is, from 0 to 1.</param>
    public float At(float progress, in Take take)
    {
        if (points.Length == 1)
            return Get(0, take);
        float place = Math.Clamp(progress, 0f, 1f) * (points.Length - 1);
        int i = Math.Min((int)place, points.Length - 2);
        float from = Get(i, take);
        float to = Get(i + 1, take);

        // Pitches and filters are heard by their ratio.
        return from > 0f && to > 0f ? from * MathF.Pow(to / from, place - i) : from + (to - from) * (place - i);
    }

    private float Get(int point, in Take take) => points[point][take.Variant % points[point].Length].Get(take);

    /// <summary>One value, any between two, or one out of several.</summary>
    private sealed record Choice(Product[] Values, bool IsRange)
    {
        public static Choice Parse(string text)
        {
            bool isRange = text.Contains("..", StringComparison.Ordinal);
            return new Choice([.. text.Split(isRange ? ".." : ",").Select(Product.Parse)], isRange);
        }

        public float Get(in Take take)
        {
            if (Values.Length == 1)
                return Values[0].Get(take);
            uint chance = take.Seed * 2654435761u ^ BitConverter.SingleToUInt32Bits(Values[0].Factor * 31f + Values[1].Factor);
            chance = (chance ^ chance >> 15) * 2246822519u;
            float share = (chance >> 8) / (float)(1 << 24);
            if (!IsRange)
                return Values[(int)(share * Values.Length)].Get(take);
            float from = Values[0].Get(take);
            return from + (Values[1].Get(take) - from) * share;
        }
    }

    private readonly record struct Product(float Factor, bool IsOfNote, bool IsOfHold)
    {
        public static Product Parse(string text)
        {
            var product = new Product(1f, false, false);
            foreach (string factor in text.Split('*'))
            {
                if (factor == "note")
                    product = product with { IsOfNote = true };
                else if (factor == "hold")
                    product = product with { IsOfHold = true };
                else if (TryGetPitch(factor, out float pitch))
                    product = product with { Factor = product.Factor * pitch };
                else if (float.TryParse(factor, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
                    product = product with { Factor = product.Factor * number };
                else
                    throw new FormatException(factor + " is no number");
            }

            return product;
        }

        public float Get(in Take take) => Factor * (IsOfNote ? take.Note : 1f) * (IsOfHold ? take.Hold : 1f);
    }
}
