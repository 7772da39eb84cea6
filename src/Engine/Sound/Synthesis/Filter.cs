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
        Step(x, out _, out float low);
        return low;
    }

    public float High(float x)
    {
        Step(x, out float band, out float low);
        return x - damping * band - low;
    }

    /// <summary>Lets the frequency itself through unchanged.</summary>
    public float Band(float x)
    {
        Step(x, out float band, out _);
        return damping * band;
    }

    private void Step(float x, out float band, out float low)
    {
        float rest = x - state2;
        band = a1 * state1 + a2 * rest;
        low = state2 + a2 * state1 + a3 * rest;
        state1 = 2f * band - state1;
        state2 = 2f * low - state2;
    }
}
