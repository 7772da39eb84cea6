namespace Engine.Sound;

/// <summary>A two-pole filter whose frequency may change while it runs.</summary>
internal struct Filter
{
    private float a1, a2, a3, damping;
    private float state1, state2;

    /// <param name="sharpness">0.7 is flat; more rings at the frequency.</param>
    public void Set(float frequency, float sharpness = 0.707f)
    {
        float g = MathF.Tan(MathF.PI * Math.Clamp(frequency, 10f, Samples.RATE * 0.47f) / Samples.RATE);
        damping = 1f / sharpness;
        a1 = 1f / (1f + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public float Low(float x)
    {
        Run(new Span<float>(ref x), 0f, 0f, 1f);
        return x;
    }

    public float Band(float x)
    {
        Run(new Span<float>(ref x), 0f, damping, 0f);
        return x;
    }

    public void Low(Span<float> sound) => Run(sound, 0f, 0f, 1f);

    public void High(Span<float> sound) => Run(sound, 1f, -damping, -1f);

    /// <summary>Lets the frequency itself through unchanged.</summary>
    public void Band(Span<float> sound) => Run(sound, 0f, damping, 0f);

    /// <summary>Each sample becomes a mixture of itself and of what the filter makes of it.</summary>
    private void Run(Span<float> sound, float ofItself, float ofBand, float ofLow)
    {
        (float c1, float c2, float c3) = (a1, a2, a3);
        (float s1, float s2) = (state1, state2);
        foreach (ref float sample in sound)
        {
            float rest = sample - s2;
            float band = c1 * s1 + c2 * rest;
            float low = s2 + c2 * s1 + c3 * rest;
            s1 = 2f * band - s1;
            s2 = 2f * low - s2;
            sample = ofItself * sample + ofBand * band + ofLow * low;
        }

        (state1, state2) = (s1, s2);
    }
}
