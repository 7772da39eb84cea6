namespace Engine.Sound;

/// <summary>Turns a row of the table into samples.</summary>
internal sealed class Renderer
{
    private const float EDGE = 0.002f;
    private const float LAST_FADE = 0.15f;
    private const float SEAM = 0.25f;
    private const float LOWEST = 40f;
    private const float CEILING = 0.5f;
    private const float KNEE = 0.33f;
    private const float DENSITY = -11f;
    private const int STRIDE = 32;

    private readonly RecipeBook book;
    private readonly Slot slot;
    private readonly Recipe recipe;
    private readonly Take take;
    private readonly float[] left;
    private readonly float[] right;

    private Renderer(RecipeBook book, Slot slot, int variant)
    {
        this.book = book;
        this.slot = slot;
        recipe = book.Recipes[slot.Recipes[variant % slot.Recipes.Length]];
        take = slot.GetTake(variant);
        left = new float[Math.Max(1, (int)(take.Hold * Samples.RATE))];
        right = recipe.Layers.Exists(layer => layer.Has("pan")) ? new float[left.Length] : left;
    }

    public static Samples Render(RecipeBook book, Slot slot, int variant)
    {
        var renderer = new Renderer(book, slot, variant);
        for (int i = 0; i < renderer.recipe.Layers.Count; i++)
            renderer.Add(renderer.recipe.Layers[i], i);
        return renderer.Finish();
    }

    private void Add(LayerLine layer, int index)
    {
        Take own = take with { Seed = take.Seed + (uint)index * 104729u };
        bool isEndless = slot.IsLoop && layer.Kind is LayerKind.Tone or LayerKind.Noise or LayerKind.Crackle or LayerKind.Bubbles
            && !layer.Has("length") && !layer.Has("decay");
        if (isEndless)
            AddEndless(layer, own);
        else if (layer.Kind == LayerKind.Notes)
            AddNotes(layer, own, recipe.Beats, (note, at, gain) => Mix(note, layer, at, gain));
        else
            AddCopies(layer, own, (sound, at, gain) => Mix(sound, layer, at, gain));
    }

    /// <summary>Once, several times in a row, or strewn over the time that there is.</summary>
    private void AddCopies(LayerLine layer, in Take take, Action<float[], float, float> add)
    {
        float start = layer.Get("at", 0f, take);
        int strewn = (int)layer.Get("scatter", 0f, take);
        int times = GetTimes(layer, take);
        Number? gain = times > 1 && layer.GetSlide("gain") is { Slides: true } slide ? slide : null;
        var chance = new Chance(take.Seed + 3);
        float at = start;
        for (int i = 0; i < times; i++)
        {
            Take copy = i == 0 ? take : take with { Seed = take.Seed + (uint)i * 15485863u };
            if (strewn > 0)
                at = start + (i + 0.9f * chance.Next()) * (take.Hold - start) / strewn;
            add(Play(layer, copy), at, (gain?.At(i / (times - 1f), take) ?? 0f) - (i == 0 ? 0f : 2f * chance.Next()));
            at += GetPause(layer, take, i, times) * (1f + 0.04f * chance.Noise());
        }
    }

    private static int GetTimes(LayerLine layer, in Take take) =>
        Math.Max(1, (int)MathF.Max(layer.Get("scatter", 0f, take), layer.Get("times", 1f, take)));

    private static float GetPause(LayerLine layer, in Take take, int i, int times) =>
        layer.GetSlide("every")?.At(i / MathF.Max(1f, times - 2f), take) ?? 0.1f;

