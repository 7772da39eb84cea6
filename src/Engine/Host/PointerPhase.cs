namespace Engine.Host;

public enum PointerPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled
}
