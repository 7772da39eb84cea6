namespace Ui;

/// <summary>The hub's page for achievements and the daily quest.</summary>
public partial class PanelAchievements : VhoBehaviour
{
    public PanelDailyQuest panelDailyQuest;
}
