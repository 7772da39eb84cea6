namespace Ui;

// Pages that nobody can open yet. Lessons about them wait until they are there.
public partial class UiManager
{
    public PanelAchievements? panelAchievements;
}
