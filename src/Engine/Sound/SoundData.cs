using Engine.Host;

namespace Engine.Sound;

/// <summary>What lies behind a clip: where its samples come from, and the samples once they are there.</summary>
internal sealed class SoundData(float length, bool isSteady, Ladder? ladder, Func<Samples> load)
{
    private int isRequested;

    public float Length { get; } = length;

    /// <summary>Every play sounds the same.</summary>
    public bool IsSteady { get; } = isSteady;

    /// <summary>The scale that repeated plays climb, if any.</summary>
    public Ladder? Ladder { get; } = ladder;

    public Samples? Samples { get; private set; }

    public void Request()
    {
        if (Interlocked.Exchange(ref isRequested, 1) == 0)
            ThreadPool.UnsafeQueueUserWorkItem(static sound => sound.Load(), this, preferLocal: false);
    }

    public Samples Render() => load();

    private void Load()
    {
        try
        {
            Samples = load();
        }
        catch (Exception e)
        {
            Log.Error(e);
            Samples = new Samples([0], [0]);
        }
    }
}
