using System.Reflection;
using System.Text;
using achievements;
using Engine.Host;
using Engine.Storage;
using Newtonsoft.Json;

namespace Services;

/// <summary>A game service in a folder: its one profile is always signed in and keeps achievements and scores.</summary>
public sealed class LocalGameService(string folder) : IGameService
{
    private readonly string path = Path.Combine(folder, "game-service.json");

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

    public void LoadAchievements(Action<IReadOnlyList<PlatformAchievement>?> onAnswer)
    {
        PlatformAchievement[]? list = null;
        Log.Guard(() =>
        {
            Dictionary<string, double> earned = Read().achievements;
            list = [.. GetAchievements().Select(a => new PlatformAchievement(a.Id, earned.GetValueOrDefault(a.Id), earned.GetValueOrDefault(a.Id) >= 100))];
        });
        FrameTasks.Post(() => onAnswer(list));
    }

    public void ShowAchievements() => LoadAchievements(list =>
    {
        Dictionary<string, double> earned = (list ?? []).ToDictionary(a => a.id, a => a.percentCompleted);
        new ListPanel(LM.Get("UI_OPTIONS_ACHIEVEMENTS"), GetAchievements().Select(a => (a.Title, earned.GetValueOrDefault(a.Id).ToString("0") + " %"))).Show();
    });

    public void ShowLeaderboard() => Log.Guard(() =>
        new ListPanel(LM.Get("UI_GOOGLE_PLAY"), [(System.Environment.UserName, Read().scores.GetValueOrDefault(LeaderboardId.MAX_STAGE).ToString("N0"))]).Show());

    /// <summary>The platform's own catalogue: every achievement with its title.</summary>
    private static IEnumerable<(string Id, string Title)> GetAchievements()
    {
        foreach (FieldInfo field in typeof(AchievementId).GetFields())
        {
            string key = "ACHIEVEMENT_TITLE_" + field.Name.Replace("SIDEQUEST", "SIDE_QUEST");
            yield return ((string)field.GetRawConstantValue()!, LM.Get(key));
        }
    }

    private void Change(Action<State> change, Action<bool> onAnswer)
    {
        bool isDone = Log.Guard(() =>
        {
            State state = Read();
            string before = ToText(state);
            change(state);
            string after = ToText(state);
            // Every login reports again all that was ever earned.
            if (after == before)
                return;
            Directory.CreateDirectory(folder);
            SafeFile.Write(path, Encoding.UTF8.GetBytes(after));
        });
        FrameTasks.Post(() => onAnswer(isDone));
    }

    private static string ToText(State state) => JsonConvert.SerializeObject(state, Formatting.Indented);

    private State Read() => (File.Exists(path) ? JsonConvert.DeserializeObject<State>(File.ReadAllText(path)) : null) ?? new State();

    private sealed class State
    {
        public Dictionary<string, double> achievements = [];
        public Dictionary<string, long> scores = [];
    }
}
