using System.Runtime.ExceptionServices;
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>
/// The controller of all screens: it keeps their panels, the state that says which one is shown, and the one request
/// that waits for the model. Each screen's part stands beside its panel.
/// </summary>
public partial class UiManager : Behaviour
{
    public const float popupBackgroundOpacity = 0.85f;

    private const float SPINS = 240f;

    /// <summary>Tells the screens to refresh what only changes on events.</summary>
    public static bool stateJustChanged;

    public static List<SoundEvent> sounds = [];

    public static List<VhoBehaviour> toInits = [];
    public static List<VhoBehaviour> toUpdates = [];

    /// <summary>A store purchase is in progress.</summary>
    public static bool isPurchasing;

    /// <summary>Buttons forget presses that were held across a pause.</summary>
    public static bool resetButtonStates;

    public static bool showPlayfabCustomLoginWarning;

    /// <summary>For developers in a hurry: screens change without the curtain.</summary>
    public static bool DEBUGDontShowTransitionInEditor;

    /// <summary>The world whose gold counter pulses in this frame.</summary>
    public static World? imageGoldWorldToAnim;

    public static Color colorCantAfford = Palette.CannotAfford;

    /// <summary>By rarity, common to mythical: dark enough for letters on cream.</summary>
    public static Color[] colorHeroLevels = [.. Palette.Rarity.Select(Palette.Shade)];

    /// <summary>The dough of a trinket, by rarity.</summary>
    public static Color[] colorTrinketLevels = Palette.Rarity;

    public static Color[] colorCurrencyTypes = [.. Enumerable.Repeat(Palette.Text, 8)];

    // The active mode's coin.
    public static Picture spriteGoldIcon, spriteGoldIconDisabled, spriteRewardGold;

    public static Vector3 POS_POWERUP_CRIT_CHANCE_FLY;
    public static Vector3 POS_POWERUP_COOLDOWN_FLY;
    public static Vector3 POS_POWERUP_REVIVE_FLY;

    public Simulator sim;
    public SoundManager soundManager;
    public UiData uiData;

    private UiCommand? _command;

    /// <summary>The request that the model takes at its next step; a later one replaces it.</summary>
    public UiCommand? command
    {
        get => _command;
        set
        {
            _command = value;
            if (value != null)
                stateJustChanged = true;
        }
    }

    public UiCommand? GetCommand()
    {
        UiCommand? pending = _command;
        _command = null;
        return pending;
    }

    public bool HasCommand() => _command != null;

    /// <summary>Plays a clip of the interface at the end of the frame.</summary>
    public static void AddUiSound(Engine.Sound.AudioClip clip) => sounds.Add(new SoundEventUiSimple(clip, 1f));

    /// <summary>Plays one of a row of clips that get grander; the last one serves for everything beyond.</summary>
    public static void AddUiSound(Engine.Sound.AudioClip[] clips, int index)
    {
        if (clips.Length > 0)
            AddUiSound(clips[Math.Min(index, clips.Length - 1)]);
    }

    public void UpdateUi(float dt, Simulator sim, Taps taps)
    {
        if (sim == null)
            return;
        this.sim = sim;
        if (LM.uiShouldInitStrings)
            InitStrings();
        bool hadJustChanged = stateJustChanged;
        try
        {
            UpdatePages(sim.activeWorld, taps, dt);
        }
        catch
        {
            // What changed is still to be shown.
            hadJustChanged = false;
            throw;
        }
        finally
        {
            UpdateWidgets(hadJustChanged, dt);
        }
    }

    // The curtain is a widget: it leads out of a page that fails in every frame, too.
    private static void UpdateWidgets(bool hadJustChanged, float dt)
    {
        try
        {
            CallToInits();
            CallToUpdates(dt);
        }
        finally
        {
            // What changed on the way keeps the flag for the whole next frame.
            if (hadJustChanged)
                stateJustChanged = false;
            resetButtonStates = false;
        }
    }

