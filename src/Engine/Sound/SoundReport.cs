namespace Engine.Sound;

/// <summary>What can be told of a clip without ears.</summary>
/// <param name="Seconds">Length.</param>
/// <param name="Peak">Highest value in dB, 0 the loudest possible.</param>
/// <param name="Loudness">In LUFS.</param>
/// <param name="Moment">Loudness of the loudest tenth of a second, in dB.</param>
/// <param name="Brightness">The pitch in Hz that half of the changes lie above.</param>
/// <param name="Offset">The mean, which should be 0.</param>
/// <param name="Seam">The step from the end to the start as a part of the largest one inside: more than 1 clicks in a loop.</param>
public readonly record struct SoundReport(float Seconds, float Peak, float Loudness, float Moment, float Brightness, float Offset, float Seam)
{
    internal static SoundReport Make(Samples samples)
    {
        float[] left = [.. samples.Left.Select(ToFloat)];
        float[] right = samples.Right == samples.Left ? left : [.. samples.Right.Select(ToFloat)];
        float peak = 1e-6f;
        float step = 1e-6f;
        double sum = 0, power = 0, change = 0;
        for (int i = 0; i < left.Length; i++)
        {
            peak = MathF.Max(peak, MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i])));
            sum += left[i];
            power += left[i] * left[i];
            if (i == 0)
                continue;
            change += (left[i] - left[i - 1]) * (left[i] - left[i - 1]);
            step = MathF.Max(step, MathF.Max(MathF.Abs(left[i] - left[i - 1]), MathF.Abs(right[i] - right[i - 1])));
        }

        return new SoundReport(
            left.Length / (float)Samples.RATE,
            20f * MathF.Log10(peak),
            Sound.Loudness.Measure(left, right),
            Sound.Loudness.MeasureMoment(left),
            (float)(Math.Sqrt(change / (power + 1e-12)) * Samples.RATE / Math.Tau),
            (float)(sum / left.Length),
            MathF.Max(MathF.Abs(left[0] - left[^1]), MathF.Abs(right[0] - right[^1])) / step);
    }

    private static float ToFloat(short sample) => sample / (float)short.MaxValue;
}
