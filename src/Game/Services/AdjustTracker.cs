namespace Services;

/// <summary>Tells the attribution sinks about milestones of the player.</summary>
public static partial class AdjustTracker
{
    public static void TrackAppLaunch(bool isFirstLaunch) => throw new NotImplementedException();

    public static void TrackTutorialCompleted() => throw new NotImplementedException();

    public static void TrackLevelProgress(int prestige, int maxStageReached) => throw new NotImplementedException();
}
