using System.Globalization;

namespace Engine.Sound;

/// <summary>A number of a recipe: fixed, sliding, chosen by clip or by chance, or the note's pitch.</summary>
internal sealed class Number
{
    private const float A4 = 440f;
    private static readonly int[] semitones = [9, 11, 0, 2, 4, 5, 7];

    private readonly Point[] points;

    private Number(Point[] points) => this.points = points;

    public bool Slides => points.Length > 1;

    public static Number Parse(string text) => new([.. text.Split('>').Select(Point.Parse)]);

    public static float ParseConstant(string text) => Point.ParseValue(text).Value;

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
            return points[0].Get(take);
        float place = Math.Clamp(progress, 0f, 1f) * (points.Length - 1);
        int i = Math.Min((int)place, points.Length - 2);
        float from = points[i].Get(take);
        float to = points[i + 1].Get(take);

        // Pitches and filters are heard by their ratio.
        return from > 0f && to > 0f ? from * MathF.Pow(to / from, place - i) : from + (to - from) * (place - i);
    }

    private sealed record Point(Point.Factors[] Choices, Point.Factors? Upper)
    {
        public static Point Parse(string text)
        {
            int range = text.IndexOf("..", StringComparison.Ordinal);
            return range < 0
                ? new Point([.. text.Split('|').Select(ParseValue)], null)
                : new Point([ParseValue(text[..range])], ParseValue(text[(range + 2)..]));
        }

        public float Get(in Take take)
        {
            Factors choice = Choices[take.Variant % Choices.Length];
            float value = choice.Get(take);
            if (Upper is not { } upper)
                return value;
            uint chance = take.Seed * 2654435761u ^ (uint)HashCode(choice.Value, upper.Value);
            chance = (chance ^ chance >> 15) * 2246822519u;
            return value + (upper.Get(take) - value) * ((chance >> 8) / (float)(1 << 24));
        }

        public static Factors ParseValue(string text)
        {
            var product = new Factors(1f, false);
            foreach (string factor in text.Split('*'))
            {
                if (factor == "note")
                    product = product with { IsNote = true };
                else if (TryGetPitch(factor, out float pitch))
                    product = product with { Value = product.Value * pitch };
                else if (float.TryParse(factor, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
                    product = product with { Value = product.Value * number };
                else
                    throw new FormatException(factor + " is no number");
            }

            return product;
        }

        private static int HashCode(float a, float b) => BitConverter.SingleToInt32Bits(a) * 31 + BitConverter.SingleToInt32Bits(b);

        public readonly record struct Factors(float Value, bool IsNote)
        {
            public float Get(in Take take) => IsNote ? Value * take.Note : Value;
        }
    }
}
