/*
 * Renders one clip into samples. Render makes a Renderer for a single call, adds the layers of the
 * clip's recipe to the left and right buffers, and then lets Finish add the room, filter and set
 * the level. Add chooses the way: AddEndless for layers that go on through a loop, AddNotes for
 * written notes, AddCopies for the rest, and all three hand their sounds to Mix. Recipes within
 * recipes go through Play, which sums into a buffer of its own. When no layer has a pan, left and
 * right are one array, which must not be processed twice.
 */
namespace Engine.Sound;

/// <summary>Turns a row of the table into samples.</summary>
internal sealed class Renderer
{
    private const float EDGE = 0.002f;
    private const float LAST_FADE = 0.15f;
    private const float SEAM = 0.25f;
    private const float LOWEST = 40f;
    private const float LONG = 8f;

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
        // The place in the list changes the seed, so layers do not share their chance; moving a
        // layer can change its sound.
        Take own = take with { Seed = take.Seed + (uint)index * 104729u };
        // The "or" belongs to the pattern, so all the conditions apply to each of the four kinds.
        // A layer with a length or decay ends by itself and is placed as copies.
        bool isEndless = slot.IsLoop && layer.Kind is LayerKind.Tone or LayerKind.Noise or LayerKind.Crackle or LayerKind.Bubbles
            && !layer.Has("length") && !layer.Has("decay");
        if (isEndless)
            AddEndless(layer, index, own);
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
        Number? gain = times > 1 ? GetSlidingGain(layer) : null;
        var chance = new Chance(take.Seed + 3);
        float at = start;
        for (int i = 0; i < times; i++)
        {
            Take copy = i == 0 ? take : take with { Seed = take.Seed + (uint)i * 15485863u };
            // One copy to each equal part of the time, within its first nine tenths: with 10 s
            // from 0 and 5 copies, the third starts between 4 and 5.8 s.
            if (strewn > 0)
                at = start + (i + 0.9f * chance.Next()) * (take.Hold - start) / strewn;
            // With one copy gain is null, so the division by zero is never reached. Later copies
            // are up to 2 dB softer than written.
            add(Play(layer, copy), at, (gain?.At(i / (times - 1f), take) ?? 0f) - (i == 0 ? 0f : 2f * chance.Next()));
            at += GetPause(layer, take, i, times) * (1f + 0.04f * chance.Noise());
        }
    }

    /// <summary>
    /// With several copies AddCopies reads the slide once for each; with a single one Play hands it
    /// to Shaping.Shape. Doing both would count it twice.
    /// </summary>
    private static Number? GetSlidingGain(LayerLine layer) => layer.GetSlide("gain") is { Slides: true } gain ? gain : null;

    /// <summary>Decibels; what slides is done elsewhere.</summary>
    private static float GetGain(LayerLine layer, in Take take) => GetSlidingGain(layer) == null ? layer.Get("gain", 0f, take) : 0f;

    private static int GetTimes(LayerLine layer, in Take take) =>
        Math.Max(1, (int)MathF.Max(layer.Get("scatter", 0f, take), layer.Get("times", 1f, take)));

    /// <summary>
    /// Between the copies lie times - 1 pauses, so the slide ends with the last of them: for 5
    /// copies, i / 3 runs from 0 to 1.
    /// </summary>
    private static float GetPause(LayerLine layer, in Take take, int i, int times) =>
        layer.GetSlide("every")?.At(i / MathF.Max(1f, times - 2f), take) ?? 0.1f;

    /// <summary>Plays what is written once for each pitch and length, and sets copies of it in time.</summary>
    private void AddNotes(LayerLine layer, in Take take, float beats, Action<float[], float, float> add)
    {
        // Without beats, a beat is one second. A Hold of 8 s with 16 beats gives 0.5 s.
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
                    // The same array is added again for every later note of this name and length,
                    // so add must only read it.
                    played[(name, steps)] = note = Play(book.Recipes[layer.Subject], take with { Note = pitch * shift, Hold = steps * step });
                }

                add(note, at, gain);
            }
        }
    }

    /// <summary>
    /// A layer that goes on all the time: its end runs on under its beginning. Long loops repeat it, each layer in another
    /// rhythm, so that nobody notices.
    /// </summary>
    private void AddEndless(LayerLine layer, int index, in Take take)
    {
        int turns = 1;
        if (take.Hold > LONG && !layer.Has("count"))
        {
            // A Hold of 32 s starts at 4 turns for layer 0 and 5 for layer 1, then goes up to a
            // number that divides the buffer, so that the last turn ends exactly where the loop
            // does.
            turns = (int)(take.Hold / LONG) + index % 3;
            while (left.Length % turns != 0)
                turns++;
        }

        int length = left.Length / turns;
        int seam = (int)(length * SEAM);
        float[] sound = new float[length + seam];
        Fill(sound, layer, take);
        Shaping.Colour(sound, layer, take);
        Shaping.Shape(sound, layer, GetSlidingGain(layer), isEndless: true, take);
        bool isTone = layer.Kind == LayerKind.Tone;
        for (int i = 0; i < seam; i++)
        {
            // At i = 0 only the run-on counts, and it follows the last sample that is kept, so the
            // loop closes without a step. Stretches of a tone are alike and add by amplitude;
            // those of noise are unrelated and add by power, so the roots keep the middle from
            // dipping.
            float share = i / (float)seam;
            sound[i] = isTone
                ? sound[i] * share + sound[length + i] * (1f - share)
                : sound[i] * MathF.Sqrt(share) + sound[length + i] * MathF.Sqrt(1f - share);
        }

        Array.Resize(ref sound, length);
        Levels.MakeEven(sound);
        for (int i = 0; i < turns; i++)
            Mix(sound, layer, i * length / (double)Samples.RATE, 0f);
    }

    private float GetLength(LayerLine layer, in Take take)
    {
        if (layer.Has("length"))
            return layer.Get("length", 0f, take);
        float left = MathF.Max(0.01f, take.Hold - layer.Get("at", 0f, take));
        // A hit or pluck may ring on past Hold, while bubbles are cut to the time left. Use goes
        // down into another recipe, so recipes must not use each other in a circle.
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
            // AddCopies stretches a pause by up to 4 %, so the longest is assumed: of 3 copies
            // every 0.2 s, the last starts by 0.416 s.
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
            float gain = GetGain(layer, own);
            Action<float[], float, float> add = (sound, at, extraGain) => Sum(sum, sound, at, Levels.FromDecibels(extraGain + gain));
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
        Shaping.Colour(sound, layer, take);
        Shaping.Shape(sound, layer, GetTimes(layer, take) == 1 ? GetSlidingGain(layer) : null, isEndless: false, take);
        // Comes last because colour and shape change the level; a layer's gain then starts from
        // the same loudness whatever the sound is made of.
        Levels.MakeEven(sound);
        return sound;
    }

    /// <summary>
    /// Use and Notes have no case, as Play and AddNotes deal with them. Bodies add to the array, so
    /// it must come in cleared.
    /// </summary>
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

    private void Mix(float[] sound, LayerLine layer, double at, float extraGain)
    {
        // Gain and pan are read with the clip's take, not the copy's, so all copies and notes of a
        // layer share them.
        float gain = Levels.FromDecibels(GetGain(layer, take) + extraGain);
        float pan = layer.Get("pan", 0f, take);
        float toLeft = right == left ? gain : gain * MathF.Min(1f, 1f - pan);
        float toRight = gain * MathF.Min(1f, 1f + pan);
        // Rounded, since the seconds from AddEndless may come back a hair below the whole sample,
        // and cutting would set that turn one sample early.
        int start = (int)Math.Round(at * Samples.RATE);
        for (int i = 0; i < sound.Length; i++)
        {
            int to = start + i;
            if (to >= left.Length)
            {
                if (!slot.IsLoop)
                    break;
                // What rings past the end of a loop is heard at its start.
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
        // For a loop, Level is the loudness to reach: -20 wanted and -26 measured give 6 dB. Other
        // sounds are made even first, and Level is then added to that.
        float gain = slot.IsLoop
            ? Levels.FromDecibels(slot.Level - Loudness.Measure(left, right))
            : Levels.FromDecibels(slot.Level) * Levels.GetEvenGain(left, right);
        short[] first = Levels.ToShorts(left, gain);
        return new Samples(first, right == left ? first : Levels.ToShorts(right, gain));
    }

    /// <summary>Takes out what loudspeakers only rattle with, and lets the end fade.</summary>
    private void CleanUp(float[] sound)
    {
        var rumble = new Filter();
        rumble.Set(LOWEST);
        if (slot.IsLoop)
        {
            // The filter then knows at the start what came before the end.
            float[] end = sound[Math.Max(0, sound.Length - Samples.RATE / 5)..];
            // The range is a copy, so this changes only the filter's state; the sound itself is
            // filtered once, below.
            rumble.High(end);
        }

        rumble.High(sound);
        if (slot.IsLoop)
            return;

        float attack = EDGE * 0.25f * Samples.RATE;
        // The fade takes 0.15 s, or 30 % of a sound shorter than 0.5 s, but no less than 2 ms: 0.2
        // s of sound fades for 0.06 s.
        float release = MathF.Max(EDGE * Samples.RATE, MathF.Min(sound.Length * 0.3f, LAST_FADE * Samples.RATE));
        for (int i = 0; i < sound.Length; i++)
        {
            // Reaches 0 at the last sample. The curve leaves 1 without a bend and stands at 0.75
            // half way.
            float rest = MathF.Min(1f, (sound.Length - 1 - i) / release);
            sound[i] *= MathF.Min(1f, (i + 1) / attack) * rest * (2f - rest);
        }
    }
}
