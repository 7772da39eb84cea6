/*
 * Makes the raw sound of a layer and adds it to a buffer: steady waves, noise, crackle or bubbles.
 * Tone picks a wave function and advances a phase from 0 to 1 by the pitch; sine, reed and horn
 * are looked up in tables drawn once at the start, the others are computed. Smooth rounds the
 * jumps of saw and pulse and serves Speech too. The chance-driven ones start from the seed of the
 * take, and the order of their draws shapes the result.
 */
namespace Engine.Sound;

/// <summary>Waves, noises and what is made of them.</summary>
internal static class Waves
{
    private const int STRIDE = 16;
    private const int SIZE = 2048;

    /// <summary>One wave from its partials, as far as they may be heard.</summary>
    private static readonly float[] sine = Draw(1f);
    private static readonly float[] reed = Draw(1f, 0f, 0.6f, 0.04f, 0.34f, 0.05f, 0.2f, 0.03f, 0.1f);
    private static readonly float[] horn = Draw(1f, 0.85f, 0.6f, 0.42f, 0.26f, 0.16f, 0.1f, 0.06f);

    public static void Tone(Span<float> buffer, LayerLine layer, in Take take)
    {
        // The functions take the phase and the step per sample. From a step of 0.05, which is 1600
        // Hz, reed and horn become a sine: the ninth partial of the reed would come close to the
        // 16000 Hz that this rate can hold.
        Func<float, float, float> wave = layer.Subject switch
        {
            "sine" => static (p, _) => Look(sine, p),
            "triangle" => static (p, _) => 1f - 4f * MathF.Abs(p - 0.5f),
            "saw" => static (p, d) => 2f * p - 1f - Smooth(p, d),
            "square" => static (p, d) => Pulse(p, d, 0.5f),
            "pulse" => static (p, d) => Pulse(p, d, 0.2f),
            "reed" => static (p, d) => Look(d < 0.05f ? reed : sine, p),
            "horn" => static (p, d) => Look(d < 0.05f ? horn : sine, p),
            _ => throw new FormatException("unknown wave " + layer.Subject)
        };
        Number? pitch = layer.GetSlide("pitch");
        float vibrato = layer.Get("vibrato", 0f, take);
        float rate = layer.Get("rate", 5.5f, take);
        float seconds = buffer.Length / (float)Samples.RATE;
        // A steady tone works out its step once, at i = 0; others do it every STRIDE samples.
        bool isSteady = pitch is not { Slides: true } && vibrato == 0f;
        float phase = 0f, step = 0f;
        for (int i = 0; i < buffer.Length; i++)
        {
            if (i == 0 || (!isSteady && i % STRIDE == 0))
            {
                float time = i / (float)Samples.RATE;
                float hertz = pitch?.At(time / seconds, take) ?? take.Note;
                // Vibrato counts in semitones and grows over the first quarter of a second; 1
                // raises the pitch by up to 2^(1 / 12), about 1.06.
                if (vibrato != 0f)
                    hertz *= MathF.Pow(2f, vibrato / 12f * MathF.Sin(MathF.Tau * rate * time) * MathF.Min(1f, time * 4f));
                // Stays under half a wave per sample, so one subtraction is enough to bring the
                // phase back below 1.
                step = MathF.Min(hertz / Samples.RATE, 0.49f);
            }

            buffer[i] += wave(phase, step);
            phase += step;
            if (phase >= 1f)
                phase -= 1f;
        }
    }

    /// <summary>The whole band, or short pieces of it.</summary>
    public static void Noise(Span<float> buffer, LayerLine layer, in Take take)
    {
        int grains = (int)layer.Get("grains", 0f, take);
        var chance = new Chance(take.Seed);
        if (grains == 0)
        {
            foreach (ref float sample in buffer)
                sample += chance.Noise();
            return;
        }

        int room = buffer.Length / grains;
        for (int g = 0; g < grains; g++)
        {
            // Each grain starts in the first 40 % of its own slot and may reach into the next. In
            // slots of 3200 samples it starts up to 1280 late and lasts 1600 to 3520, cut at the
            // end of the buffer.
            int start = g * room + (int)(room * 0.4f * chance.Next());
            int length = Math.Min(buffer.Length - start, (int)(room * (0.5f + 0.6f * chance.Next())));
            float strength = 0.5f + 0.5f * chance.Next();
            // The root puts the loudest point a quarter into the grain, for a quick rise and a
            // slow fall.
            for (int i = 0; i < length; i++)
                buffer[start + i] += chance.Noise() * strength * MathF.Sin(MathF.PI * MathF.Sqrt(i / (float)length));
        }
    }

