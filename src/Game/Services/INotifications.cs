namespace Services;

/// <summary>Messages that the system shows while the player is away.</summary>
public interface INotifications
{
    void CancelAll();

    void Schedule(double delaySeconds, string title, string body);
}
