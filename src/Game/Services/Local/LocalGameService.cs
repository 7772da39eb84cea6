using System.Reflection;
using achievements;
using Engine.Host;

namespace Services;

/// <summary>A game service in a folder: its one profile is always signed in and keeps achievements and scores.</summary>
public sealed class LocalGameService(string folder) : IGameService
{
    private readonly JsonFile<State> file = new(Path.Combine(folder, "game-service.json"));
    private readonly Errands errands = new();

    public void Authenticate(Action<bool, string> onAnswer) => FrameTasks.Post(() => onAnswer(true, ""));

    public void GetServerAuthCode(Action<string> onAnswer)
    {
        string code = Guid.NewGuid().ToString("N");
        FrameTasks.Post(() => onAnswer(code));
    }

    public void ReportProgress(string achievementId, double percent, Action<bool> onAnswer) =>
        Change(state => state.achievements[achievementId] = Math.Max(percent, state.achievements.GetValueOrDefault(achievementId)), onAnswer);

    public void ReportScore(long score, string leaderboardId, Action<bool> onAnswer) =>
        Change(state => state.scores[leaderboardId] = Math.Max(score, state.scores.GetValueOrDefault(leaderboardId)), onAnswer);

    public void LoadAchievements(Action<IReadOnlyList<PlatformAchievement>?> onAnswer) => errands.Run(
        () =>
        {
            Dictionary<string, double> earned = file.Read().achievements;
            return GetAchievements().Select(a => new PlatformAchievement(a.Id, earned.GetValueOrDefault(a.Id), earned.GetValueOrDefault(a.Id) >= 100)).ToList();
        },
        onAnswer,
        e =>
        {
            Warn(e);
            onAnswer(null);
        });

    public void ShowAchievements() => LoadAchievements(list =>
    {
        var earned = (list ?? []).ToDictionary(a => a.id, a => a.percentCompleted);
        // The game reports what is earned, never how far the rest is.
        new ListPanel(LM.Get("UI_OPTIONS_ACHIEVEMENTS"), [.. GetAchievements().Select(a => (LM.Get(a.Title), earned.GetValueOrDefault(a.Id) >= 100 ? "100 %" : ""))]).Show();
    });

    public void ShowLeaderboard() => errands.Run(
        () => file.Read().scores.GetValueOrDefault(LeaderboardId.MAX_STAGE),
        // The first prestige reports the first stage.
        score => new ListPanel(LM.Get("UI_OPTIONS_RANKS"), [score > 0
            ? (System.Environment.UserName, string.Format(LM.Get("UNLOCK_REQ_SATISFIED_STAGE"), score))
            : (LM.Get("ACHIEVEMENT_DESC_PRESTIGE_1"), "")]).Show(),
        Warn);

    /// <summary>The platform's own catalogue: every achievement with the key of its title.</summary>
    private static IEnumerable<(string Id, string Title)> GetAchievements()
    {
        foreach (FieldInfo field in typeof(AchievementId).GetFields())
        {
            string title = "ACHIEVEMENT_TITLE_" + field.Name.Replace("SIDEQUEST", "SIDE_QUEST");
            yield return ((string)field.GetRawConstantValue()!, title);
        }
    }

    private void Change(Action<State> change, Action<bool> onAnswer) => errands.Run(
        () =>
        {
            State state = file.Read();
            change(state);
            file.Write(state);
        },
        () => onAnswer(true),
        e =>
        {
            Warn(e);
            onAnswer(false);
        });

    private static void Warn(Exception e) => Log.Warning("The game service is out of reach: " + e.Message);

    private sealed class State
    {
        public Dictionary<string, double> achievements = [];
        public Dictionary<string, long> scores = [];
    }
}
