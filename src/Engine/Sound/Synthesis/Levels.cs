namespace Engine.Sound;

/// <summary>How loud sounds are made.</summary>
internal static class Levels
{
    private const float DENSITY = -11f;
    private const float CEILING = 0.5f;
    private const float KNEE = 0.33f;

    public static float FromDecibels(float decibels) => MathF.Pow(10f, decibels / 20f);

    public static float GetPeak(float[] left, float[] right)
    {
        float peak = 1e-6f;
        foreach (float sample in left)
            peak = MathF.Max(peak, MathF.Abs(sample));
        if (right == left)
            return peak;
        foreach (float sample in right)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    /// <summary>
    /// Brings sounds of all kinds to one loudness, so that gains say what the ear hears: short ones may reach 1, dense ones less.
    /// </summary>
    public static float GetEvenGain(float[] left, float[] right) =>
        MathF.Min(1f / GetPeak(left, right), FromDecibels(DENSITY - Loudness.MeasureMoment(left)));

    public static void MakeEven(float[] sound)
    {
        float gain = GetEvenGain(sound, sound);
        foreach (ref float sample in sound.AsSpan())
            sample *= gain;
    }

    /// <summary>Rounds off the few peaks that stand above all others.</summary>
    public static short[] ToShorts(float[] sound, float gain)
    {
        short[] result = new short[sound.Length];
        for (int i = 0; i < sound.Length; i++)
        {
            float x = sound[i] * gain;
            float over = MathF.Abs(x) - KNEE;
            if (over > 0f)
                x = MathF.CopySign(KNEE + (CEILING - KNEE) * MathF.Tanh(over / (CEILING - KNEE)), x);
            result[i] = (short)MathF.Round(x * short.MaxValue);
        }

        return result;
    }
}
