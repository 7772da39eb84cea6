/*
 * Runs the clock reader at start, announces the outcome through onInitialize and advances the time
 * on each Step. Its own handler listens to that event too: after a failure it waits and starts
 * another round, which announces again, until one succeeds.
 */
namespace com.Qyx.Wexa;

/// <summary>Fetches the time by itself, keeps it running, and tries again while there is no connection.</summary>
public class DailyRewardsManager : SingletonMonoDontDestroy<DailyRewardsManager>, IFrameStep
{
    private const float PAUSE_AFTER_FAILURE = 120f;

    /// <summary>Whether the time could be had, and why not.</summary>
    public static Action<bool, string>? onInitialize;

    public static Action<object>? onClaimPrize;

    public readonly WorldClockReader clock = new() { logFailure = static text => Log.Message("<color=red>" + text + "</color>") };

    protected override void Initialization()
    {
        // Subscribed before the first round, so that its failure is heard.
        onInitialize += OnInitialize;
        Reconect();
    }

    protected override void OnDestroy() => onInitialize -= OnInitialize;

    public void Reconect()
    {
        // With maxRetries at 3, a count of zero allows four requests: the first and three more.
        clock.connectrionRetries = 0;
        FrameTasks.Run(Initialize());
    }

    private IEnumerator Initialize()
    {
        yield return clock.InitializeDate();
        // Cuts the time back to the full minute: 12:34:56 becomes 12:34:00.
        if (!clock.isErrorConnect)
            clock.now = clock.now.AddSeconds(-clock.now.Second);
        // The first argument is true on failure; the message is empty on success.
        onInitialize?.Invoke(clock.isErrorConnect, clock.isErrorConnect ? clock.errorMessage ?? "" : "");
    }

    private void OnInitialize(bool error, string errorMessage)
    {
        if (error)
            FrameTasks.Run(TryAgain());
    }

    private IEnumerator TryAgain()
    {
        // The retry count is not reset here, so once it is used up a later round makes one
        // request.
        yield return Wait.Seconds(PAUSE_AFTER_FAILURE);
        yield return Initialize();
    }

    public void Step(float dt)
    {
        // Until a time was read, now holds no usable value to advance.
        if (clock.isInitialized)
            clock.now = clock.now.AddSeconds(Clock.UnscaledDelta);
    }
}