    public static void Crackle(Span<float> buffer, LayerLine layer, in Take take)
    {
        // The chance of a new crackle per sample: 60 a second give 60 / 32000, about 0.0019.
        float rate = layer.Get("rate", 60f, take) / Samples.RATE;
        var chance = new Chance(take.Seed);
        float value = 0f;
        foreach (ref float sample in buffer)
        {
            if (chance.Next() < rate)
                value = chance.Noise() * 2f;
            sample += value * chance.Noise();
            // About 5 % is left after 100 samples, roughly 3 milliseconds.
            value *= 0.97f;
        }
    }

    /// <summary>A drop sings because its bubble shrinks: up an octave while it fades.</summary>
    public static void Bubbles(Span<float> buffer, LayerLine layer, in Take take)
    {
        // A rate wins over a count: 10 a second in 16000 samples make 5 bubbles. There is at least
        // one.
        int count = Math.Max(1, (int)(layer.Has("rate") ? layer.Get("rate", 0f, take) * buffer.Length / Samples.RATE : layer.Get("count", 3f, take)));
        float pitch = layer.Get("pitch", take.Note, take);
        var chance = new Chance(take.Seed);
        for (int b = 0; b < count; b++)
        {
            int length = (int)(Samples.RATE * (0.04f + 0.05f * chance.Next()));
            // Bubbles are spread evenly, each late by up to 40 % of its share, and start early
            // enough to fit if the buffer is long enough.
            int start = (int)(Math.Max(0, buffer.Length - length) * (b / (float)count + 0.4f / count * chance.Next()));
            float step = Scale.Step(pitch, (int)(5f * chance.Next()) - 2) / Samples.RATE;
            float strength = 0.6f + 0.4f * chance.Next();
            float phase = 0f;
            for (int i = 0; i < length && start + i < buffer.Length; i++)
            {
                float age = i / (float)length;
                phase += step * (1f + age * age);
                buffer[start + i] += MathF.Sin(MathF.Tau * phase) * strength * MathF.Min(1f, age * 12f) * (1f - age) * (1f - age);
            }
        }
    }

    /// <summary>A saw without the sharp corner that would fold back as wrong pitches.</summary>
    public static float Smooth(float phase, float step)
    {
        // Corrects the samples within one step of the jump. At phase 0 it returns -1, which lifts
        // the saw from -1 to 0, the middle of its jump. A step of 0 reaches neither branch, so
        // nothing is divided by zero.
        if (phase < step)
        {
            float t = phase / step;
            return t + t - t * t - 1f;
        }

        if (phase > 1f - step)
        {
            float t = (phase - 1f) / step;
            return t * t + t + t + 1f;
        }

        return 0f;
    }

    private static float Pulse(float phase, float step, float width)
    {
        // The phase counted from the falling edge, so that Smooth can round that edge as well.
        float fall = phase + 1f - width;
        fall -= MathF.Floor(fall);
        // The last terms take out the constant part: at width 0.2 the levels are 1.6 and -0.4,
        // which average to 0.
        return (phase < width ? 1f : -1f) + Smooth(phase, step) - Smooth(fall, step) + 1f - 2f * width;
    }

    private static float Look(float[] wave, float phase)
    {
        float place = phase * SIZE;
        int i = (int)place;
        return wave[i] + (wave[i + 1] - wave[i]) * (place - i);
    }

    private static float[] Draw(params float[] partials)
    {
        // Look reads one entry past its place, so the table goes on beyond a full turn.
        float[] wave = new float[SIZE + 2];
        for (int i = 0; i < wave.Length; i++)
        {
            for (int p = 0; p < partials.Length; p++)
                wave[i] += partials[p] * MathF.Sin(MathF.Tau * i * (p + 1) / SIZE);
        }

        return wave;
    }
}
