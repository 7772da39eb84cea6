using Engine.Host;

namespace Ui;

// What changes the screen without a button of its own: the back key, offers, results, earnings, and transitions.
public partial class UiManager
{
    private const float TIME_BETWEEN_CHECKS = 1f;

    private float checkImmidiateStateTimer;

    // The battle waits for word that the screen was covered; another request may have taken that word's place.
    private World? worldInTransition;

    private void UpdateTransition(World activeWorld)
    {
        if (activeWorld.doTransition)
        {
            activeWorld.doTransition = false;
            panelTransitionFade.StartAnim();
        }
        if (panelTransitionFade.callTransitionEventNow)
        {
            panelTransitionFade.callTransitionEventNow = false;
            worldInTransition = activeWorld;
        }
        if (worldInTransition == activeWorld && !HasCommand())
        {
            if (activeWorld.isTransitioning)
                command = new UiCommandTransition();
            else
                worldInTransition = null;
        }
        if (panelTransitionSpine.callTransitionEventNow)
        {
            panelTransitionSpine.callTransitionEventNow = false;
            // Whoever leaves a challenge in its last moment hears first how it ended.
            state = activeWorld.IsDecided() ? UiState.NONE : panelTransitionSpine.uiStateToTransitionTo;
        }
    }

    private void CheckImmidiateStates(World activeWorld, Challenge challenge, float dt)
    {
        // The curtain that closes leads somewhere already, and takes no tap either.
        if (Input.WasPressed(Key.Back) && !modelPurchaseLoading.Active && !panelTutorial.imageBlackCurtain.Enabled && !panelTransitionSpine.willCallTransitionEvent && MayLeavePage)
            GoBack();
        if (PlayfabManager.forceUpdate && Main.rewardToClaim == null)
        {
            if (state != UiState.UPDATE_REQUIRED)
                state = UiState.UPDATE_REQUIRED;
            return;
        }
        bool isBusy = IsInUnclosableMenus() || panelTransitionSpine.IsPlaying();
        if (!isBusy && CheckSaveNotices())
        {
            state = UiState.GENERAL_POPUP;
            return;
        }
        if (TutorialManager.IsTeaching() || isBusy)
        {
            if (TutorialManager.first == TutorialManager.First.ULTIMATE_SELECT && state is not (UiState.NONE or UiState.GENERAL_POPUP))
                state = UiState.NONE;
            return;
        }
        UiState? next = challenge.state switch
        {
            Challenge.State.SETUP => GetNextInSetup(),
            Challenge.State.ACTION => GetNextInAction(activeWorld, dt),
            Challenge.State.WON => GetNextAfterWin(activeWorld),
            Challenge.State.LOST => GetNextAfterLoss(activeWorld),
            _ => throw new NotImplementedException(),
        };
        if (next is { } screen && screen != state)
            state = screen;
    }

    private UiState? GetNextInSetup()
    {
        // It may be a milestone's, reached just before the prestige: another reward must not take its place.
        if (state == UiState.MODE_UNLOCK_REWARD)
            return null;
        if (CheckModeUnlock())
            return UiState.MODE_UNLOCK_REWARD;
        if (!IsInHubMenus())
        {
            panelTransitionSpine.StartAnim(UiState.HUB);
            return null;
        }
        return CheckFreeCreditsReward();
    }

    // What was in a hamper is shown until it has been read, whatever ends meanwhile.
    private bool IsUnpacking => state == UiState.SHOP_LOOTPACK_SUMMARY;

    private UiState? GetNextAfterWin(World activeWorld)
    {
        if (activeWorld.isRainingGlory || IsUnpacking)
            return null;
        OnChallengeWin();
        return UiState.CHALLENGE_WIN;
    }

    private UiState? GetNextAfterLoss(World activeWorld)
    {
        if (activeWorld.isRainingDuck || IsUnpacking)
            return null;
        OnChallengeLose();
        return UiState.CHALLENGE_LOSE;
    }

    private UiState? GetNextInAction(World activeWorld, float dt)
    {
        UiState? next = null;
        untilNextReward -= dt;
        if (state == UiState.NONE)
        {
            // A run that ends takes its gold along.
            next = activeWorld.offlineGold > 0.0 && !activeWorld.isRainingGlory ? UiState.OFFLINE_EARNINGS : null;
            // Whoever reads cannot fight.
            if (untilNextReward <= 0f && !IsAgainstClock)
                next ??= CheckUnlocks(activeWorld);
        }
        // The hub's shop shows films, too. Another one would take the place of what this one owes.
        if (state is UiState.NONE or UiState.HUB_SHOP)
            next ??= CheckFreeCreditsReward();
        // The dragon closes no scroll, and no page that the player or a lesson has opened.
        if (state == UiState.NONE)
        {
            next ??= CheckAdReward(activeWorld);
            next ??= CheckAdOffer(activeWorld);
        }
        next ??= CheckLoginWarning();
        // Whoever comes back from a page sees the battle first.
        checkImmidiateStateTimer = state == UiState.NONE ? checkImmidiateStateTimer + dt : MathF.Min(checkImmidiateStateTimer, 0f);
        // Nobody is asked anything while the mythstones of a prestige rain or a fight goes against a clock.
        if (next != null || checkImmidiateStateTimer <= TIME_BETWEEN_CHECKS || state != UiState.NONE || activeWorld.isRainingGlory || IsAgainstClock)
            return next;
        checkImmidiateStateTimer = 0f;
        return CheckPeriodicPopups() ? UiState.GENERAL_POPUP : null;
    }

