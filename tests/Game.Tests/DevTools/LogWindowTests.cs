using DConsole;
using DevTools;
using Engine.Host;
using Engine.Scene;

namespace Tests;

/// <summary>The developers' two windows on the log.</summary>
public sealed class LogWindowTests : IDisposable
{
    private readonly ProcessState before = ProcessState.Take();
    private readonly Stage stage = new();

    public LogWindowTests()
    {
        Outside.Preferences = new();
        Log.IsEnabled = false;
    }

    public void Dispose()
    {
        stage.Canvas.Destroy();
        before.PutBack();
    }

    /// <summary>Only these lines: others may still come from what earlier tests began.</summary>
    private void Write(int messages, int errors)
    {
        Log.IsEnabled = true;
        for (int i = 0; i < messages; i++)
            Log.Message("message " + i);
        for (int i = 0; i < errors; i++)
            Log.Error("error " + i);
        Log.IsEnabled = false;
        Pass();
    }

    private void Pass()
    {
        FrameTasks.Resume();
        FrameTasks.Resume();
        stage.Step(0.02f);
    }

    [Fact]
    public void TheConsoleShowsAFewRowsOfManyLinesAndRemembersItsFilters()
    {
        var console = new DLogConsole();
        stage.Canvas.Children.Add(console);
        DLogConsole.Init();
        Assert.False(DLogConsole.isOpen);
        DLogConsole.Open();
        console.Button_OnExpandToggled();
        Write(48, 2);
        Assert.Equal((6, 48, 2), (console.logObjects.Count, console.numInfos, console.numErrors));
        Assert.Equal("message 0", console.logObjects[0].log!.condition);
        console.scrollRect.VerticalPosition = 0f;
        Pass();
        Assert.Equal("error 1", console.logObjects[^1].log!.condition);

        console.Button_ToggleLogType(0);
        Assert.Equal(["error 0", "error 1"], console.logObjects.Select(row => row.log!.condition));
        console.Button_OnClearClick();
        Assert.Empty(console.logObjects);

        // A full list moves on with each line.
        Pass();
        Write(0, 500);
        Write(0, 1);
        Assert.Equal("error 1", console.logObjects[0].log!.condition);

        DLogConsole.Kill();
        Assert.True(console.IsDestroyed);
        stage.Canvas.Children.Add(console = new DLogConsole());
        DLogConsole.Init();
        Assert.Equal((true, true, false, true), (DLogConsole.isOpen, console.isExpanded, console.isInfosOn, console.isErrorsOn));
    }

    [Fact]
    public void AHiddenKindIsCountedAndComesBack()
    {
        var log = new OnscreenLog();
        stage.Canvas.Children.Add(log);
        log.Init();
        log.Button_ToggleErrors();
        Write(1, 2);
        Assert.Equal([true, false, false], log.logs.Select(row => row.Active));
        Assert.Equal("Errors(2)", log.toggleErrorsText.Text);
        log.Button_ToggleErrors();
        log.Button_OnLogClick(log.logs[1]);
        Assert.Equal([75f, 400f, 75f], log.logs.Select(row => row.Height));
        log.Button_ClearLogs();
        Assert.Equal("Errors(0)", log.toggleErrorsText.Text);
    }
}
