namespace Simulation;

/// <summary>A quest tied to an update of the game: it can start only within its dates and pays once.</summary>
public abstract class QuestOfUpdate
{
    public DateTime startDate;
    public DateTime endDate;
    public bool isExpired;

    /// <summary>When it began for this player.</summary>
    public DateTime startTime;

    public int id;
    public UnlockRewardCurrency reward;
    public double goal;
    public double progress;

    public virtual bool IsCompleted() => goal <= progress;

    public virtual void OnPrestige()
    {
    }

    public virtual bool IsAvailable(Simulator sim, DateTime now, bool isTimeReady) =>
        isTimeReady && now > startDate && now < endDate;

    public void StartQuest(DateTime time) => startTime = time;

    public void Update(DateTime now) => isExpired = endDate < now;

    public bool IsExpired(DateTime now)
    {
        Update(now);
        return isExpired;
    }

    public bool IsExpired() => isExpired;

    /// <summary>Seconds; negative once past the end.</summary>
    public double GetRemainingDuration(DateTime now) => (endDate - now).TotalSeconds;

    public float GetProgress() => (float)Math.Clamp(progress / goal, 0, 1);

    public static List<QuestOfUpdate> GetAllQuests() => [new QuestOfUpdateAnniversary01()];

    public static string GetQuestName(int id) => LM.Get(GetKey(id) + "_NAME");

    public static string GetQuestDesc(int id) => LM.Get(GetKey(id) + "_DESC");

    /// <summary>The event quest now on offer: none between events.</summary>
    public static QuestOfUpdate? GetQuestOfUpdate() => null;

    private static string GetKey(int id) => id == QuestOfUpdateIds.Anniversary01
        ? "QUEST_OF_UPDATE_ANNIVERSARY_01"
        : throw new KeyNotFoundException($"Quest not found id: {id}");
}
