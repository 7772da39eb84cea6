namespace Ui;

// Single messages, and the boss that waits.
public static partial class TutorialManager
{
    private static void AdvanceReminders(float dt)
    {
        // The heroes got past him while the computer slept.
        if (fightBossButton == FightBossButton.WAIT && sim!.worldStandard.activeChallenge is ChallengeStandard { hasComeFromBoss: false })
            fightBossButton = FightBossButton.BEFORE_BEGIN;
        if (fightBossButton is FightBossButton.WAIT or FightBossButton.SHOW_BUTTON)
        {
            fightBossButtonPeriod += dt;
            fightBossButtonTimer += dt;
            if (fightBossButton == FightBossButton.SHOW_BUTTON && (!CanSeeFightBossButton() || (pressedOkay && fightBossButtonTimer > READING_TIME)))
            {
                fightBossButton = FightBossButton.WAIT;
                fightBossButtonTimer = 0f;
            }
        }
        if (gearGlobalReminder == GearGlobalReminder.UNLOCKED && IsRead("TUTO_GEAR_GLOBAL_REMINDER", gearGlobalReminderPeriod += dt))
            gearGlobalReminder = GearGlobalReminder.FIN;
        if (ringPrestigeReminder == RingPrestigeReminder.UNLOCKED && IsRead("TUTO_RING_PRESTIGE_REMINDER", ringPrestigeReminderPeriod += dt))
            ringPrestigeReminder = RingPrestigeReminder.FIN;
        if (heroPrestigeReminder == HeroPrestigeReminder.UNLOCKED && IsRead("TUTO_HERO_PRESTIGE_REMINDER", heroPrestigeReminderPeriod += dt))
            heroPrestigeReminder = HeroPrestigeReminder.FIN;
        if (!uiManager!.IsQuiet)
            PutOffWhatCanBeLeftAlone();
    }

    // These leave all buttons free, so that a player may go on without them. They make room for news and for other pages,
    // and come back in the next quiet moment of a fight.
    private static void PutOffWhatCanBeLeftAlone()
    {
        if (mythicalArtifactsTab == MythicalArtifactsTab.UNLOCKED && uiManager!.state != UiState.ARTIFACTS)
            mythicalArtifactsTab = MythicalArtifactsTab.BEFORE_BEGIN;
        if (gearGlobalReminder == GearGlobalReminder.UNLOCKED)
            gearGlobalReminder = GearGlobalReminder.BEFORE_BEGIN;
        if (ringPrestigeReminder == RingPrestigeReminder.UNLOCKED)
            ringPrestigeReminder = RingPrestigeReminder.BEFORE_BEGIN;
        if (heroPrestigeReminder == HeroPrestigeReminder.UNLOCKED)
            heroPrestigeReminder = HeroPrestigeReminder.BEFORE_BEGIN;
    }

    private static bool CanSeeFightBossButton() => uiManager!.IsQuiet && uiManager.buttonFightBoss.Node.ActiveInHierarchy;

    /// <summary>Whoever had time for words over a fight, and goes on to a page or to news instead of pressing "Okay", has read them, too.</summary>
    private static bool IsRead(string key, float time) => pressedOkay ? time > READING_TIME : HadTimeFor(key) && !uiManager!.IsQuiet;

    private static bool UpdateAndCheckActiveFightBossButton()
    {
        switch (fightBossButton)
        {
            case FightBossButton.BEFORE_BEGIN or FightBossButton.FIN:
                return false;
            case FightBossButton.WAIT:
                ptActive = false;
                return true;
            case FightBossButton.SHOW_BUTTON:
                TellWithOkay("TUTO_FIGHT_BOSS_BUTTON", -300f);
                SetArrow(pt, uiManager!.buttonFightBoss.Node, isUp: false, isBlackCurtain: false);
                return true;
            default:
                throw new NotImplementedException();
        }
    }

    private static bool UpdateAndCheckActiveGearGlobalReminder() =>
        Remind((int)gearGlobalReminder, (int)GearGlobalReminder.FIN, "TUTO_GEAR_GLOBAL_REMINDER");

    private static bool UpdateAndCheckActiveRingPrestigeReminder() =>
        Remind((int)ringPrestigeReminder, (int)RingPrestigeReminder.FIN, "TUTO_RING_PRESTIGE_REMINDER");

    private static bool UpdateAndCheckActiveHeroPrestigeReminder() =>
        Remind((int)heroPrestigeReminder, (int)HeroPrestigeReminder.FIN, "TUTO_HERO_PRESTIGE_REMINDER");

    private static bool Remind(int state, int end, string key)
    {
        if (!IsUnlocked(state, end))
            return false;
        TellWithOkay(key);
        return true;
    }
}
