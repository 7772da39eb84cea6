/*
 * Keeps the last lines of the log and shows them through a few reused rows. Init finds the console
 * in the scene, and Initalize builds it, reads the saved flags and opens the feed. From then on
 * Take files each line in logs and, if its kind is switched on, in filteredlogs, while Step
 * notices through lastLogCount that the list has changed and calls Rebuild. UpdateLogs then fills
 * the rows with the entries around the scroll position. filteredlogs holds the entries of logs
 * that pass IsShown, in the same order.
 */
using DevTools;
using Engine.Host;
using Engine.Scene;

namespace DConsole;

/// <summary>
/// A small console over the game: its newest line, or a list with filters. It shows nothing until <see cref="Init"/>, and
/// the game's start takes it away.
/// </summary>
public partial class DLogConsole : Behaviour, IFrameStep
{
    public class Log(string condition, string stackTrace, LogKind type)
    {
        public readonly string condition = condition, stackTrace = stackTrace;
        public readonly LogKind type = type;
    }

    public const float perObjectSize = 33.3f;

    private const float MARGIN = perObjectSize / 2f + 5f;
    private const float AT_END = 0.999f;

    public static readonly string s_isOpened = "s_isOpened", s_isExpanded = "s_isExpanded";
    public static readonly string s_isInfosOn = "s_isInfosOn", s_isWarningsOn = "s_isWarningsOn", s_isErrorsOn = "s_isErrorsOn";

    public static DLogConsole? instance;
    public static bool isOpen;

    // The last one made; the scene holds it.
    private static DLogConsole? inScene;

    public float compactHeight = 50f;
    public List<DLog> logObjects = [];
    public bool isExpanded;
    public int logCountToShow = 6;
    public List<Log> logs = [], filteredlogs = [];
    /// <summary>
    /// Length of filteredlogs at the last Rebuild, or -1 to force another.
    /// </summary>
    public int lastLogCount;

    /// <summary>0 at the top of the list, 1 at its end.</summary>
    public float currentScroll, lastScroll;

    public float expandedHeight = 400f;
    public Log? selectedLog;
    public bool isInfosOn, isWarningsOn, isErrorsOn;
    public int numInfos, numWarnings, numErrors;
    public bool isInitialized;

    private LogFeed? feed;

    public DLogConsole() => inScene = this;

    public static void Init()
    {
        instance = Find();
        instance?.Initalize();
    }

    public static void Kill()
    {
        Find()?.Node.Destroy();
        inScene = null;
    }

    public static void Open() => instance?.Button_OnOpenClick();

    private static DLogConsole? Find()
    {
        if (inScene is { IsDestroyed: false })
            return inScene;
        // Written out in full because Log alone means the nested class here.
        Engine.Host.Log.Error("There is not any instance use prefab from assets");
        return null;
    }

    private void Initalize()
    {
        // Has to come first, since the calls below set heights, colours and visibility on the
        // nodes it makes.
        LayOut();
        isExpanded = Read(s_isExpanded, 0);
        (isInfosOn, isWarningsOn, isErrorsOn) = (Read(s_isInfosOn, 1), Read(s_isWarningsOn, 1), Read(s_isErrorsOn, 1));
        SetOpen(Read(s_isOpened, 0));
        // 50 + 6 * 33.3 + 20 gives 269.8, which replaces the initial 400 and must be set before
        // SetExpanse uses it.
        expandedHeight = compactHeight + logCountToShow * perObjectSize + 20f;
        SetExpanse();
        CalculateScrollSize();
        feed = new LogFeed(Take);
        lastLogCount = -1;
        ColourToggles();
        isInitialized = true;
    }

    /// <summary>
    /// Without this the log's event would go on holding the console and sending it lines; feed is
    /// null if Init never ran.
    /// </summary>
    protected override void OnDestroy() => feed?.Dispose();

    private static bool Read(string key, int fallback) => Outside.Preferences.GetInt(key, fallback) == 1;

