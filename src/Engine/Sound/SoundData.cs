using Engine.Host;

namespace Engine.Sound;

/// <summary>What lies behind a clip: where its samples come from, and the samples while they are wanted.</summary>
internal sealed class SoundData(float length, Func<Samples> load)
{
    private const long MEMORY = 48 << 20;
    private const double REST = 30;
    private const float LONG = 15f;

    private static readonly List<SoundData> loaded = [];
    private static long size;

    private int isRequested;
    private float side = 1f;

    public float Length { get; } = length;

    /// <summary>Every play sounds the same.</summary>
    public bool IsSteady { get; init; }

    /// <summary>Made while the game starts.</summary>
    public bool IsEarly { get; init; }

    /// <summary>The scale that repeated plays climb, if any.</summary>
    public Ladder? Ladder { get; init; }

    public Samples? Samples { get; private set; }

    /// <summary>The mixer's time when it was last heard or asked for.</summary>
    public double LastUse { get; set; }

    /// <summary>Has the samples made in the background; long music waits for the sounds that everybody hears first.</summary>
    public void Request()
    {
        LastUse = Mixer.Time;
        if (Interlocked.Exchange(ref isRequested, 1) != 0)
            return;
        if (Length > LONG)
            Sounds.Early.ContinueWith(_ => LoadLong(), TaskScheduler.Default);
        else
            ThreadPool.UnsafeQueueUserWorkItem(static sound => sound.Load(), this, preferLocal: false);
    }

    /// <summary>The same in the caller's time.</summary>
    public void Prepare()
    {
        LastUse = Mixer.Time;
        if (Interlocked.Exchange(ref isRequested, 1) == 0)
            Load();
    }

    public Samples Render() => load();

    /// <summary>A number about 1, on the other side of it than the last: two plays in a row never sound the same.</summary>
    public float GetChance(float most)
    {
        side = -side;
        return 1f + side * most * (0.25f + 0.75f * Random.Shared.NextSingle());
    }

    /// <summary>Music leaves many megabytes of shavings, which a game that allocates nothing would keep for long.</summary>
    private void LoadLong()
    {
        Load();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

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

        lock (loaded)
        {
            loaded.Add(this);
            size += Samples.Size;
            while (size > MEMORY && loaded.MinBy(static sound => sound.LastUse) is { } oldest && oldest.LastUse < Mixer.Time - REST)
                oldest.Forget();
        }
    }

    private void Forget()
    {
        loaded.Remove(this);
        size -= Samples!.Size;
        Samples = null;
        isRequested = 0;
    }
}
