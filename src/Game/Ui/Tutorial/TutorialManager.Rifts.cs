namespace Ui;

// The rifts, what reigns in them, and the dust that they leave.
public static partial class TutorialManager
{
    private const float BEFORE_UNLOCK = 0.6f;

    public static void OnRiftsUnlocked()
    {
        if (riftsUnlock != RiftsUnlock.BEFORE_BEGIN)
            return;
        UiManager.sounds.Add(new SoundEventUiVoiceSimple(SoundArchieve.inst.voWiseSnakeUnlockRift, HeroIds.WISE_SNAKE, 1f));
        NextRiftsUnlockedState();
        // It opens before the player's eyes.
        ButtonGameMode button = uiManager!.panelHub.buttonGameModeRift;
        button.forceLockState = true;
        button.Reset();
    }

    public static void OnFirstRift() => NextRiftEffectsState();

    public static void OnGameModeRiftSelected()
    {
        if (riftEffects == RiftEffects.BEFORE_BEGIN)
            NextRiftEffectsState();
    }

    public static void AeonDustUnlocked()
    {
        if (aeonDust == AeonDust.BEFORE_BEGIN)
            NextAeonDustState();
    }

    public static void OnRiftSelectionReady()
    {
        if (repeatRifts == RepeatRifts.BEFORE_BEGIN)
            NextRepeatRiftState();
    }

    public static void OnAllRiftsCompleted()
    {
        if (allRiftsFinished == AllRiftsFinished.BEFORE_BEGIN)
            NextAllRiftsFinishedState();
    }

    public static void NextRiftsUnlockedState() => riftsUnlock += riftsUnlock < RiftsUnlock.FIN ? 1 : 0;
    public static void NextRiftEffectsState() => riftEffects += riftEffects < RiftEffects.FIN ? 1 : 0;
    public static void NextAeonDustState() => aeonDust += aeonDust < AeonDust.FIN ? 1 : 0;
    public static void NextRepeatRiftState() => repeatRifts += repeatRifts < RepeatRifts.FIN ? 1 : 0;
    public static void NextAllRiftsFinishedState() => allRiftsFinished += allRiftsFinished < AllRiftsFinished.FIN ? 1 : 0;

    private static void AdvanceRifts()
    {
        if (riftsUnlock == RiftsUnlock.UNLOCKED && pressedOkay)
        {
            ButtonGameMode button = uiManager!.panelHub.buttonGameModeRift;
            button.forceLockState = false;
            button.StartUnlockAnim(BEFORE_UNLOCK);
            NextRiftsUnlockedState();
        }
        if (riftEffects == RiftEffects.IN_TAB && uiManager!.state == UiState.RIFT_EFFECTS_INFO)
            NextRiftEffectsState();
    }

    private static void AdvanceDust()
    {
        UiState shown = uiManager!.state;
        // Whoever has collected while another lesson waited for the end of a fight knows the way.
        if ((aeonDust == AeonDust.COLLECT || (aeonDust == AeonDust.BEFORE_BEGIN && sim!.numRiftQuestsCompleted > 0)) && !sim!.IsRiftQuestCompleted())
            aeonDust = AeonDust.FIN;
        if (repeatRifts switch
        {
            RepeatRifts.UNLOCK => shown == UiState.RIFT_SELECT_POPUP,
            RepeatRifts.SELECT => pressedOkay || shown == UiState.HUB_MODE_SETUP,
            RepeatRifts.WAIT_CLOSE_SELECT => shown == UiState.HUB_MODE_SETUP,
            RepeatRifts.FINAL_TEXT => pressedOkay || shown != UiState.HUB_MODE_SETUP,
            _ => false,
        })
            NextRepeatRiftState();
        if (allRiftsFinished == AllRiftsFinished.MESSAGE && pressedOkay)
            NextAllRiftsFinishedState();
    }

    private static bool UpdateAndCheckRiftsUnlockComplete()
    {
        if (!IsUnlocked((int)riftsUnlock, (int)RiftsUnlock.FIN))
            return false;
        TellAtRight("TUTO_RIFT_01", 170f);
        MaskElements();
        ptOkayActive = true;
        return true;
    }

    private static bool UpdateAndCheckRiftEffectsComplete()
    {
        if (!IsUnlocked((int)riftEffects, (int)RiftEffects.FIN))
            return false;
        TellAtRight("TUTO_RIFT_02", -194f);
        SetArrow(pt, uiManager!.panelHubModeSetup.buttonRiftInfo.Node, isUp: true, isBlackCurtain: true, -0.15f, horizontalAxis: true);
        return true;
    }

    private static bool UpdateAndCheckAeonDustComplete()
    {
        if (!IsUnlocked((int)aeonDust, (int)AeonDust.FIN))
            return false;
        spriteTutoChar = pt.spriteTutoCharAlchemist;
        Tell("TUTO_RIFT_15", 36f);
        SetArrow(pt, uiManager!.panelHub.buttonCollectRiftReward.Node, isUp: true, isBlackCurtain: true, -0.1f);
        return true;
    }

    private static bool UpdateAndCheckRepeatRiftsComplete()
    {
        switch (repeatRifts)
        {
            case RepeatRifts.BEFORE_BEGIN or RepeatRifts.FIN or RepeatRifts.WAIT_CLOSE_SELECT:
                return false;
            case RepeatRifts.UNLOCK:
                GameButton button = uiManager!.panelHubModeSetup.buttonSelectRift;
                button.interactable = true;
                spriteTutoChar = pt.spriteTutoCharAlchemist;
                Tell("TUTO_RIFT_16", -155f);
                // There is no room for the arrow at its left.
                SetArrow(pt, button.Node, isUp: false, isBlackCurtain: true, -0.05f, horizontalAxis: true);
                break;
            case RepeatRifts.SELECT:
                spriteTutoChar = pt.spriteTutoCharAlchemist;
                TellWithOkay("TUTO_RIFT_17", 240f);
                MaskElements(uiManager!.panelRiftSelect.aeonDustMissionParent);
                break;
            case RepeatRifts.FINAL_TEXT:
                TellAtRight("TUTO_RIFT_18", -105f);
                MaskElements();
                ptOkayActive = true;
                break;
            default:
                throw new NotImplementedException();
        }
        return true;
    }

    private static bool UpdateAndCheckAllRiftsFinishedComplete()
    {
        if (!IsUnlocked((int)allRiftsFinished, (int)AllRiftsFinished.FIN))
            return false;
        spriteTutoChar = pt.spriteTutoSerpent;
        pt.Move(-59.5f, 0f);
        SetText(pt, LM.Get("TUTO_RIFT_19"));
        ptOkayActive = true;
        return true;
    }
}