    /// <summary>Plays what is written once for each pitch and length, and sets copies of it in time.</summary>
    private void AddNotes(LayerLine layer, in Take take, float beats, Action<float[], float, float> add)
    {
        float beat = beats > 0f ? take.Hold / beats : 1f;
        float step = layer.Get("step", 1f, take) * beat;
        float start = layer.Get("at", 0f, take) * beat;
        float swing = layer.Get("swing", 0f, take) * step;
        float shift = MathF.Pow(2f, layer.Get("shift", 0f, take) / 12f);
        var played = new Dictionary<(string Pitch, int Steps), float[]>();
        var chance = new Chance(take.Seed);
        for (int i = 0; i < layer.Signs.Length; i++)
        {
            string sign = layer.Signs[i];
            if (sign is "." or "-")
                continue;
            int steps = 1;
            while (i + steps < layer.Signs.Length && layer.Signs[i + steps] == "-")
                steps++;
            float gain = sign[^1] switch { '!' => 3f, '?' => -6f, _ => 0f } + chance.Noise();
            float at = start + i * step + (i % 2 == 1 ? swing : 0f) + (beats > 0f ? chance.Next() * 0.008f : 0f);
            foreach (string name in sign.TrimEnd('!', '?').Split('+'))
            {
                if (!played.TryGetValue((name, steps), out float[]? note))
                {
                    float pitch = take.Note;
                    if (name != "x" && !Number.TryGetPitch(name, out pitch))
                        throw new FormatException(name + " is no note");
                    played[(name, steps)] = note = Play(book.Recipes[layer.Subject], take with { Note = pitch * shift, Hold = steps * step });
                }

                add(note, at, gain);
            }
        }
    }

    /// <summary>A layer that goes on all the time: its end runs on under its beginning.</summary>
    private void AddEndless(LayerLine layer, in Take take)
    {
        int seam = (int)(left.Length * SEAM);
        float[] sound = new float[left.Length + seam];
        Fill(sound, layer, take);
        Colour(sound, layer, take);
        Shape(sound, layer, take, isEndless: true);
        bool isTone = layer.Kind == LayerKind.Tone;
        for (int i = 0; i < seam; i++)
        {
            float share = i / (float)seam;
            sound[i] = isTone
                ? sound[i] * share + sound[left.Length + i] * (1f - share)
                : sound[i] * MathF.Sqrt(share) + sound[left.Length + i] * MathF.Sqrt(1f - share);
        }

        Array.Resize(ref sound, left.Length);
        Scale(sound, GetEvenGain(sound, sound));
        Mix(sound, layer, 0f, 0f);
    }

    private float GetLength(LayerLine layer, in Take take)
    {
        if (layer.Has("length"))
            return layer.Get("length", 0f, take);
        float left = MathF.Max(0.01f, take.Hold - layer.Get("at", 0f, take));
        return layer.Kind switch
        {
            LayerKind.Hit => layer.Get("decay", 0.3f, take),
            LayerKind.Pluck => layer.Get("decay", 1f, take),
            LayerKind.Bubbles => MathF.Min(left, 0.06f * layer.Get("count", 3f, take) + 0.05f),
            LayerKind.Use => GetLength(book.Recipes[layer.Subject], take with { Hold = left }),
            _ => layer.Has("decay") ? layer.Get("decay", 0.2f, take) : left
        };
    }

    private float GetLength(Recipe recipe, in Take take)
    {
        float end = 0f;
        foreach (LayerLine layer in recipe.Layers)
        {
            float start = layer.Get("at", 0f, take);
            int times = layer.Has("scatter") ? 1 : GetTimes(layer, take);
            for (int i = 0; i < times - 1; i++)
                start += GetPause(layer, take, i, times) * 1.04f;
            end = MathF.Max(end, (layer.Has("scatter") ? take.Hold : start) + GetLength(layer, take));
        }

        return end;
    }

    /// <summary>A whole recipe as part of another sound.</summary>
    private float[] Play(Recipe recipe, in Take take)
    {
        float[] sum = new float[(int)(GetLength(recipe, take) * Samples.RATE) + 1];
        for (int i = 0; i < recipe.Layers.Count; i++)
        {
            LayerLine layer = recipe.Layers[i];
            Take own = take with { Seed = take.Seed + (uint)i * 7877u };
            float gain = layer.Get("gain", 0f, own);
            Action<float[], float, float> add = (sound, at, extraGain) => Sum(sum, sound, at, FromDecibels(extraGain + (layer.GetSlide("gain") is { Slides: true } ? 0f : gain)));
            if (layer.Kind == LayerKind.Notes)
                AddNotes(layer, own, recipe.Beats, add);
            else
                AddCopies(layer, own, add);
        }

        return sum;
    }

