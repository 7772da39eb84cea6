namespace Engine.Sound;

/// <summary>How loud sound is to the ear, in LUFS, after the broadcasters' rule.</summary>
internal static class Loudness
{
    private const float SILENCE = -70f;
    private const float QUIET = -10f;
    private const int BLOCK = Samples.RATE / 10;
    private const int BLOCKS = 4;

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

        for (int i = 0; i + BLOCKS <= parts.Length; i++)
            powers.Add(parts[i..(i + BLOCKS)].Average());
        powers.RemoveAll(p => ToDecibels(p) < SILENCE);
        if (powers.Count == 0)
            return SILENCE;
        float gate = ToDecibels(powers.Average()) + QUIET;
        return ToDecibels(powers.Where(p => ToDecibels(p) >= gate).Average());
    }

    private static float ToDecibels(double power) => (float)(-0.691 + 10 * Math.Log10(power + 1e-12));

    /// <summary>Mean squares of tenths of a second, weighted as the head does: less bass, more treble.</summary>
    private static double[] GetPowers(float[] sound)
    {
        Filter bass = new(), treble = new();
        bass.Set(38f, 0.5f);
        treble.Set(1500f);
        double[] powers = new double[sound.Length / BLOCK];
        for (int b = 0; b < powers.Length; b++)
        {
            double sum = 0;
            for (int i = b * BLOCK; i < (b + 1) * BLOCK; i++)
            {
                float heard = bass.High(sound[i]);
                heard += treble.High(heard) * 0.585f;
                sum += heard * heard;
            }

            powers[b] = sum / BLOCK;
        }

        return powers;
    }
}