    private void UpdatePages(World world, Taps taps, float dt)
    {
        SetGoldSprites();
        Challenge challenge = world.activeChallenge;
        UpdateTransition(world);
        CheckImmidiateStates(world, challenge, dt);

        UpdateTopUi(world, challenge, dt);
        UpdateMerchantCounters(world, challenge);
        UpdateRingUi(dt, world, sim.IsGameModeAlreadySetup(world.gameMode));
        UpdateTabBar(world);
        UpdateSkillButtons();
        UpdateDrops(world);
        UpdateSideCurrency(world, panelCurrencySides);
        UpdateSideCurrency(world, panelCurrencyOnTop);
        UpdateMusic(dt);
        UpdateScreen(world, dt);
        if (stateJustChanged)
            FitScrollViewContent();
        UpdateMenuCurrencies();
        if (!world.IsRaining())
            UpdateTutorialStateChecks();
        TutorialManager.SetTutorial(panelTutorial, taps, world, this, dt);
        UpdateBusy(dt);
    }

    private void UpdateScreen(World world, float dt)
    {
        // The shop goes on counting behind its popups.
        if (panelShop.Node.ActiveInHierarchy)
            UpdateShopScreen();
        switch (state)
        {
            case UiState.NONE: UpdateCharmEffectsPanel(); break;
            case UiState.HUB: UpdateHubScreen(); break;
            case UiState.MODE: UpdateModeScreen(world); break;
            case UiState.HEROES: UpdateHeroesScreen(world); break;
            case UiState.ARTIFACTS or UiState.HUB_ARTIFACTS: UpdateArtifactScroll(); break;
            case UiState.HEROES_GEAR: UpdateHeroesGearScreen(selectedHeroGearSkills, panelGearScreen); break;
            case UiState.HEROES_SKILL: UpdateHeroesSkillScreen(selectedHeroGearSkills); break;
            case UiState.HEROES_NEW or UiState.HUB_MODE_SETUP_HERO: UpdateHeroesNewScreen(); break;
            case UiState.MODE_UNLOCKS: UpdateModeUnlocksScreen(); break;
            case UiState.ARTIFACTS_CRAFT: UpdateArtifactsCraftScreen(); break;
            case UiState.SHOP_LOOTPACK_SELECT: UpdateShopLootpackSelectScreen(dt); break;
            case UiState.SHOP_LOOTPACK_SUMMARY: shopLootpackSummary.timer += dt; break;
            case UiState.HUB_OPTIONS: UpdateHubOptionsScreen(); break;
            case UiState.MODE_PRESTIGE: UpdateModePrestigeScreen(); break;
            case UiState.MODE_UNLOCK_REWARD: UpdateModeUnlockRewardScreen(dt); break;
            case UiState.MODE_MERCHANT_ITEM_SELECT: UpdateModeMerchantItemSelectScreen(); break;
            case UiState.OFFLINE_EARNINGS: UpdateOfflineEarningsScreen(world, dt); break;
            case UiState.HUB_MODE_SETUP_TOTEM: UpdateHubModeSetupTotemScreen(sim.allTotems, sim.GetBoughtTotems()); break;
            case UiState.SHOP_LOOTPACK_OPENING: UpdateShopLootpackOpeningScreen(); break;
            case UiState.HUB_MODE_SETUP: UpdateHubModeSetupScreen(); break;
            case UiState.CHALLENGE_WIN: UpdateChallengeWinScreen(dt); break;
            case UiState.CHALLENGE_LOSE: panelChallengeLose.timer += dt; break;
            case UiState.HEROES_RUNES when world.totem != null: UpdateHeroesRunesScreen(world.totem.GetData().GetDataBase(), panelHeroesRunes); break;
            case UiState.AD_POPUP: panelAdPopup.timer += dt; break;
            case UiState.UPDATE_REQUIRED: panelUpdateRequired.Advance(dt); break;
            case UiState.GENERAL_POPUP: UpdateGeneralPopup(dt); break;
            case UiState.ARTIFACTS_REROLL: UpdateArtifactsRerollScreen(); break;
            case UiState.ARTIFACTS_INFO: UpdateArtifactsInfoScreen(); break;
            case UiState.HUB_DATABASE_HEROES: UpdateHubDatabaseHeroes(); break;
            case UiState.HUB_DATABASE_TOTEMS: UpdateHubDatabaseTotems(); break;
            case UiState.HUB_DATABASE_TRINKETS: UpdateHubDatabaseTrinkets(); break;
            case UiState.HEROES_TRINKETS: UpdateHeroesTrinkets(); break;
            case UiState.SELECT_TRINKET: UpdateSelectTrinket(); break;
            case UiState.HUB_ACHIEVEMENTS: UpdateHubAchievements(); break;
            case UiState.SHOP_MINE: UpdateMine(dt); break;
            case UiState.SHOP_TRINKET_OPEN_POPUP: UpdateTrinketOpenPopup(); break;
            case UiState.CHANGE_SKIN: UpdateHeroSkinPopup(); break;
            case UiState.SKIN_BUYING_WARNING: UpdateSkinBuyingWarningPopup(); break;
            case UiState.RIFT_SELECT_POPUP: UpdateRiftSelectPopup(); break;
            case UiState.CHARM_SELECTING: UpdatePanelCharmSelect(); break;
            case UiState.RIFT_RUN_CHARMS: UpdateRunningCarmsTab(); break;
            case UiState.HUB_CHARMS: UpdateHubCharms(); break;
            case UiState.CHARM_INFO_POPUP: UpdateCharmInfoPopup(); break;
            case UiState.BUY_FLASH_OFFER_CHARM: UpdateFlashOfferCharmPopup(); break;
            case UiState.SHOP_CHARM_PACK_SELECT: UpdateCharmPackSelect(); break;
            case UiState.SHOP_CHARM_PACK_OPENING: UpdateCharmPackOpening(); break;
        }
    }

