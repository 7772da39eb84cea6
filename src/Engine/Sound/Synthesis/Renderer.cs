namespace Engine.Sound;

/// <summary>Turns a recipe into samples.</summary>
internal sealed class Renderer
{
    private const float EDGE = 0.002f;
    private const float SEAM = 0.25f;
    private const float LOWEST = 40f;
    private const float CEILING = 0.94f;
    private const int STRIDE = 32;

    private readonly Recipe recipe;
    private readonly Take take;
    private readonly float[] left;
    private readonly float[] right;

    private Renderer(Recipe recipe, Take take)
    {
        this.recipe = recipe;
        this.take = take;
        left = new float[Math.Max(1, (int)(GetLength(recipe, take) * Samples.RATE))];
        right = recipe.Layers.Exists(layer => layer.Has("pan")) ? new float[left.Length] : left;
    }

    public static float GetLength(Recipe recipe, int variant) => GetLength(recipe, GetTake(recipe, variant));

    public static Samples Render(Recipe recipe, int variant)
    {
        var renderer = new Renderer(recipe, GetTake(recipe, variant));
        renderer.AddLayers();
        return renderer.Finish();
    }

    private static Take GetTake(Recipe recipe, int variant)
    {
        uint seed = 2166136261u;
        foreach (char letter in recipe.Name)
            seed = (seed ^ letter) * 16777619u;
        return new Take(variant, seed + (uint)variant * 7919u, 440f, 0f);
    }

    private static float GetLength(Recipe recipe, in Take take)
    {
        if (recipe.Length > 0f)
            return recipe.Length;
        float end = 0f;
        foreach (LayerLine layer in recipe.Layers)
            end = MathF.Max(end, layer.Get("at", 0f, take) + GetLength(recipe, layer, take));
        return end + (recipe.Room > 0f ? Room.TAIL : 0f);
    }

    private static float GetLength(Recipe recipe, LayerLine layer, in Take take)
    {
        if (layer.Has("length"))
            return layer.Get("length", 0f, take);
        return layer.Kind switch
        {
            LayerKind.Hit => layer.Get("decay", 0.3f, take),
            LayerKind.Pluck => layer.Get("decay", 1f, take),
            LayerKind.Say => Speech.GetLength(layer, take),
            LayerKind.Bubbles => 0.06f * layer.Get("count", 3f, take) + 0.05f,
            LayerKind.Notes => (layer.Signs.Length + 1) * layer.Get("step", 1f, take) * 60f / recipe.Tempo,
            _ when layer.Has("decay") => layer.Get("decay", 0.2f, take),
            _ => take.Hold > 0f ? take.Hold : 0.2f
        };
    }

    private void AddLayers()
    {
        foreach (LayerLine layer in recipe.Layers)
        {
            if (layer.Kind == LayerKind.Notes)
                AddNotes(layer);
            else if (recipe.IsLoop && !layer.Has("length") && !layer.Has("decay") && layer.Kind is LayerKind.Tone or LayerKind.Noise or LayerKind.Crackle or LayerKind.Bubbles)
                AddEndless(layer);
            else
                Mix(Play(recipe, layer, take), layer, layer.Get("at", 0f, take), 0f);
        }
    }

    /// <summary>Plays what is written once for each pitch and length, and sets copies of it in time.</summary>
    private void AddNotes(LayerLine layer)
    {
        float beat = 60f / recipe.Tempo;
        float step = layer.Get("step", 1f, take) * beat;
        float start = layer.Get("at", 0f, take) * beat;
        float shift = MathF.Pow(2f, layer.Get("shift", 0f, take) / 12f);
        var played = new Dictionary<(string Pitch, int Steps), float[]>();
        var chance = new Chance(take.Seed + (uint)layer.Signs.Length);
        for (int i = 0; i < layer.Signs.Length; i++)
        {
            string sign = layer.Signs[i];
            if (sign is "." or "-")
                continue;
            int steps = 1;
            while (i + steps < layer.Signs.Length && layer.Signs[i + steps] == "-")
                steps++;
            float gain = sign[^1] switch { '!' => 3f, '?' => -6f, _ => 0f } + chance.Noise();
            float at = start + i * step + chance.Next() * 0.006f;
            foreach (string name in sign.TrimEnd('!', '?').Split('+'))
            {
                if (!played.TryGetValue((name, steps), out float[]? note))
                    played[(name, steps)] = note = PlayNote(layer.Instrument, name, shift, steps * step);
                Mix(note, layer, at, gain);
            }
        }
    }

