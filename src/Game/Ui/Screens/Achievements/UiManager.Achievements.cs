using Engine.Drawing;
using Engine.Scene;

namespace Ui;

// The wall of achievements, with the quest of the season above them.
public partial class UiManager
{
    private const float ROW_GAP = 10f;
    private const float FIRST_ROW = 68f;
    private const float ROOM_FOR_SEASON = 170f;

    /// <summary>Without the board above it the flames of the cake would stand behind the beam.</summary>
    private const float ROOM_FOR_FLAMES = 30f;

    private Shown<(int, bool, bool, int)> shownSeason;

    private bool wasSeasonShown;

    private void InitAchievements()
    {
        PanelAchievements page = panelAchievements;
        for (int i = 0; i < PlayerStats.achievements.Count; i++)
        {
            int index = i;
            var row = new PanelAchievement { panelIndex = i, achievementIds = [.. PlayerStats.achievements[i].Keys] };
            row.Node.Name = $"PanelAchievement ({i})";
            row.spritesIcon = [.. row.achievementIds.Select(GetSpriteAchievement)];
            row.buttonCollect.onClick = () => OnClickedCollectAchievement(index);
            page.parentAchievements.Add(row.Node);
            page.panels.Add(row);
        }
        foreach (QuestOfUpdate _ in QuestOfUpdate.GetAllQuests())
        {
            var row = new PanelAchievementOfUpdate { Node = { Active = false } };
            row.SetAchieved();
            page.parentAchievements.Add(row.Node);
            page.panelQuestOfUpdates.Add(row);
        }
        page.panelQuestOfUpdate.buttonCollect.onClick = OnClickedCollectQuestOfUpdate;
        page.buttonBack.onClick = OnClickedAchievementsBack;
        page.panelDailyQuest.buttonCollect.onClick = OnClickedDailyCollect;
        page.panelDailyQuest.buttonSkip.onClick = OnClickedDailySkip;
    }

    public static string GetAchievementTitle(string id) => achievementTitle.TryGetValue(id, out string? key) ? LM.Get(key) : "";

    /// <summary>A goal is a number, or the key of a rarity's name.</summary>
    public static string GetAchievementDesc(string id)
    {
        if (!achievementDesc.TryGetValue(id, out string? key))
            return "";
        if (!achievementDescParam.TryGetValue(id, out string? goal))
            return LM.Get(key);
        return string.Format(LM.Get(key), LM.Has(goal) ? LM.Get(goal) : goal);
    }

    public Picture? GetSpriteAchievement(string id) => spritesAchievements.GetValueOrDefault(id);

    public Picture? GetSpriteQuestOfUpdate(int id) => spritesQuesfOfUpdate.GetValueOrDefault(id);

    private int GetNumAchievementNotifications() => sim.GetNumCollectableAchievements() + (sim.CanCollectDailyQuest() ? 1 : 0);

    public void OnClickedHubAchievements()
    {
        panelAchievements.lastState = UiState.HUB;
        GoTo(UiState.HUB_ACHIEVEMENTS, SoundArchieve.inst.uiTabSwitch);
    }

    private void OnClickedAchievementsBack()
    {
        PanelAchievements page = panelAchievements;
        if (page.lastState != UiState.NONE || !sim.IsGameModeInAction(page.lastGameMode))
            state = UiState.HUB;
        else
            OnClickedGameMode(page.lastGameMode);
        AddUiSound(SoundArchieve.inst.uiMenuBack);
    }

    private void OpenAchievements()
    {
        OpenHub(UiState.HUB_ACHIEVEMENTS, SubContent.ACHIEVEMENTS);
        panelAchievements.scrollview.ScrollToTop();
        AskForTime();
    }

    private void UpdateHubAchievements()
    {
        PanelAchievements page = panelAchievements;
        bool hasSeason = UpdateQuestOfSeason(page.panelQuestOfUpdate);
        // The cake goes once its candles are out, not with a request.
        if (hasSeason != wasSeasonShown)
            stateJustChanged = true;
        wasSeasonShown = hasSeason;
        page.parentDailyQuest.Active = sim.hasDailies;
        page.parentAchievements.Y = sim.hasDailies ? 20f - page.parentDailyQuest.Height : hasSeason ? -ROOM_FOR_FLAMES : 0f;
        if (sim.hasDailies)
            UpdateDailyQuest(page.panelDailyQuest);
        if (stateJustChanged)
            LayOutAchievements(page, hasSeason ? ROOM_FOR_SEASON : 0f);
        page.menuShowCurrencyGem.SetCurrency(sim.credits);
        page.menuShowCurrencyAeon.Node.Active = sim.hasDailies;
        page.menuShowCurrencyAeon.SetCurrency(sim.aeons);
    }

