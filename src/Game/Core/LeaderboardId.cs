namespace Core;

public static class LeaderboardId
{
    /// <summary>The highest stage at which the player prestiged.</summary>
    public const string MAX_STAGE = "CgkIvarnholtAQIQAA";
}