    private float[] PlayNote(Recipe instrument, string name, float shift, float hold)
    {
        float pitch = 440f;
        if (name != "x" && !Number.TryGetPitch(name, out pitch))
            throw new FormatException(name + " is no note");
        Take note = take with { Note = pitch * shift, Hold = hold };
        float[] sum = new float[(int)(GetLength(instrument, note) * Samples.RATE) + 1];
        foreach (LayerLine layer in instrument.Layers)
        {
            float[] sound = Play(instrument, layer, note);
            int start = (int)(layer.Get("at", 0f, note) * Samples.RATE);
            float gain = FromDecibels(layer.Get("gain", 0f, note));
            for (int i = 0; i < sound.Length && start + i < sum.Length; i++)
                sum[start + i] += sound[i] * gain;
        }

        return sum;
    }

    /// <summary>A layer that goes on all the time: its end runs on under its beginning.</summary>
    private void AddEndless(LayerLine layer)
    {
        int seam = (int)(left.Length * SEAM);
        float[] sound = new float[left.Length + seam];
        Fill(sound, layer, take);
        Filter(sound, layer, take);
        bool isTone = layer.Kind == LayerKind.Tone;
        for (int i = 0; i < seam; i++)
        {
            float share = i / (float)seam;
            sound[i] = isTone
                ? sound[i] * share + sound[left.Length + i] * (1f - share)
                : sound[i] * MathF.Sqrt(share) + sound[left.Length + i] * MathF.Sqrt(1f - share);
        }

        Mix(sound[..left.Length], layer, 0f, 0f);
    }

    private static float[] Play(Recipe recipe, LayerLine layer, in Take take)
    {
        float[] sound = new float[Math.Max(1, (int)(GetLength(recipe, layer, take) * Samples.RATE))];
        Fill(sound, layer, take);
        Filter(sound, layer, take);
        Shape(sound, layer, take);
        return sound;
    }

    private static void Fill(float[] sound, LayerLine layer, in Take take)
    {
        switch (layer.Kind)
        {
            case LayerKind.Hit: Bodies.Hit(sound, layer, take); break;
            case LayerKind.Pluck: Bodies.Pluck(sound, layer, take); break;
            case LayerKind.Tone: Waves.Tone(sound, layer, take); break;
            case LayerKind.Noise: Waves.Noise(sound, layer, take); break;
            case LayerKind.Crackle: Waves.Crackle(sound, layer, take); break;
            case LayerKind.Bubbles: Waves.Bubbles(sound, layer, take); break;
            case LayerKind.Say: Speech.Say(sound, layer, take); break;
        }
    }

    private static void Filter(float[] sound, LayerLine layer, in Take take)
    {
        Run(sound, layer.GetSlide("above"), take, isHigh: true);
        Run(sound, layer.GetSlide("below"), take, isHigh: false);

        static void Run(float[] sound, Number? frequency, in Take take, bool isHigh)
        {
            if (frequency == null)
                return;
            var filter = new Filter();
            for (int i = 0; i < sound.Length; i++)
            {
                if (i == 0 || (frequency.Slides && i % STRIDE == 0))
                    filter.Set(frequency.At(i / (float)sound.Length, take));
                sound[i] = isHigh ? filter.High(sound[i]) : filter.Low(sound[i]);
            }
        }
    }

