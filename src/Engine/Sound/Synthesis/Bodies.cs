/*
 * Adds struck and plucked bodies to a buffer. Hit sums dying sines made by Ring, one or two for
 * each ratio of the body, and has AddClick put a short burst of noise at the front; Pluck sends a
 * loop of softened noise round and round while it wears down. Both default to the take's note and
 * draw their chance from its seed, so the same take and layer give the same sound again. They add
 * to what the buffer holds, so a caller that wants the body alone must pass a cleared one.
 */
namespace Engine.Sound;

/// <summary>Things that ring when something touches them.</summary>
internal static class Bodies
{
    private const float SILENCE = 0.0005f;
    private const float HIGHEST = 0.45f * Samples.RATE;
    private const float DENT = 0.0022f;

    /// <summary>Each partial is a pair of sines that die away by themselves, the higher the sooner; no body is quite round.</summary>
    public static void Hit(Span<float> buffer, float[] body, LayerLine layer, in Take take)
    {
        float pitch = layer.Get("pitch", take.Note, take);
        float decay = layer.Get("decay", 0.3f, take);
        float bright = layer.Get("bright", 0.6f, take);
        var chance = new Chance(take.Seed + 5);
        float strength = 1f;
        foreach (float ratio in body)
        {
            // No two blows meet the same spot.
            float part = strength * (ratio == body[0] ? 1f : 0.65f + 0.7f * chance.Next());
            float time = decay / MathF.Pow(ratio, 0.7f);
            if (pitch * ratio < HIGHEST)
            {
                Ring(buffer, pitch * ratio, time, part * 0.7f);
                // The second sine beats slowly against the first, at 1000 Hz by 2.2 Hz; a partial
                // of 0.15 s or less is gone before that could be heard.
                if (time > 0.15f)
                    Ring(buffer, pitch * ratio * (1f + DENT), time * 0.8f, part * 0.3f);
            }

            strength *= bright;
        }

        AddClick(buffer, pitch, layer.Get("click", 0.3f, take), take.Seed);
    }

    /// <summary>A loop of noise as long as the wave, which grows duller each time round.</summary>
    public static void Pluck(Span<float> buffer, LayerLine layer, in Take take)
    {
        float pitch = layer.Get("pitch", take.Note, take);
        float bright = layer.Get("bright", 0.5f, take);
        // The averaging in the loop below delays by half a sample, which is taken off here. If
        // RATE / pitch is 100.3, period is 99.8, count 99 and part 0.8: the two reads, 100 and 99
        // samples back, then mix to a delay of 99.8.
        float period = Samples.RATE / pitch - 0.5f;
        int count = (int)period;
        float part = period - count;
        // Falls to a thousandth in decay seconds: at 200 Hz and 1 s there are 200 rounds, each
        // keeping 0.966.
        float keep = MathF.Pow(0.001f, 1f / (pitch * layer.Get("decay", 1f, take)));

        Span<float> loop = new float[count + 2];
        var chance = new Chance(take.Seed);
        var soft = new Filter();
        soft.Set(pitch * (2f + 14f * bright));
        foreach (ref float sample in loop)
            sample = chance.Noise();
        // Once round before it counts: where the end meets the beginning, a step would click with every wave.
        foreach (float sample in loop)
            soft.Low(sample);
        // A constant passes the averaging unchanged and would linger as an offset, so the mean is
        // taken out.
        float mean = 0f;
        foreach (ref float sample in loop)
        {
            sample = soft.Low(sample) * 2f;
            mean += sample / loop.Length;
        }

        // The string rests where it is fixed.
        foreach (ref float sample in loop)
            sample -= mean;

        float before = loop[0];
        for (int i = 0, at = 0; i < buffer.Length; i++)
        {
            int next = at + 1 == loop.Length ? 0 : at + 1;
            int after = next + 1 == loop.Length ? 0 : next + 1;
            float value = loop[next] * part + loop[after] * (1f - part);
            loop[at] = keep * (value + before) * 0.5f;
            before = value;
            buffer[i] += value;
            at = next;
        }
    }

    private static void Ring(Span<float> buffer, float frequency, float decay, float strength)
    {
        double radius = Math.Pow(0.001, 1.0 / (decay * Samples.RATE));
        double turn = Math.Tau * frequency / Samples.RATE;
        double k1 = 2 * radius * Math.Cos(turn);
        double k2 = radius * radius;
        double y1 = strength * Math.Sin(turn), y2 = 0;
        // Stops where the sine sinks below SILENCE. 6.9 is ln 1000, so a strength of 0.5, a
        // thousand times SILENCE, runs for decay seconds.
        int end = Math.Min(buffer.Length, (int)(decay * Samples.RATE * MathF.Log(strength / SILENCE) / 6.9f));
        for (int i = 0; i < end; i++)
        {
            double y = k1 * y1 - k2 * y2;
            (y2, y1) = (y1, y);
            buffer[i] += (float)y;
        }
    }

    private static void AddClick(Span<float> buffer, float pitch, float strength, uint seed)
    {
        if (strength <= 0f)
            return;
        // One and a half waves, kept within 2 to 8 ms: 300 Hz gives 5 ms.
        int length = Math.Min(buffer.Length, (int)(Samples.RATE * Math.Clamp(1.5f / pitch, 0.002f, 0.008f)));
        var chance = new Chance(seed);
        var tone = new Filter();
        tone.Set(pitch * 4f);
        for (int i = 0; i < length; i++)
        {
            float fade = 1f - i / (float)length;
            buffer[i] += tone.Low(chance.Noise()) * strength * 2f * fade * fade;
        }
    }
}