    private void SetGoldSprites() => (spriteGoldIcon, spriteGoldIconDisabled, spriteRewardGold) = sim.currentGameMode switch
    {
        GameMode.STANDARD => (uiData.spriteGold, uiData.spriteGoldDisabled, uiData.spriteRewardIconGold),
        GameMode.CRUSADE => (uiData.spriteGoldTriangle, uiData.spriteGoldTriangleDisabled, uiData.spriteRewardIconGoldTriangle),
        GameMode.RIFT => (uiData.spriteGoldSquare, uiData.spriteGoldSquareDisabled, uiData.spriteRewardIconGoldSquare),
        _ => throw new NotImplementedException(),
    };

    private void UpdateBusy(float dt)
    {
        modelPurchaseLoading.Active = isPurchasing || acceptingServerReward || RewardedAdManager.inst?.IsWatchingAnyAd() == true;
        if (modelPurchaseLoading.Active)
            iconPurchaseLoading.Turn(SPINS * dt);
    }

    /// <summary>Lets every widget below a node ask for its part of the frame.</summary>
    public static void RegisterObjects(Node root)
    {
        for (int i = 0; i < root.ChildCount; i++)
        {
            Register(root.Children[i]);
            RegisterObjects(root.Children[i]);
        }
    }

    /// <summary>Makes a widget ready that was made in the middle of the game.</summary>
    public static void HandleInstantiate(Node node)
    {
        Register(node);
        CallToInits();
    }

    private static void Register(Node node)
    {
        for (int i = 0; i < node.BehaviourCount; i++)
            (node.Behaviours[i] as VhoBehaviour)?.Register();
    }

    public static void CallToInits()
    {
        // Some widgets make others on their way.
        while (toInits.Count > 0)
        {
            List<VhoBehaviour> pending = toInits;
            toInits = [];
            foreach (VhoBehaviour widget in pending)
                widget.Init();
        }
    }

    public static void CallToUpdates(float dt)
    {
        Exception? error = null;
        for (int i = toUpdates.Count - 1; i >= 0; i--)
        {
            // A widget may take itself off the list.
            if (i >= toUpdates.Count || !toUpdates[i].IsLive)
                continue;
            try
            {
                toUpdates[i].VhoUpdate(dt);
            }
            catch (Exception e)
            {
                // It may fail anew in every frame, and must not hold up the others.
                error ??= e;
            }
        }
        if (error != null)
            ExceptionDispatchInfo.Throw(error);
    }
}
