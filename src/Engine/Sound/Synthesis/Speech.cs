/*
 * Turns a line of letters into a sung, wordless voice and adds it to a buffer. Say picks text and
 * tune, has Read turn the signs into mouth states, and stretches their time to fit the buffer.
 * Every STRIDE samples it moves on through the letters and eases the hollows and the pitch towards
 * their goals; for every sample it builds a buzz with breath, sends it through Head and adds
 * filtered noise for the hisses. Head and its Hollows are structs that remember past samples, so
 * they must be changed where they are kept and not through copies.
 */
namespace Engine.Sound;

/// <summary>
/// Voices that say nothing: a buzzing source through the hollows of a head, which move from letter to letter, and a melody
/// of one note a syllable.
/// </summary>
internal static class Speech
{
    /// <summary>
    /// Mouth and pitch are updated 2000 times a second, at 32000 samples.
    /// </summary>
    private const int STRIDE = 16;
    private const float LAST_VOWEL = 1.6f;
    private const float FADE = 0.05f;
    private const float PULSES = 23f;
    private const float LIPS = 0.82f;
    private const float TEETH = 12f;
    private const float AIR = 0.2f;

    /// <summary>
    /// A negative First borrows the hollows of the following letter. A HissPitch with no Hiss makes
    /// a burst, as in 'p', 't' and 'k'; '-' and '.' have neither and also divide syllables.
    /// </summary>
    private static readonly Dictionary<char, Letter> letters = new()
    {
        ['a'] = new(0.13f, 760, 1250, 2450, 1f),
        ['e'] = new(0.12f, 480, 1900, 2550, 1f),
        ['i'] = new(0.11f, 290, 2250, 3000, 0.95f),
        ['o'] = new(0.13f, 500, 850, 2400, 1f),
        ['u'] = new(0.12f, 320, 750, 2250, 1f),
        ['y'] = new(0.12f, 290, 1750, 2150, 0.95f),
        ['m'] = new(0.075f, 240, 950, 2200, 0.45f),
        ['n'] = new(0.065f, 240, 1450, 2500, 0.45f),
        ['l'] = new(0.055f, 350, 1100, 2700, 0.6f),
        ['r'] = new(0.09f, 450, 1250, 1900, 0.75f),
        ['w'] = new(0.055f, 290, 620, 2200, 0.6f),
        ['j'] = new(0.05f, 270, 2200, 2950, 0.7f),
        ['b'] = new(0.035f, 220, 700, 2200, 0.1f),
        ['d'] = new(0.035f, 220, 1700, 2600, 0.1f),
        ['g'] = new(0.035f, 220, 1500, 2000, 0.1f),
        ['z'] = new(0.07f, 260, 1600, 2500, 0.4f, 0.06f, 5500),
        ['h'] = new(0.06f, -1, 0, 0, 0.05f, 0.07f, 1400),
        ['f'] = new(0.07f, -1, 0, 0, 0f, 0.1f, 4200),
        ['c'] = new(0.08f, -1, 0, 0, 0f, 0.2f, 2900),
        ['s'] = new(0.08f, -1, 0, 0, 0f, 0.16f, 5800),
        ['p'] = new(0.05f, -1, 0, 0, 0f, 0f, 700),
        ['t'] = new(0.05f, -1, 0, 0, 0f, 0f, 4200),
        ['k'] = new(0.05f, -1, 0, 0, 0f, 0f, 1900),
        ['-'] = new(0.02f, -1, 0, 0, 0.3f),
        ['.'] = new(0.12f, -1, 0, 0, 0f)
    };

