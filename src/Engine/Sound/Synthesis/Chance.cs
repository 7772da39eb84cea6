namespace Engine.Sound;

/// <summary>Random numbers that are the same in every run.</summary>
internal struct Chance(uint seed)
{
    private uint state = seed * 747796405u + 2891336453u | 1u;

    /// <summary>From 0 to 1.</summary>
    public float Next() => (Turn() >> 8) / (float)(1 << 24);

    /// <summary>From -1 to 1.</summary>
    public float Noise() => (int)Turn() / 2147483648f;

    private uint Turn()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state;
    }
}
