/*
 * Changes a rendered layer in place according to the words of its line. Colour runs the filters
 * and then the overdrive; Shape multiplies the result by curves over time: decay, sway, flutter
 * and last the fades at both ends. Settings that slide are read anew once per STRIDE samples,
 * while filter state and gain carry on from block to block so that no steps are heard.
 */
namespace Engine.Sound;

/// <summary>What the words that all layers share do to a sound: first its colour, then its loudness in time.</summary>
internal static class Shaping
{
    private const float EDGE = 0.002f;
    private const int STRIDE = 32;

    public static void Colour(float[] sound, LayerLine layer, in Take take)
    {
        Filter(sound, layer, "above", 0.707f, take);
        Filter(sound, layer, "below", 0.707f, take);
        Filter(sound, layer, "band", layer.Get("sharp", 4f, take), take);
        float drive = layer.Get("drive", 0f, take);
        if (drive <= 0f)
            return;
        // The peak is measured after the filters, so drive means the same for quiet and loud
        // layers: 0.5 lifts the peak to 5 before the tanh bends it back below 1.
        float push = (1f + 8f * drive) / Levels.GetPeak(sound, sound);
        foreach (ref float sample in sound.AsSpan())
            sample = MathF.Tanh(sample * push);
    }

    /// <summary>Decay, slow and quick changes, and for what begins and ends, attack and release.</summary>
    /// <param name="gain">Decibels that slide over the sound.</param>
    public static void Shape(float[] sound, LayerLine layer, Number? gain, bool isEndless, in Take take)
    {
        // These kinds get no decay here, and their start is not softened unless the layer asks for
        // an attack.
        bool ringsByItself = layer.Kind is LayerKind.Hit or LayerKind.Pluck or LayerKind.Use;
        if (!ringsByItself && layer.Has("decay"))
            Decay(sound, layer.Get("decay", 1f, take));
        float wander = layer.Get("wander", 0f, take);
        if (wander > 0f || gain != null)
            Sway(sound, gain, wander, layer.Get("gust", 0.03f, take), take);
        if (layer.Has("flutter"))
            Flutter(sound, layer.Get("flutter", 0f, take));
        if (!isEndless)
            Fade(sound, MathF.Max(ringsByItself ? 0f : EDGE, layer.Get("attack", 0f, take)), MathF.Max(EDGE, layer.Get("release", 0.01f, take)));
    }

    private static void Filter(float[] sound, LayerLine layer, string word, float sharpness, in Take take)
    {
        if (layer.GetSlide(word) is not { } frequency)
            return;
        var filter = new Filter();
        // A fixed frequency needs one setting for the whole sound. A sliding one is set again
        // every 32 samples on the same filter, which must live outside the loop to keep its
        // memory.
        int stride = frequency.Slides ? STRIDE : sound.Length;
        for (int i = 0; i < sound.Length; i += stride)
        {
            filter.Set(frequency.At(i / (float)sound.Length, take), sharpness);
            Span<float> part = sound.AsSpan(i, Math.Min(stride, sound.Length - i));
            switch (word)
            {
                case "above": filter.High(part); break;
                case "below": filter.Low(part); break;
                default: filter.Band(part); break;
            }
        }
    }

    private static void Decay(float[] sound, float seconds)
    {
        // The factor per sample that leaves a thousandth after the given seconds: 0.5 seconds are
        // 16000 samples, so it is 0.001^(1 / 16000).
        float keep = MathF.Pow(0.001f, 1f / (seconds * Samples.RATE));
        float level = 1f;
        foreach (ref float sample in sound.AsSpan())
        {
            sample *= level;
            level *= keep;
        }
    }

    /// <summary>Follows the written gain and, by chance, a little less of it.</summary>
    private static void Sway(float[] sound, Number? gain, float wander, float gust, in Take take)
    {
        // Counts the blocks between two new goals, at least one. A gust of 0.03 seconds is 960
        // samples or 30 blocks, and mood then covers a fifteenth of its distance to the goal per
        // block.
        int calm = Math.Max(1, (int)(gust * Samples.RATE) / STRIDE);
        var chance = new Chance(take.Seed + 1);
        float mood = 0f, goal = 0f, level = 0f;
        for (int start = 0; start < sound.Length; start += STRIDE)
        {
            if (start / STRIDE % calm == 0)
                goal = chance.Next();
            mood += (goal - mood) * MathF.Min(1f, 2f / calm);
            float next = (1f - wander * mood) * (gain == null ? 1f : Levels.FromDecibels(gain.At(start / (float)sound.Length, take)));
            // The first block starts at its own gain; otherwise every sound would swell up from
            // silence.
            if (start == 0)
                level = next;
            float change = (next - level) / STRIDE;
            foreach (ref float sample in sound.AsSpan(start, Math.Min(STRIDE, sound.Length - start)))
            {
                level += change;
                sample *= level;
            }
        }
    }

    private static void Flutter(float[] sound, float rate)
    {
        // Starts at silence and is loudest half a period later.
        for (int i = 0; i < sound.Length; i++)
            sound[i] *= 0.5f - 0.5f * MathF.Cos(MathF.Tau * rate * i / Samples.RATE);
    }

    private static void Fade(float[] sound, float attack, float release)
    {
        // An attack of 0 skips the loop, so nothing is divided by zero.
        float rise = attack * Samples.RATE;
        for (int i = 0; i < rise && i < sound.Length; i++)
            sound[i] *= i / rise;
        float fall = release * Samples.RATE;
        // The factor falls from about 1 to 1 / fall on the last sample. In a sound shorter than
        // both fades the two curves multiply.
        for (int i = Math.Max(0, sound.Length - (int)fall); i < sound.Length; i++)
            sound[i] *= (sound.Length - i) / fall;
    }
}
