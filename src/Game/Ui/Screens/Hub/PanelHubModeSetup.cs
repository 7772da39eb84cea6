using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Who comes along: the ring and the heroes of a new run.</summary>
public partial class PanelHubModeSetup : VhoBehaviour
{
    public GameButton buttonStart;
    public Label textTitle;
    public Image imageModeBg, imageModeChallengeIcon;
    public Label textChallenge;
    public Node challengePanel, teamSelectPanel, timePanel;
    public Label textTime;
    public Image imageReward, imageRewardBackground;
    public HeroAnimation heroAnimation;
    public Label textNextReward, textReward, textSelectTeam;
    public GameButton[] buttonsSelect, buttonsSelected;
    public ButtonSelectTotem buttonSelectTotem;
    public HeroPortrait[] heroPortraits;
    public GameButton buttonBack;
    public Label textHeader;
    public Image imageAllUnlocksCollected;
    public Label textAllUnlocksCollected;
    public Picture spritesModeStandard, spritesModeCrusade, spritesChallengeIconStandard, spritesChallengeIconCrusade;
    public float buttonsDeltaX;
    public GameMode mode;
    public TotemDataBase? totemDatabase;
    public HeroDataBase?[] heroDatabases = [];
    public bool shouldTotemBeSelected;
    public int numHeroesShouldBeSelected, whichHeroButtonSelected;
    public Node panelBg, modeImageParent, rewardBg, riftInfosParent, riftEffectsParent;
    public GameButton buttonSelectRift, buttonRiftInfo;
    public Label selectedRiftNo, riftEffectsHeader;
    public float panelHightForRift = 1000f, panelHightForNormal = 800f;
    public bool challengeIndexChanged;
    public GameButton randomTeam;
    public NotificationBadge riftDiscoveryNotificationBadge;
    public List<RiftEffectImage> riftEffectImages = [];

    public void InitStrings() { }

    public bool IsRiftMode() => riftInfosParent.Active;
}