    private float[] Play(LayerLine layer, in Take take)
    {
        float length = GetLength(layer, take);
        float[] sound = new float[Math.Max(1, (int)(length * Samples.RATE))];
        if (layer.Kind == LayerKind.Use)
            Sum(sound, Play(book.Recipes[layer.Subject], take with { Note = layer.Get("pitch", take.Note, take), Hold = length }), 0f, 1f);
        else
            Fill(sound, layer, take);
        Colour(sound, layer, take);
        Shape(sound, layer, take, isEndless: false);
        Scale(sound, GetEvenGain(sound, sound));
        return sound;
    }

    private void Fill(float[] sound, LayerLine layer, in Take take)
    {
        switch (layer.Kind)
        {
            case LayerKind.Hit: Bodies.Hit(sound, book.Bodies[layer.Subject], layer, take); break;
            case LayerKind.Pluck: Bodies.Pluck(sound, layer, take); break;
            case LayerKind.Tone: Waves.Tone(sound, layer, take); break;
            case LayerKind.Noise: Waves.Noise(sound, layer, take); break;
            case LayerKind.Crackle: Waves.Crackle(sound, layer, take); break;
            case LayerKind.Bubbles: Waves.Bubbles(sound, layer, take); break;
            case LayerKind.Say: Speech.Say(sound, layer, take); break;
        }
    }

    private static void Colour(float[] sound, LayerLine layer, in Take take)
    {
        Run(sound, layer.GetSlide("above"), 0.707f, take, static (ref Filter filter, float x) => filter.High(x));
        Run(sound, layer.GetSlide("below"), 0.707f, take, static (ref Filter filter, float x) => filter.Low(x));
        Run(sound, layer.GetSlide("band"), layer.Get("sharp", 4f, take), take, static (ref Filter filter, float x) => filter.Band(x));
        float drive = layer.Get("drive", 0f, take);
        if (drive <= 0f)
            return;
        float push = (1f + 8f * drive) / GetPeak(sound, sound);
        for (int i = 0; i < sound.Length; i++)
            sound[i] = MathF.Tanh(sound[i] * push);
    }

    private delegate float Pass(ref Filter filter, float x);

    private static void Run(float[] sound, Number? frequency, float sharpness, in Take take, Pass pass)
    {
        if (frequency == null)
            return;
        var filter = new Filter();
        for (int i = 0; i < sound.Length; i++)
        {
            if (i == 0 || (frequency.Slides && i % STRIDE == 0))
                filter.Set(frequency.At(i / (float)sound.Length, take), sharpness);
            sound[i] = pass(ref filter, sound[i]);
        }
    }

    /// <summary>Attack, decay, release, sliding gain, and slow and quick changes of loudness.</summary>
    private static void Shape(float[] sound, LayerLine layer, in Take take, bool isEndless)
    {
        bool ringsByItself = layer.Kind is LayerKind.Hit or LayerKind.Pluck or LayerKind.Use;
        float attack = isEndless ? 0f : MathF.Max(ringsByItself ? 0f : EDGE, layer.Get("attack", 0f, take)) * Samples.RATE;
        float release = isEndless ? 0f : MathF.Max(EDGE, layer.Get("release", 0.01f, take)) * Samples.RATE;
        float fade = !ringsByItself && layer.Has("decay") ? MathF.Pow(0.001f, 1f / (layer.Get("decay", 1f, take) * Samples.RATE)) : 1f;
        float wander = layer.Get("wander", 0f, take);
        int gust = Math.Max(1, (int)(layer.Get("gust", 0.03f, take) * Samples.RATE));
        float flutter = layer.Get("flutter", 0f, take) / Samples.RATE;
        Number? gain = GetTimes(layer, take) == 1 && layer.GetSlide("gain") is { Slides: true } slide ? slide : null;
        if (gain == null && attack == 0f && release == 0f && wander == 0f && flutter == 0f)
            return;
        var chance = new Chance(take.Seed + 1);
        float level = 1f, mood = 0f, goal = 0f, swell = 1f;
        for (int i = 0; i < sound.Length; i++)
        {
            if (wander > 0f)
            {
                if (i % gust == 0)
                    goal = chance.Next();
                mood += (goal - mood) * 2f / gust;
            }

            if (gain != null && i % STRIDE == 0)
                swell = FromDecibels(gain.At(i / (float)sound.Length, take));
            float edge = MathF.Min(1f, MathF.Min(attack > 0f ? i / attack : 1f, release > 0f ? (sound.Length - i) / release : 1f));
            float beat = flutter > 0f ? 0.5f - 0.5f * MathF.Cos(MathF.Tau * flutter * i) : 1f;
            sound[i] *= level * edge * swell * beat * (1f - wander * mood);
            level *= fade;
        }
    }

