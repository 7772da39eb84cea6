/*
 * Adds reverberation to a finished sound, in place. A sample first passes two short scatter lines
 * in a row, which smear it in time, then enters eight delay lines that feed back into each other.
 * What leaves them is softened, weakened and added to the channels, lines of even index to the
 * left and odd ones to the right.
 */
namespace Engine.Sound;

/// <summary>The echo of a room: eight walls that throw everything at each other.</summary>
internal static class Room
{
    private const float DULLNESS = 0.35f;
    private static readonly int[] walls = [743, 877, 1009, 1129, 1259, 1381, 1511, 1627];
    private static readonly int[] corners = [211, 347];

    /// <param name="seconds">How long it rings.</param>
    /// <param name="isLoop">The end then echoes into the start.</param>
    public static void Add(float[] left, float[] right, float share, float seconds, bool isLoop)
    {
        float[][] delays = [.. walls.Select(wall => new float[wall])];
        float[][] scatter = [.. corners.Select(corner => new float[corner])];
        Span<int> places = stackalloc int[walls.Length];
        Span<int> spots = stackalloc int[corners.Length];
        Span<float> keep = stackalloc float[walls.Length];
        Span<float> dull = stackalloc float[walls.Length];
        Span<float> back = stackalloc float[walls.Length];
        // A trip through a longer line must cost more loudness, so that all lines have fallen to a
        // thousandth after the given seconds. For 1 second and 743 samples that is 0.001^(743 /
        // 32000), about 0.85.
        for (int w = 0; w < walls.Length; w++)
            keep[w] = MathF.Pow(0.001f, walls[w] / (seconds * Samples.RATE));

        bool isStereo = right != left;
        // A loop first runs over its own last samples, at negative i, just to fill the lines;
        // nothing is written before i reaches 0.
        int start = isLoop ? -Math.Min(left.Length, (int)(seconds * Samples.RATE)) : 0;
        for (int i = start; i < left.Length; i++)
        {
            int at = i < 0 ? i + left.Length : i;
            float x = isStereo ? (left[at] + right[at]) * 0.5f : left[at];
            for (int c = 0; c < corners.Length; c++)
            {
                float[] line = scatter[c];
                float old = line[spots[c]];
                float fresh = x + old * 0.6f;
                line[spots[c]] = fresh;
                x = old - fresh * 0.6f;
                spots[c] = spots[c] + 1 == line.Length ? 0 : spots[c] + 1;
            }

            float sum = 0f;
            for (int w = 0; w < walls.Length; w++)
            {
                float value = delays[w][places[w]];
                dull[w] = value + (dull[w] - value) * DULLNESS;
                back[w] = dull[w] * keep[w];
                sum += back[w];
            }

            // Taking a quarter of the sum from each line trades sound between them without adding
            // energy, so the fading is left to keep and DULLNESS.
            sum *= 2f / walls.Length;
            float first = 0f, second = 0f;
            for (int w = 0; w < walls.Length; w++)
            {
                delays[w][places[w]] = x + back[w] - sum;
                places[w] = places[w] + 1 == walls[w] ? 0 : places[w] + 1;
                float heard = (w & 2) == 0 ? back[w] : -back[w];
                if ((w & 1) == 0)
                    first += heard;
                else
                    second += heard;
            }

            if (i < 0)
                continue;
            left[i] += first * share * 0.6f;
            if (isStereo)
                right[i] += second * share * 0.6f;
        }
    }
}