    /// <summary>
    /// Adds to what the buffer holds. The text needs at least one sign, because the first letter is
    /// read before the loop.
    /// </summary>
    public static void Say(Span<float> buffer, LayerLine layer, in Take take)
    {
        string text = Choose(layer.Subject, take.Variant);
        List<Letter> says = Read(text);
        float[] melody = GetMelody(Choose(layer.Tune, take.Variant), layer.Get("pitch", take.Note, take));
        float natural = 0f;
        int syllables = 1;
        // Read returns one letter per sign, so text and says share their index here and below.
        for (int i = 0; i < text.Length; i++)
        {
            natural += says[i].Seconds;
            if (text[i] is '-' or '.')
                syllables++;
        }

        float seconds = buffer.Length / (float)Samples.RATE;
        // Letter time runs at this pace against real time, so that the text ends FADE seconds
        // before the buffer does. Letters of 0.5 seconds in a buffer of 0.3 give 0.5 / 0.25 = 2,
        // twice as fast.
        float pace = natural / MathF.Max(0.05f, seconds - FADE);
        float size = layer.Get("size", 1f, take);
        float rough = layer.Get("rough", 0.1f, take);
        float breath = layer.Get("breath", 0.1f, take);
        float nose = layer.Get("nose", 0.1f, take);
        float vibrato = layer.Get("vibrato", 0.15f, take);
        // Divided by STRIDE because this easing is applied once per STRIDE samples; quick is
        // applied on every sample and is not divided.
        float ease = Ease(layer.Get("glide", 0.035f, take) / STRIDE);
        float slow = Ease(0.02f / STRIDE), quick = Ease(0.008f);

        var chance = new Chance(take.Seed);
        var head = new Head(size, nose);
        var teeth = new Filter();
        Letter letter = says[0];
        (float first, float second, float third) = (letter.First, letter.Second, letter.Third);
        float voice = 0f, hiss = 0f, phase = 0f, step = 0f, wobble = 0f, growl = 1f, hertz = 0f, until = 0f, since = 0f;
        int now = -1, syllable = 0;
        for (int i = 0; i < buffer.Length; i++)
        {
            float time = i / (float)Samples.RATE * pace;
            if (i % STRIDE == 0)
            {
                // At a high pace several short letters can pass in one step. At i = 0 the loop
                // always enters the first letter, which makes text[now] valid further down.
                while (now + 1 < says.Count && time >= until)
                {
                    letter = says[++now];
                    since = until;
                    until += letter.Seconds;
                    if (text[now] is '-' or '.')
                        syllable++;
                    // A burst needs silence before it, so the hiss of the letter before is cut at
                    // once instead of fading.
                    if (letter.IsBurst)
                        hiss = 0f;
                }

                first += (letter.First - first) * slow;
                second += (letter.Second - second) * slow;
                third += (letter.Third - third) * slow;
                head.Set(first, second, third);
                if (letter.HissPitch > 0f)
                    teeth.Set(letter.HissPitch * size, 1.4f);

                // What is left of the melody belongs to the last syllable.
                int note = Math.Min(syllable, melody.Length - 1);
                // Spreads the remaining notes over the current letter. With three notes and one
                // syllable, 40 % into a long letter gives 0 + (int)(3 * 0.4) = 1, the second note.
                // The outer Min holds the last note once the letter is over.
                if (syllable == syllables - 1 && melody.Length > syllables)
                    note = Math.Min(melody.Length - 1, note + (int)((melody.Length - syllable) * (time - since) / MathF.Max(0.05f, until - since)));
                // Zero marks the very first step: the voice starts 8 % below its first note and
                // slides up to it.
                hertz = hertz == 0f ? melody[0] * 0.92f : hertz + (melody[note] - hertz) * ease;
                wobble += (chance.Noise() - wobble) * 0.05f;
                // A vibrato of 1 sways by about a semitone. It grows from nothing in each letter,
                // over an eighth of a second of letter time.
                float wave = MathF.Sin(MathF.Tau * 5.3f * i / Samples.RATE) * vibrato * 0.059f * MathF.Min(1f, (time - since) * 8f);
                step = hertz * (1f + wobble * (0.03f + 0.2f * rough) + wave) / Samples.RATE;
            }

            bool isOver = time >= until;
            float strength = isOver ? 0f : letter.Voice;
            // Rolls the tongue: PULSES times a second the voice drops to a quarter for a little
            // under half the beat.
            if (text[now] == 'r')
                strength *= MathF.Sin(MathF.Tau * PULSES * i / Samples.RATE) > -0.2f ? 1f : 0.25f;
            voice += (strength - voice) * quick;
            // GetHiss is given the letter time left, since a burst sounds only in the last 0.014
            // seconds of its letter. Hiss follows about three times as fast as voice, or so short
            // a burst would hardly be heard.
            hiss += ((isOver ? 0f : GetHiss(letter, until - time)) - hiss) * quick * 3f;
            phase += step;
            if (phase >= 1f)
            {
                phase -= 1f;

                // A rough voice misses every other beat a little.
                growl = growl < 1f ? 1f : 1f - rough * (0.35f + 0.65f * chance.Next());
            }

            float noise = chance.Noise();
            // A saw with its corner rounded, plus breath that is twice as strong in the second
            // half of each wave, so that it pulses with the voice.
            float source = (2f * phase - 1f - Waves.Smooth(phase, step)) * growl + noise * breath * (phase > 0.5f ? 1.6f : 0.8f);
            buffer[i] += head.Sound(source * voice) + teeth.Band(noise) * hiss * TEETH;
        }
    }

    /// <summary>
    /// The part of the remaining distance to cover per call, so that about 63 % is covered after
    /// the given time. For 0.008 seconds, or 256 samples, it is about 0.0039; 0 seconds give 1, a
    /// jump.
    /// </summary>
    private static float Ease(float seconds) => 1f - MathF.Exp(-1f / (seconds * Samples.RATE));