    /// <summary>The first mode that can be unlocked now, if any.</summary>
    private bool CheckModeUnlock()
    {
        for (int i = 0; i < sim.allWorlds.Count; i++)
        {
            World world = sim.allWorlds[i];
            if (world.IsModeUnlocked() || !world.unlockMode!.IsReqSatisfied(sim))
                continue;
            unlockAboutToBeCollected = world.unlockMode;
            return true;
        }
        return false;
    }

    private UiState? CheckUnlocks(World activeWorld)
    {
        // One scroll after the other would cover what the last one rains.
        if (activeWorld.activeChallenge is not ChallengeStandard || activeWorld.IsRewardFalling())
            return null;
        for (int i = 0; i < activeWorld.unlocks.Count; i++)
        {
            Unlock unlock = activeWorld.unlocks[i];
            if (unlock.isCollected)
                continue;
            if (!unlock.IsReqSatisfied(sim))
                return null;
            if (!unlock.HasRewardOfType(typeof(UnlockRewardPrestige)) || sim.numPrestiges <= 0)
            {
                unlockAboutToBeCollected = unlock;
                return UiState.MODE_UNLOCK_REWARD;
            }
            // Nothing new to this player.
            command = new UiCommandUnlockCollectReward { unlock = unlock };
        }
        return null;
    }

    private UiState? CheckAdOffer(World activeWorld)
    {
        if (!activeWorld.showAdOffer)
            return null;
        panelAdPopup.SetDetails(activeWorld.adRewardCurrencyType, activeWorld.adRewardAmount, false);
        return UiState.AD_POPUP;
    }

    // The dragon lives in the adventure, and so does what it owes.
    private UiState? CheckAdReward(World activeWorld)
    {
        if (activeWorld.gameMode != GameMode.STANDARD || RewardedAdManager.inst is not { shouldGiveReward: true })
            return null;
        panelAdPopup.SetDetails(activeWorld.adRewardCurrencyType, activeWorld.adRewardAmount, true);
        return UiState.AD_POPUP;
    }

    private UiState? CheckFreeCreditsReward()
    {
        if (RewardedAdManager.inst is not { shouldGiveRewardCapped: true })
            return null;
        panelAdPopup.SetDetails(CurrencyType.CREDITS, PlayfabManager.titleData.freeCreditsAmount, true);
        return UiState.AD_POPUP;
    }

    // In a lesson, too, the key does what the page's cross does.
    private bool MayLeavePage => !TutorialManager.IsTeaching() || (state != UiState.NONE && !IsInHubMenus());

    private void GoBack()
    {
        switch (state)
        {
            case UiState.NONE:
                // While a run ends the tab bar waits, too.
                if (TutorialManager.IsHubTabUnlocked() && !panelTransitionSpine.IsPlaying() && !sim.activeWorld.IsRaining())
                    panelTransitionSpine.StartAnim(UiState.HUB);
                break;
            case UiState.HUB:
                // The window has a button to close it.
                return;
            case UiState.MODE or UiState.HEROES or UiState.ARTIFACTS or UiState.SHOP:
                state = UiState.NONE;
                break;
            case UiState.HEROES_GEAR or UiState.HEROES_SKILL or UiState.HEROES_NEW or UiState.HEROES_RUNES or UiState.HEROES_TRINKETS:
                state = UiState.HEROES;
                break;
            case UiState.MODE_UNLOCKS or UiState.MODE_MERCHANT_ITEM_SELECT:
                state = UiState.MODE;
                break;
            case UiState.MODE_PRESTIGE:
                state = UiState.MODE;
                TutorialManager.NotYetPrestige();
                break;
            case UiState.SHOP_LOOTPACK_SELECT or UiState.SHOP_LOOTPACK_SUMMARY or UiState.BUY_FLASH_OFFER_CHARM or UiState.SHOP_MINE or UiState.SHOP_TRINKET_OPEN_POPUP:
                state = ShopPage;
                break;
            case UiState.HUB_OPTIONS when hubOptions.panelAdvancedOptions.Node.Active:
                hubOptions.panelAdvancedOptions.Node.Active = false;
                break;
            case UiState.HUB_OPTIONS or UiState.HUB_MODE_SETUP or UiState.HUB_ARTIFACTS or UiState.HUB_SHOP or UiState.HUB_DATABASE_HEROES
                or UiState.HUB_DATABASE_TOTEMS or UiState.HUB_DATABASE_TRINKETS or UiState.HUB_ACHIEVEMENTS or UiState.HUB_CHARMS:
                state = UiState.HUB;
                break;
            case UiState.HUB_MODE_SETUP_TOTEM or UiState.HUB_MODE_SETUP_HERO:
                state = UiState.HUB_MODE_SETUP;
                break;
            case UiState.HUB_CREDITS or UiState.SUPPORT_POPUP:
                state = UiState.HUB_OPTIONS;
                break;
            case UiState.SELECT_TRINKET:
                state = UiState.HEROES_TRINKETS;
                break;
            case UiState.ARTIFACTS_INFO:
                state = panelArtifactsInfo.stateToReturn;
                break;
            case UiState.CHANGE_SKIN:
                state = panelHeroSkinChanger.oldState;
                break;
            case UiState.CHARM_INFO_POPUP:
                state = UiState.HUB_CHARMS;
                break;
        }
        AddUiSound(SoundArchieve.inst.uiMenuBack);
    }
}