    /// <summary>Attack, decay, release, and slow changes of loudness.</summary>
    private static void Shape(float[] sound, LayerLine layer, in Take take)
    {
        bool ringsByItself = layer.Kind is LayerKind.Hit or LayerKind.Pluck;
        float attack = MathF.Max(ringsByItself ? 0f : EDGE, layer.Get("attack", 0f, take)) * Samples.RATE;
        float release = MathF.Max(EDGE, layer.Get("release", 0.01f, take)) * Samples.RATE;
        float fade = !ringsByItself && layer.Has("decay") ? MathF.Pow(0.001f, 1f / (layer.Get("decay", 1f, take) * Samples.RATE)) : 1f;
        float wander = layer.Get("wander", 0f, take);
        var chance = new Chance(take.Seed + 1);
        float level = 1f, mood = 0f, goal = 0f;
        for (int i = 0; i < sound.Length; i++)
        {
            if (wander > 0f)
            {
                if (i % 1024 == 0)
                    goal = chance.Next();
                mood += (goal - mood) * 0.002f;
            }

            float edge = MathF.Min(1f, MathF.Min(attack > 0f ? i / attack : 1f, (sound.Length - i) / release));
            sound[i] *= level * edge * (1f - wander * mood);
            level *= fade;
        }
    }

    private void Mix(float[] sound, LayerLine layer, float at, float extraGain)
    {
        float gain = FromDecibels(layer.Get("gain", 0f, take) + extraGain);
        float pan = layer.Get("pan", 0f, take);
        float toLeft = right == left ? gain : gain * MathF.Min(1f, 1f - pan);
        float toRight = gain * MathF.Min(1f, 1f + pan);
        int start = (int)(at * Samples.RATE);
        for (int i = 0; i < sound.Length; i++)
        {
            int to = start + i;
            if (to >= left.Length)
            {
                if (!recipe.IsLoop)
                    break;
                to %= left.Length;
            }

            left[to] += sound[i] * toLeft;
            if (right != left)
                right[to] += sound[i] * toRight;
        }
    }

    private Samples Finish()
    {
        CleanUp(left, 0);
        if (right != left)
            CleanUp(right, 23);
        float peak = MathF.Max(GetPeak(left), GetPeak(right));
        float gain = recipe.Loudness is { } loudness
            ? MathF.Min(FromDecibels(loudness - Loudness.Measure(left, right)), CEILING / peak)
            : FromDecibels(recipe.Peak) / peak;
        short[] first = ToShorts(left, gain);
        return new Samples(first, right == left ? first : ToShorts(right, gain));
    }

    private void CleanUp(float[] sound, int shift)
    {
        if (recipe.Room > 0f)
            Room.Add(sound, recipe.Room, recipe.IsLoop, shift);
        var rumble = new Filter();
        rumble.Set(LOWEST);
        if (recipe.IsLoop)
        {
            // The filter then knows at the start what came before the end.
            for (int i = Math.Max(0, sound.Length - Samples.RATE / 5); i < sound.Length; i++)
                rumble.High(sound[i]);
        }

        int edge = Math.Min(sound.Length / 2, (int)(EDGE * Samples.RATE));
        for (int i = 0; i < sound.Length; i++)
        {
            sound[i] = rumble.High(sound[i]);
            if (!recipe.IsLoop)
                sound[i] *= MathF.Min(1f, MathF.Min((i + 1) / (0.25f * edge), (sound.Length - 1 - i) / (float)edge));
        }
    }

    private static float GetPeak(float[] sound)
    {
        float peak = 1e-6f;
        foreach (float sample in sound)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    private static short[] ToShorts(float[] sound, float gain)
    {
        short[] result = new short[sound.Length];
        for (int i = 0; i < sound.Length; i++)
            result[i] = (short)Math.Clamp(MathF.Round(sound[i] * gain * short.MaxValue), short.MinValue, short.MaxValue);
        return result;
    }

    private static float FromDecibels(float decibels) => MathF.Pow(10f, decibels / 20f);
}
