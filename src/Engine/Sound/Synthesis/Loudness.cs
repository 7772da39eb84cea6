/*
 * Measures loudness from the weighted power of blocks of a twentieth of a second, which GetPowers
 * works out for one channel. Measure averages them over windows of 0.4 s and leaves out the quiet
 * windows; MeasureMoment takes the loudest pair of neighbours. The arrays passed in stay
 * unchanged, and nothing is kept between calls.
 */
namespace Engine.Sound;

/// <summary>How loud sound is to the ear, in LUFS, after the broadcasters' rule.</summary>
internal static class Loudness
{
    private const float SILENCE = -70f;
    private const float QUIET = -10f;
    private const int BLOCK = Samples.RATE / 20;
    private const int BLOCKS = 8;

    public static float Measure(float[] left, float[] right)
    {
        var powers = new List<double>();
        double[] parts = GetPowers(left);
        if (right != left)
        {
            double[] other = GetPowers(right);
            for (int i = 0; i < parts.Length; i++)
                parts[i] += other[i];
        }
        else
        {
            // One channel comes out of both loudspeakers.
            for (int i = 0; i < parts.Length; i++)
                parts[i] *= 2;
        }

        // Each window starts one block after the last. A sound of fewer than eight blocks fills
        // none and comes out as SILENCE.
        for (int i = 0; i + BLOCKS <= parts.Length; i++)
            powers.Add(parts[i..(i + BLOCKS)].Average());
        powers.RemoveAll(p => ToDecibels(p) < SILENCE);
        if (powers.Count == 0)
            return SILENCE;
        // The loudest window is never below the average, so at least one passes the gate.
        float gate = ToDecibels(powers.Average()) + QUIET;
        return ToDecibels(powers.Where(p => ToDecibels(p) >= gate).Average());
    }

    /// <summary>How loud its loudest tenth of a second is.</summary>
    public static float MeasureMoment(float[] sound)
    {
        double[] powers = GetPowers(sound);
        double most = 0;
        // The last block is paired with silence: a sound of a single block counts with half its
        // power, 3 dB less.
        for (int i = 0; i < powers.Length; i++)
            most = Math.Max(most, (powers[i] + (i + 1 < powers.Length ? powers[i + 1] : 0)) * 0.5);
        return ToDecibels(most);
    }

    private static float ToDecibels(double power) => (float)(-0.691 + 10 * Math.Log10(power + 1e-12));

    /// <summary>Mean squares of twentieths of a second, weighted as the head does: less bass, more treble.</summary>
    private static double[] GetPowers(float[] sound)
    {
        Filter bass = new(), treble = new();
        bass.Set(38f, 0.5f);
        treble.Set(1500f);
        Span<float> heard = new float[BLOCK];
        Span<float> high = new float[BLOCK];
        double[] powers = new double[(sound.Length + BLOCK - 1) / BLOCK];
        for (int b = 0; b < powers.Length; b++)
        {
            int count = Math.Min(sound.Length - b * BLOCK, BLOCK);
            sound.AsSpan(b * BLOCK, count).CopyTo(heard);
            bass.High(heard[..count]);
            heard[..count].CopyTo(high);
            treble.High(high[..count]);
            float sum = 0;
            for (int i = 0; i < count; i++)
            {
                // Far above 1500 Hz the two parts add up to 1.585, which is 4 dB more.
                float value = heard[i] + high[i] * 0.585f;
                sum += value * value;
            }

            // Divided by the whole BLOCK, so a last block cut short counts as if silence filled
            // it.
            powers[b] = sum / BLOCK;
        }

        return powers;
    }
}
