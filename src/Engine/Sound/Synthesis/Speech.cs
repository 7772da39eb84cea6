namespace Engine.Sound;

/// <summary>
/// Voices that say nothing: a buzzing source through the hollows of a mouth, which moves from letter to letter.
/// </summary>
internal static class Speech
{
    private const int STRIDE = 16;
    private const float LAST_VOWEL = 1.5f;

    /// <summary>One state of the mouth. A negative first formant keeps that of the next vowel.</summary>
    private readonly record struct Shape(float Seconds, float First, float Second, float Voice, float Hiss, float HissPitch);

    private static readonly Dictionary<char, Shape> letters = new()
    {
        ['a'] = new(0.13f, 800, 1250, 1f, 0, 0),
        ['e'] = new(0.12f, 480, 1950, 1f, 0, 0),
        ['i'] = new(0.11f, 300, 2300, 0.9f, 0, 0),
        ['o'] = new(0.13f, 480, 880, 1f, 0, 0),
        ['u'] = new(0.12f, 330, 720, 0.9f, 0, 0),
        ['m'] = new(0.07f, 250, 1000, 0.4f, 0, 0),
        ['n'] = new(0.06f, 250, 1500, 0.4f, 0, 0),
        ['l'] = new(0.05f, 360, 1100, 0.6f, 0, 0),
        ['r'] = new(0.05f, 430, 1300, 0.6f, 0, 0),
        ['w'] = new(0.05f, 290, 620, 0.6f, 0, 0),
        ['j'] = new(0.05f, 270, 2250, 0.6f, 0, 0),
        ['b'] = new(0.035f, 250, 700, 0.12f, 0, 0),
        ['d'] = new(0.035f, 250, 1700, 0.12f, 0, 0),
        ['g'] = new(0.035f, 250, 1500, 0.12f, 0, 0),
        ['h'] = new(0.06f, -1, 0, 0.05f, 0.35f, 1400),
        ['f'] = new(0.07f, -1, 0, 0f, 0.25f, 4200),
        ['s'] = new(0.08f, -1, 0, 0f, 0.45f, 6500),
        ['p'] = new(0.05f, -1, 0, 0f, 0f, 700),
        ['t'] = new(0.05f, -1, 0, 0f, 0f, 4200),
        ['k'] = new(0.05f, -1, 0, 0f, 0f, 1900),
        ['-'] = new(0.02f, -1, 0, 0.25f, 0, 0),
        ['.'] = new(0.12f, -1, 0, 0f, 0, 0)
    };

    public static float GetLength(LayerLine layer, in Take take)
    {
        float seconds = 0.06f;
        foreach (Shape shape in Read(layer.Subject, take.Variant))
            seconds += shape.Seconds;
        return seconds / layer.Get("speed", 1f, take);
    }

    public static void Say(Span<float> buffer, LayerLine layer, in Take take)
    {
        Number? pitch = layer.GetSlide("pitch");
        float size = layer.Get("size", 1f, take);
        float rough = layer.Get("rough", 0.1f, take);
        float breath = layer.Get("breath", 0.1f, take);
        float speed = layer.Get("speed", 1f, take);
        List<Shape> shapes = Read(layer.Subject, take.Variant);

        var chance = new Chance(take.Seed);
        Filter throat = new(), mouth = new(), nose = new(), teeth = new(), soft = new();
        nose.Set(2750f * size, 9f);
        soft.Set(2600f * size);
        float slow = 1f - MathF.Exp(-STRIDE / (0.022f * Samples.RATE));
        float quick = 1f - MathF.Exp(-1f / (0.009f * Samples.RATE));
        (float first, float second) = (shapes[0].First, shapes[0].Second);
        float voice = 0f, hiss = 0f, phase = 0f, step = 0f, wobble = 0f, growl = 1f;
        int now = -1;
        float until = 0f;
        Shape shape = shapes[0];
        for (int i = 0; i < buffer.Length; i++)
        {
            float time = i / (float)Samples.RATE * speed;
            if (i % STRIDE == 0)
            {
                while (now + 1 < shapes.Count && time >= until)
                {
                    shape = shapes[++now];
                    until += shape.Seconds;
                    if (shape is { Voice: 0f, Hiss: 0f, HissPitch: > 0f })
                        hiss = 0f;
                }

                first += (shape.First - first) * slow;
                second += (shape.Second - second) * slow;
                throat.Set(first * size, 6f);
                mouth.Set(second * size, 9f);
                if (shape.HissPitch > 0f)
                    teeth.Set(shape.HissPitch * size, 1.4f);
                wobble += (chance.Noise() - wobble) * 0.05f;
                float hertz = pitch?.At(i / (float)buffer.Length, take) ?? 200f;
                hertz *= 1f + wobble * (0.03f + 0.25f * rough) + 0.012f * MathF.Sin(MathF.Tau * 5.2f * time);
                step = hertz / Samples.RATE;
            }

            bool isOver = time >= until;
            voice += ((isOver ? 0f : shape.Voice) - voice) * quick;
            hiss += ((isOver ? 0f : GetHiss(shape, until - time)) - hiss) * quick * 3f;
            phase += step;
            if (phase >= 1f)
            {
                phase -= 1f;

                // A rough voice misses every other beat a little.
                growl = growl < 1f ? 1f : 1f - rough * (0.4f + 0.6f * chance.Next());
            }

            float noise = chance.Noise();
            float source = soft.Low((2f * phase - 1f - Waves.Smooth(phase, step)) * growl + noise * breath * 1.5f) * voice;
            buffer[i] += throat.Band(source) + mouth.Band(source) * 0.7f + nose.Band(source) * 0.3f + source * 0.06f
                + teeth.Band(noise) * hiss;
        }
    }

    /// <summary>Lips and tongue that were closed open with a short burst.</summary>
    private static float GetHiss(in Shape shape, float left) =>
        shape.Hiss > 0f || shape.HissPitch == 0f ? shape.Hiss : left < 0.014f ? 0.9f : 0f;

    private static List<Shape> Read(string subject, int variant)
    {
        string[] choices = subject.Split('|');
        string text = choices[variant % choices.Length];
        var shapes = new List<Shape>();
        foreach (char letter in text)
            shapes.Add(letters.TryGetValue(letter, out Shape shape) ? shape : throw new FormatException("no voice for " + letter));

        // The mouth is on its way to the next vowel already while the teeth hiss.
        (float first, float second) = (500f, 1200f);
        for (int i = shapes.Count - 1; i >= 0; i--)
        {
            if (shapes[i].First < 0f)
                shapes[i] = shapes[i] with { First = first, Second = second };
            (first, second) = (shapes[i].First, shapes[i].Second);
        }

        int last = text.LastIndexOfAny(['a', 'e', 'i', 'o', 'u']);
        if (last >= 0)
            shapes[last] = shapes[last] with { Seconds = shapes[last].Seconds * LAST_VOWEL };
        return shapes;
    }
}