    private static void Write(string key, bool value) => Outside.Preferences.SetInt(key, value ? 1 : 0);

    private void Take(string message, string stackTrace, LogKind type)
    {
        var log = new Log(message, stackTrace, type);
        logs.Add(log);
        _ = GetKind(type) switch { 0 => numInfos++, 1 => numWarnings++, _ => numErrors++ };
        if (IsShown(log))
            filteredlogs.Add(log);
        if (logs.Count <= LogFeed.MOST)
            return;
        // The 501st line pushes the oldest out of both lists; Remove does nothing if a filter had
        // left it out.
        filteredlogs.Remove(logs[0]);
        logs.RemoveAt(0);
        // One line added and one removed can leave the count as it was, so the rebuild is forced.
        lastLogCount = -1;
    }

    private static int GetKind(LogKind type) => type switch { LogKind.Message => 0, LogKind.Warning => 1, _ => 2 };

    private bool IsShown(Log log) => GetKind(log.type) switch { 0 => isInfosOn, 1 => isWarningsOn, _ => isErrorsOn };

    public void Step(float dt)
    {
        // Until LayOut has run, mainLog and the other nodes used below are null.
        if (!isInitialized)
            return;
        mainLog.Active = !isExpanded && filteredlogs.Count > 0;
        if (mainLog.Active && mainLog.log != filteredlogs[^1])
            mainLog.SetLog(filteredlogs[^1]);
        if (!isExpanded)
            return;
        // The rows have to fit the list before the scroll handler indexes into it.
        if (filteredlogs.Count != lastLogCount)
            Rebuild();
        Scroll_OnValueChanged(new Vector2(0f, scrollRect.VerticalPosition));
        infoToggleText.Text = $"I({numInfos})";
        warningToggleText.Text = $"W({numWarnings})";
        errorToggleText.Text = $"E({numErrors})";
    }

    // A list that stood at its end stays there.
    private void Rebuild()
    {
        lastLogCount = filteredlogs.Count;
        SpawnLogs();
        CalculateScrollSize();
        // lastScroll still tells where the list stood before its height changed; for the view, 0
        // is the end.
        if (lastScroll >= AT_END)
            scrollRect.VerticalPosition = 0f;
        UpdateLogs();
    }

    private void CalculateScrollSize() => scrollRect.Content!.Height = GetScrollHeight();

    public float GetScrollHeight() => filteredlogs.Count * perObjectSize + MARGIN;

    private void SpawnLogs()
    {
        int count = Math.Min(filteredlogs.Count, logCountToShow);
        while (logObjects.Count > count)
        {
            logObjects[^1].Destroy();
            logObjects.RemoveAt(logObjects.Count - 1);
        }
        while (logObjects.Count < count)
        {
            var row = new DLog();
            row.button.Clicked = () => Button_OnSelectLog(row.log!);
            scrollRect.Content!.Add(row);
            logObjects.Add(row);
        }
    }

    /// <summary>
    /// Moves the few rows along with the view and refills them. With 100 entries and 6 rows, a
    /// scroll of 0.5 gives first = (int)(0.5 * 94) = 47, so the rows show entries 47 to 52. At 1
    /// they show 94 to 99, which keeps first + i inside the list. When there are no more entries
    /// than rows, first is 0.
    /// </summary>
    private void UpdateLogs()
    {
        float way = MathF.Max(0f, GetScrollHeight() - scrollRect.Height);
        int first = (int)(currentScroll * (filteredlogs.Count - logObjects.Count));
        for (int i = 0; i < logObjects.Count; i++)
        {
            DLog row = logObjects[i];
            row.SetLog(filteredlogs[first + i]);
            if (row.log == selectedLog)
                row.SetDarkEr();
            else if (i % 2 == 1)
                row.SetLight();
            else
                row.SetDark();
            row.Y = -(currentScroll * way + MARGIN) - i * perObjectSize;
        }
    }
}
