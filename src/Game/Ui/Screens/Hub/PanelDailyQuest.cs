namespace Ui;

/// <summary>Today's quest and its reward.</summary>
public partial class PanelDailyQuest : VhoBehaviour
{
    public GameButton buttonCollect;
}
