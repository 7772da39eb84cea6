namespace Engine.Sound;

/// <summary>One play of a sound, from its start to its end. The mixer owns it; every access holds the mixer's lock.</summary>
internal sealed class Voice(SoundData sound, float step, float loudness)
{
    public SoundData Sound { get; } = sound;

    /// <summary>The source's volume.</summary>
    public float Volume = 1f;

    /// <summary>Seconds until it starts.</summary>
    public double Delay;

    /// <summary>Seconds of the clip.</summary>
    public double Position;

    public bool IsLoop;

    /// <summary>It was stopped and fades away within one block, so that nothing clicks.</summary>
    public bool IsStopping;

    public bool HasEnded { get; set; }

    private float level = -1f;

    /// <summary>Moves on without making a sound.</summary>
    public void Skip(double seconds)
    {
        Delay -= seconds;
        if (Delay > 0)
            return;
        Position += Math.Min(seconds, -Delay) * step;
        Delay = 0;
        EndOrRepeat(Sound.Length);
    }

    /// <summary>Adds the next samples to the block, left and right in turn.</summary>
    public void Mix(Span<float> block)
    {
        // What began without a device has no samples yet.
        Sound.Request();
        int frames = block.Length / 2;
        int start = (int)Math.Min(frames, Delay * Samples.RATE);
        Delay = Math.Max(0, Delay - frames / (double)Samples.RATE);
        float goal = IsStopping ? 0f : Volume * loudness;
        if (start < frames && Sound.Samples is { } samples)
        {
            if (level < 0f)
                level = Position > 0 ? 0f : goal;
            Mix(block, start, samples, (goal - level) / frames);
            EndOrRepeat(samples.Count / (double)Samples.RATE);
            level = goal;
        }

        HasEnded |= IsStopping;
    }

    private void Mix(Span<float> block, int start, Samples samples, float change)
    {
        (short[] left, short[] right) = (samples.Left, samples.Right);
        double place = Position * Samples.RATE;
        float now = level;
        for (int i = start * 2; i < block.Length; i += 2)
        {
            int at = (int)place;
            if (at >= left.Length)
            {
                if (!IsLoop)
                    break;
                place %= left.Length;
                at = (int)place;
            }

            int next = at + 1 < left.Length ? at + 1 : IsLoop ? 0 : at;
            float part = (float)(place - at);
            float gain = now / short.MaxValue;
            block[i] += (left[at] + (left[next] - left[at]) * part) * gain;
            block[i + 1] += (right[at] + (right[next] - right[at]) * part) * gain;
            place += step;
            now += change;
        }

        Position = place / Samples.RATE;
    }

    private void EndOrRepeat(double length)
    {
        if (Position < length)
            return;
        if (IsLoop && length > 0)
            Position %= length;
        else
            HasEnded = true;
    }
}