    private void Mix(float[] sound, LayerLine layer, float at, float extraGain)
    {
        float gain = FromDecibels((layer.GetSlide("gain") is { Slides: true } ? 0f : layer.Get("gain", 0f, take)) + extraGain);
        float pan = layer.Get("pan", 0f, take);
        float toLeft = right == left ? gain : gain * MathF.Min(1f, 1f - pan);
        float toRight = gain * MathF.Min(1f, 1f + pan);
        int start = (int)(at * Samples.RATE);
        for (int i = 0; i < sound.Length; i++)
        {
            int to = start + i;
            if (to >= left.Length)
            {
                if (!slot.IsLoop)
                    break;
                to %= left.Length;
            }

            left[to] += sound[i] * toLeft;
            if (right != left)
                right[to] += sound[i] * toRight;
        }
    }

    private static void Sum(float[] sum, float[] sound, float at, float gain)
    {
        int start = (int)(at * Samples.RATE);
        for (int i = 0; i < sound.Length && start + i < sum.Length; i++)
            sum[start + i] += sound[i] * gain;
    }

    private Samples Finish()
    {
        if (recipe.Room > 0f)
            Room.Add(left, right, recipe.Room, recipe.Echo, slot.IsLoop);
        CleanUp(left);
        if (right != left)
            CleanUp(right);
        float gain = slot.IsLoop
            ? FromDecibels(slot.Level - Loudness.Measure(left, right))
            : FromDecibels(slot.Level) * GetEvenGain(left, right);
        short[] first = ToShorts(left, gain);
        return new Samples(first, right == left ? first : ToShorts(right, gain));
    }

    /// <summary>Takes out what loudspeakers only rattle with, and lets the end fade.</summary>
    private void CleanUp(float[] sound)
    {
        var rumble = new Filter();
        rumble.Set(LOWEST);
        if (slot.IsLoop)
        {
            // The filter then knows at the start what came before the end.
            for (int i = Math.Max(0, sound.Length - Samples.RATE / 5); i < sound.Length; i++)
                rumble.High(sound[i]);
        }

        float attack = EDGE * 0.25f * Samples.RATE;
        float release = MathF.Max(EDGE * Samples.RATE, MathF.Min(sound.Length * 0.3f, LAST_FADE * Samples.RATE));
        for (int i = 0; i < sound.Length; i++)
        {
            sound[i] = rumble.High(sound[i]);
            if (slot.IsLoop)
                continue;
            float rest = MathF.Min(1f, (sound.Length - 1 - i) / release);
            sound[i] *= MathF.Min(1f, (i + 1) / attack) * rest * (2f - rest);
        }
    }

    /// <summary>
    /// Brings sounds of all kinds to one loudness, so that gains say what the ear hears: short ones may reach 1, dense ones less.
    /// </summary>
    private static float GetEvenGain(float[] left, float[] right) =>
        MathF.Min(1f / GetPeak(left, right), FromDecibels(DENSITY - Loudness.MeasureMoment(left)));

    private static void Scale(float[] sound, float gain)
    {
        for (int i = 0; i < sound.Length; i++)
            sound[i] *= gain;
    }

    private static float GetPeak(float[] left, float[] right)
    {
        float peak = 1e-6f;
        for (int i = 0; i < left.Length; i++)
            peak = MathF.Max(peak, MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i])));
        return peak;
    }

    private static short[] ToShorts(float[] sound, float gain)
    {
        short[] result = new short[sound.Length];
        for (int i = 0; i < sound.Length; i++)
            result[i] = (short)MathF.Round(Bend(sound[i] * gain) * short.MaxValue);
        return result;
    }

    /// <summary>Rounds off the few peaks of a loop that stand above all others.</summary>
    private static float Bend(float x)
    {
        float over = MathF.Abs(x) - KNEE;
        return over <= 0f ? x : MathF.CopySign(KNEE + (CEILING - KNEE) * MathF.Tanh(over / (CEILING - KNEE)), x);
    }

    private static float FromDecibels(float decibels) => MathF.Pow(10f, decibels / 20f);
}