    /// <summary>
    /// Alternatives are divided by '|' and taken in turn: variant 4 of three choices is index 1.
    /// </summary>
    private static string Choose(string text, int variant)
    {
        string[] choices = text.Split('|');
        return choices[variant % choices.Length];
    }

    /// <summary>
    /// A tune such as 0/2/4 lists steps from the pitch, one a syllable. A part that is no whole
    /// number throws.
    /// </summary>
    private static float[] GetMelody(string tune, float pitch) =>
        [.. tune.Split('/').Select(step => int.TryParse(step, out int steps) ? Scale.Step(pitch, steps) : throw new FormatException(step + " is no step"))];

    /// <summary>Lips and tongue that were closed open with a short burst.</summary>
    private static float GetHiss(in Letter letter, float left) => !letter.IsBurst ? letter.Hiss : left < 0.014f ? 0.5f : 0f;

    private static List<Letter> Read(string text)
    {
        var says = new List<Letter>();
        foreach (char sign in text)
            says.Add(letters.TryGetValue(sign, out Letter letter) ? letter : throw new FormatException("no voice for " + sign));

        // The mouth is on its way to the next vowel already while the teeth hiss.
        (float first, float second, float third) = (500f, 1300f, 2400f);
        // Runs backwards so that hollows pass through several consonants: in "ska" the k takes
        // those of the a, and the s takes them from the k. Signs at the end with nothing to borrow
        // get the neutral start values.
        for (int i = says.Count - 1; i >= 0; i--)
        {
            if (says[i].First < 0f)
                says[i] = says[i] with { First = first, Second = second, Third = third };
            (first, second, third) = (says[i].First, says[i].Second, says[i].Third);
        }

        // The last vowel is held longer, an 'a' for 0.13 * 1.6 = 0.208 seconds. Say sums the
        // lengths after this, so the pace allows for it.
        int last = text.LastIndexOfAny(['a', 'e', 'i', 'o', 'u', 'y']);
        if (last >= 0)
            says[last] = says[last] with { Seconds = says[last].Seconds * LAST_VOWEL };
        return says;
    }

    /// <summary>One state of the mouth. A negative first hollow keeps those of the next vowel.</summary>
    private readonly record struct Letter(float Seconds, float First, float Second, float Third, float Voice, float Hiss = 0f, float HissPitch = 0f)
    {
        public bool IsBurst => Hiss == 0f && HissPitch > 0f;
    }

    /// <summary>Five hollows, one behind the other, and a nose beside them.</summary>
    private struct Head(float size, float nose)
    {
        private Hollow first, second, third;
        private Filter air = Soften(4500f * size);
        private float before;
        private Hollow fourth = new(3400f * size, 220f * size), fifth = new(4400f * size, 300f * size);
        private Hollow nostrils = new(1050f * size, 130f);

        private static Filter Soften(float pitch)
        {
            var filter = new Filter();
            filter.Set(pitch);
            return filter;
        }

        /// <summary>
        /// Must run before the first Sound, because the first three hollows are silent until they
        /// are set. Size moves the pitches but not these widths; more nose widens the first hollow.
        /// </summary>
        public void Set(float firstPitch, float secondPitch, float thirdPitch)
        {
            first.Set(firstPitch * size, 70f + 120f * nose);
            second.Set(secondPitch * size, 95f);
            third.Set(thirdPitch * size, 140f);
        }

        public float Sound(float breath)
        {
            // Open lips let high notes out more easily.
            float source = (breath - LIPS * before) * 3f;
            before = breath;
            // The order is a chain, each hollow ringing from the output of the one before.
            float mouth = fifth.Ring(fourth.Ring(third.Ring(second.Ring(first.Ring(source)))));
            return mouth + nostrils.Ring(source) * nose * 0.25f + air.Low(source) * AIR;
        }
    }

    /// <summary>
    /// A resonator fed by its own last two outputs. Set leaves those outputs alone, so the pitch
    /// can move while it sounds.
    /// </summary>
    private struct Hollow
    {
        private float a, b, c, y1, y2;

        public Hollow(float pitch, float width) => Set(pitch, width);

        public void Set(float pitch, float width)
        {
            float radius = MathF.Exp(-MathF.PI * width / Samples.RATE);
            c = -radius * radius;
            // The pitch is held below half the sample rate, at 14720 Hz at most.
            b = 2f * radius * MathF.Cos(MathF.Tau * MathF.Min(pitch, 0.46f * Samples.RATE) / Samples.RATE);
            // Keeps a constant input at its own level, whatever the pitch and width.
            a = 1f - b - c;
        }

        public float Ring(float x)
        {
            float y = a * x + b * y1 + c * y2;
            (y2, y1) = (y1, y);
            return y;
        }
    }
}
