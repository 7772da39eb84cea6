using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The book's cover: the modes to play and the ways to everything that lasts.</summary>
public partial class PanelHub : VhoBehaviour
{
    public ButtonGameMode buttonGameModeStandard, buttonGameModeCrusade, buttonGameModeRift;
    public RiftQuestSlider riftQuestSlider;
    public GameButton buttonHeroes, buttonRings, buttonArtifacts, buttonCharms, buttonShop, buttonOptions, buttonAchievements;
    public Label achievementsUnlockedText;
    public NotificationBadge notificationAchievements, notificationCharms, notificationShop;
    public Label textHeader;
    public bool isAnimatingRiftPoint;
    public double riftPointToAnimate = double.NegativeInfinity;
    public bool isShowingCollectButton;
    public Image iconDust;
    public GameButton buttonCollectRiftReward;
    public Label textAeontoCollect, textAeonCollectReward;
    public Node aeonToCollectParent;
    public Node tabBarLayout;

    public void InitStrings() { }
}
