using Engine.Host;

namespace Services;

/// <summary>Keeps the notifications as a list. A due one marks the window's title and its entry in the task bar.</summary>
public sealed class LocalNotifications(string title) : INotifications
{
    private readonly List<(DateTime Due, string Text)> waiting = [];
    private bool isMarked;

    public void CancelAll()
    {
        waiting.Clear();
        if (!isMarked)
            return;
        isMarked = false;
        Desktop.SetTitle(title);
    }

    public void Schedule(double delaySeconds, string text, string body) =>
        waiting.Add((DateTime.UtcNow.AddSeconds(delaySeconds), body.Length == 0 ? text : text + ": " + body));

    /// <summary>To be called every frame.</summary>
    public void Step()
    {
        for (int i = waiting.Count - 1; i >= 0; i--)
        {
            if (waiting[i].Due > DateTime.UtcNow)
                continue;
            Desktop.SetTitle("● " + waiting[i].Text + " - " + title);
            Desktop.CallAttention();
            isMarked = true;
            waiting.RemoveAt(i);
        }
    }
}