    private bool UpdateQuestOfSeason(PanelAchievementOfUpdate panel)
    {
        if (sim.questOfUpdate is not { } quest)
        {
            panel.buttonCollect.interactable = false;
            return panel.Node.Active = panel.candles.IsBlowing;
        }
        panel.Node.Active = true;
        bool isCompleted = quest.IsCompleted(), isTimeReady = TrustedTime.IsReady();
        panel.barProgress.SetProgress(quest.GetProgress());
        panel.buttonCollect.interactable = isCompleted;
        double timeLeft = isTimeReady && !isCompleted ? quest.GetRemainingDuration(TrustedTime.Get()) : 0.0;
        if (!shownSeason.Changes((quest.id, isCompleted, isTimeReady, (int)timeLeft)))
            return true;
        panel.textReward.Text = "+" + GameMath.GetDoubleString(quest.reward.amount);
        panel.textHeader.Text = QuestOfUpdate.GetQuestName(quest.id);
        panel.textDesc.Text = QuestOfUpdate.GetQuestDesc(quest.id);
        panel.icon.Picture = GetSpriteQuestOfUpdate(quest.id);
        panel.iconColorBg.Picture = panelAchievements.achievementBackgrounds[6];
        panel.textDescTime.Text = isCompleted ? LM.Get("QUEST_OF_UPDATE_COMPLETED_WARNING")
            : isTimeReady ? string.Format(LM.Get("QUEST_OF_UPDATE_TIME_WARNING"), GameMath.GetTimeString(TimeSpan.FromSeconds(timeLeft)))
            : LM.Get("UI_SHOP_CHEST_0_WAIT");
        return true;
    }

    // Finished quests of former seasons stand above the families.
    private void LayOutAchievements(PanelAchievements page, float shift)
    {
        float y = -FIRST_ROW - shift;
        List<QuestOfUpdate> seasons = QuestOfUpdate.GetAllQuests();
        // What has just been collected stays on its cake until the candles are out.
        int? onCake = sim.questOfUpdate == null && page.panelQuestOfUpdate.Node.Active ? sim.completedQuestOfUpdates.LastOrDefault() : null;
        for (int i = 0; i < seasons.Count; i++)
        {
            PanelAchievementOfUpdate row = page.panelQuestOfUpdates[i];
            int id = seasons[i].id;
            row.Node.Active = id != onCake && sim.completedQuestOfUpdates.Contains(id);
            if (!row.Node.Active)
                continue;
            row.textHeader.Text = QuestOfUpdate.GetQuestName(id);
            row.textDescTime.Text = QuestOfUpdate.GetQuestDesc(id);
            row.icon.Picture = GetSpriteQuestOfUpdate(id);
            row.iconColorBg.Picture = page.achievementBackgrounds[5];
            Put(row.Node);
        }
        foreach (PanelAchievement row in page.panels)
        {
            row.SetState(sim, page);
            Put(row.Node);
        }
        page.contentSizeFitter.SetSize(300f, false);

        void Put(Node row)
        {
            row.Y = y;
            y -= AchievementRow.HEIGHT + ROW_GAP;
        }
    }

    public void OnClickedCollectAchievement(int index)
    {
        PanelAchievement row = panelAchievements.panels[index];
        command = new UiCommandCollectAchievement { id = row.achievementIds[row.achievementIndex], dropPosition = GetGemRain(row.buttonCollect) };
        AddUiSound(SoundArchieve.inst.uiPurchaseGemPack);
    }

    public void OnClickedCollectQuestOfUpdate()
    {
        PanelAchievementOfUpdate panel = panelAchievements.panelQuestOfUpdate;
        command = new UiCommandCollectQuestOfUpdate { dropPosition = GetGemRain(panel.buttonCollect) };
        panel.candles.BlowOut();
    }

    private DropPosition GetGemRain(GameButton button)
    {
        Vector3 start = button.Node.Position;
        return new DropPosition { startPos = start, endPos = start, invPos = panelAchievements.menuShowCurrencyGem.GetCurrencyPosition() };
    }
}
