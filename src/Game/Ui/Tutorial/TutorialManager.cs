using System.Reflection;
using Engine.Host;

namespace Ui;

/// <summary>Leads a new player through the game: a state for every track, gates that the model asks, notices that it gives.</summary>
public static partial class TutorialManager
{
    private static readonly Type[] riftTracks =
    [
        typeof(RiftsUnlock), typeof(RiftEffects), typeof(FirstCharm), typeof(CharmHub), typeof(FirstCharmPack),
        typeof(CharmLevelUp), typeof(AeonDust), typeof(RepeatRifts), typeof(AllRiftsFinished),
    ];

    private static First _first;

    public static First first
    {
        get => _first;
        set
        {
            if (_first != value)
                timeCounter = 0f;
            _first = value;
        }
    }

    public static HubTab hubTab;
    public static ModeTab modeTab;
    public static ArtifactsTab artifactsTab;
    public static ShopTab shopTab;
    public static Prestige prestige;
    public static PostPrestige postPrestige;
    public static SkillScreen skillScreen;
    public static FightBossButton fightBossButton;
    public static GearScreen gearScreen;
    public static GearGlobalReminder gearGlobalReminder;
    public static RuneScreen runeScreen;
    public static RingPrestigeReminder ringPrestigeReminder;
    public static HeroPrestigeReminder heroPrestigeReminder;
    public static MythicalArtifactsTab mythicalArtifactsTab;
    public static TrinketShop trinketShop;
    public static TrinketHeroTab trinketHeroTab;
    public static MineUnlock mineUnlock;
    public static DailyUnlock dailyUnlock;
    public static DailyComplete dailyComplete;
    public static RiftsUnlock riftsUnlock;
    public static RiftEffects riftEffects;
    public static FirstCharm firstCharm;
    public static CharmHub charmHub;
    public static FirstCharmPack firstCharmPack;
    public static CharmLevelUp charmLevelUp;
    public static AeonDust aeonDust;
    public static RepeatRifts repeatRifts;
    public static AllRiftsFinished allRiftsFinished;

    /// <summary>Seconds since <see cref="first"/> last changed.</summary>
    public static float timeCounter;

    public static float fightBossButtonTimer;
    public static float skillScreenTimer;

    // Seconds spent in the in-progress states of a track.
    public static float firstPeriod;
    public static float hubTabPeriod;
    public static float modeTabPeriod;
    public static float artifactsTabPeriod;
    public static float shopTabPeriod;
    public static float prestigePeriod;
    public static float skillScreenPeriod;
    public static float fightBossButtonPeriod;
    public static float gearScreenPeriod;
    public static float gearGlobalReminderPeriod;
    public static float runeScreenPeriod;
    public static float ringPrestigeReminderPeriod;
    public static float heroPrestigeReminderPeriod;
    public static float mythicalArtifactsTabPeriod;
    public static float trinketShopPeriod;
    public static float trinketHeroTabPeriod;

    public static Simulator? sim;
    public static UiManager? uiManager;
    public static PanelTutorial pt;

    /// <summary>The okay button was pressed since the last frame.</summary>
    public static bool pressedOkay;

    /// <summary>Nobody reads behind a minimised window, where the game goes on.</summary>
    public static bool isSeen = true;

    /// <summary>The welcome has not been spoken yet.</summary>
    public static bool firstFrameOfFirst = true;

    public static void SetSimulator(Simulator s) => sim = s;

    public static void Reset()
    {
        Log.Message("Tut reset.");
        first = First.WELCOME;
        hubTab = HubTab.BEFORE_BEGIN;
        modeTab = ModeTab.BEFORE_BEGIN;
        artifactsTab = ArtifactsTab.BEFORE_BEGIN;
        shopTab = ShopTab.BEFORE_BEGIN;
        prestige = Prestige.BEFORE_BEGIN;
        postPrestige = PostPrestige.BEFORE_BEGIN;
        skillScreen = SkillScreen.BEFORE_BEGIN;
        fightBossButton = FightBossButton.BEFORE_BEGIN;
        gearScreen = GearScreen.BEFORE_BEGIN;
        gearGlobalReminder = GearGlobalReminder.BEFORE_BEGIN;
        runeScreen = RuneScreen.BEFORE_BEGIN;
        ringPrestigeReminder = RingPrestigeReminder.BEFORE_BEGIN;
        heroPrestigeReminder = HeroPrestigeReminder.BEFORE_BEGIN;
        mythicalArtifactsTab = MythicalArtifactsTab.BEFORE_BEGIN;
        trinketShop = TrinketShop.BEFORE_BEGIN;
        trinketHeroTab = TrinketHeroTab.BEFORE_BEGIN;
        mineUnlock = MineUnlock.BEFORE_BEGIN;
        dailyUnlock = DailyUnlock.BEFORE_BEGIN;
        dailyComplete = DailyComplete.BEFORE_BEGIN;
        riftsUnlock = RiftsUnlock.BEFORE_BEGIN;
        riftEffects = RiftEffects.BEFORE_BEGIN;
        firstCharm = FirstCharm.BEFORE_BEGIN;
        charmHub = CharmHub.BEFORE_BEGIN;
        firstCharmPack = FirstCharmPack.BEFORE_BEGIN;
        charmLevelUp = CharmLevelUp.BEFORE_BEGIN;
        aeonDust = AeonDust.BEFORE_BEGIN;
        repeatRifts = RepeatRifts.BEFORE_BEGIN;
        allRiftsFinished = AllRiftsFinished.FIN;
        timeCounter = 0f;
        fightBossButtonTimer = 0f;
        skillScreenTimer = 0f;
        firstPeriod = 0f;
        hubTabPeriod = 0f;
        modeTabPeriod = 0f;
        artifactsTabPeriod = 0f;
        shopTabPeriod = 0f;
        prestigePeriod = 0f;
        skillScreenPeriod = 0f;
        fightBossButtonPeriod = 0f;
        gearScreenPeriod = 0f;
        gearGlobalReminderPeriod = 0f;
        runeScreenPeriod = 0f;
        ringPrestigeReminderPeriod = 0f;
        heroPrestigeReminderPeriod = 0f;
        mythicalArtifactsTabPeriod = 0f;
        trinketShopPeriod = 0f;
        trinketHeroTabPeriod = 0f;
        firstFrameOfFirst = true;
        outOfReach = null;
        told = "";
    }

    /// <summary>Ends every lesson, as in a game that has been played for long.</summary>
    public static void Done()
    {
        first = First.FIN;
        foreach (FieldInfo track in typeof(TutorialManager).GetFields().Where(static field => field.FieldType.IsEnum))
        {
            if (!Cheats.doNotFinishRiftTutorials || !riftTracks.Contains(track.FieldType))
                track.SetValue(null, Enum.GetValues(track.FieldType).Cast<object>().Last());
        }
    }
}
