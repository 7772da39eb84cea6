/*
 * Handles the console's buttons and scrolling. The handlers change the flags and lists, save the
 * flags through Write, and either redraw at once through Rebuild or leave it to the next Step,
 * which compares lastLogCount with the list. They touch nodes built in LayOut, so LayOut has to
 * run first.
 */
namespace DConsole;

// What its buttons do. What is open, how large, and what is filtered is remembered.
public partial class DLogConsole
{
    public void Button_OnOpenClick() => SetOpen(true);

    public void Button_OnCloseClick() => SetOpen(false);

    private void SetOpen(bool isOpened)
    {
        consoleRectTransform.Active = isOpen = isOpened;
        Write(s_isOpened, isOpened);
    }

    public void Button_OnExpandToggled()
    {
        isExpanded = !isExpanded;
        Write(s_isExpanded, isExpanded);
        SetExpanse();
    }

    private void SetExpanse()
    {
        scrollRect.Active = togglesParent.Active = isExpanded;
        consoleRectTransform.Height = isExpanded ? expandedHeight : compactHeight;
        // No list has -1 lines, so the next Step while expanded sees a changed count and rebuilds
        // rows that were not refreshed in compact mode.
        lastLogCount = -1;
    }

    public void Button_ToggleLogType(int v)
    {
        // The numbers match those of GetKind; the switch is there for what Flip does, and its
        // result is dropped.
        _ = v switch
        {
            0 => Flip(ref isInfosOn, s_isInfosOn),
            1 => Flip(ref isWarningsOn, s_isWarningsOn),
            2 => Flip(ref isErrorsOn, s_isErrorsOn),
            _ => throw new ArgumentException(v.ToString()),
        };
        ColourToggles();
        filteredlogs = logs.FindAll(IsShown);
        // The rows must never outnumber what passes the filters.
        Rebuild();
    }

    private static bool Flip(ref bool filter, string key)
    {
        filter = !filter;
        Write(key, filter);
        return filter;
    }

    private void ColourToggles()
    {
        infoToggle.Color = isInfosOn ? DLog.infoColor : DLog.disabledColor;
        warningToggle.Color = isWarningsOn ? DLog.warningColor : DLog.disabledColor;
        errorToggle.Color = isErrorsOn ? DLog.errorColor : DLog.disabledColor;
    }

    public void Scroll_OnValueChanged(Vector2 scrl)
    {
        // The view reports 1 at the top and 0 at the end; this turns it round, so 0.25 becomes
        // 0.75.
        currentScroll = Math.Clamp(1f - scrl.Y, 0f, 1f);
        if (currentScroll == lastScroll)
            return;
        UpdateLogs();
        lastScroll = currentScroll;
    }

    public void Button_OnSelectLog(Log log)
    {
        details.Active = true;
        stackTrace.Text = log.condition + "\n" + log.stackTrace;
        selectedLog = log;
        Rebuild();
    }

    public void Button_OnClearClick() => ClearLogs();

    public void ClearLogs()
    {
        logs.Clear();
        filteredlogs.Clear();
        // With the list empty this destroys the rows, so none is left pointing at a removed entry.
        SpawnLogs();
        scrollRect.ScrollToTop();
        currentScroll = 0f;
        numInfos = numWarnings = numErrors = 0;
        details.Active = false;
    }
}
