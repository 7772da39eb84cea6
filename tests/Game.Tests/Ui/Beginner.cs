using Engine.Host;

namespace Tests;

/// <summary>Plays like somebody who does what he is told, and otherwise taps on enemies and on whatever looks affordable.</summary>
internal sealed class Beginner(Player player)
{
    private const float TIME_BETWEEN_VISITS = 15f;
    private const float TIME_BETWEEN_TAPS = 0.35f;
    private const float LONGEST_PUZZLE = 60f;

    /// <summary>Spends no gold and does not go back to lost bosses.</summary>
    public bool isLazy;

    /// <summary>Leaves every "Okay" alone.</summary>
    public bool isStubborn;

    public readonly HashSet<UiState> visited = [];

    /// <summary>Where he was when he got his first mythstones.</summary>
    public int waveOfMythstones;

    private float spot;
    private double nextVisit;

    private static UiManager Ui => Player.Ui;

    /// <summary>Fails when he is still on his way after so many seconds, or does not find out of a screen.</summary>
    public void PlayUntil(Func<bool> isSo, float atMost)
    {
        double end = PlayerStats.lifeTime + atMost;
        double arrived = PlayerStats.lifeTime;
        UiState shown = Ui.state;
        while (!isSo())
        {
            if (Ui.state != shown || shown == UiState.NONE)
                (shown, arrived) = (Ui.state, PlayerStats.lifeTime);
            visited.Add(shown);
            if (PlayerStats.lifeTime > end || PlayerStats.lifeTime > arrived + LONGEST_PUZZLE)
                player.Fail($"The player got no further in {shown}.");
            if (!FollowLesson())
                Act();
            player.Pass(TIME_BETWEEN_TAPS);
            if (waveOfMythstones == 0 && Player.Sim.mythstones.GetAmount() > 0)
                waveOfMythstones = Player.Sim.worldStandard.activeChallenge.GetTotWave();
        }
    }

    public bool FollowLesson()
    {
        PanelTutorial teacher = Ui.panelTutorial;
        return TryTap(player.FollowArrow()) || (!isStubborn && TryTap(teacher.buttonOkay)) || TryTap(teacher.buttonRingOffer);
    }

    public bool Act() => Ui.state switch
    {
        UiState.NONE => Visit() || Fight(),
        UiState.HEROES => (!isLazy && Spend()) || TryTap(Ui.buttonMenuTopBack),
        UiState.HEROES_NEW => TryTap(Ui.panelNewHero.buttonNewHeroBuy.gameButton) || TryTap(Ui.panelNewHero.newHeroButtons.Select(button => button.gameButton)),
        UiState.HEROES_SKILL when Ui.selectedHeroGearSkills!.numUnspentSkillPoints > 0 =>
            TryTap(Ui.panelSkillsScreen.buttonUpgrade) || TryTap(Ui.panelSkillsScreen.buttonUlti.gameButton),
        UiState.MODE_UNLOCK_REWARD => TryTap(Ui.panelUnlockReward.button),
        UiState.MODE_PRESTIGE => TryTap(Ui.panelPrestige.buttonPrestige),
        UiState.GENERAL_POPUP => TryTap(Ui.panelGeneralPopup.buttonNo) || TryTap(Ui.panelGeneralPopup.buttonYes),
        UiState.AD_POPUP => TryTap(Ui.panelAdPopup.buttonCancel),
        UiState.OFFLINE_EARNINGS => TryTap(Ui.panelOfflineEarnings.gameButton),
        UiState.SHOP_LOOTPACK_SELECT => TryTap(Ui.shopLootpackSelect.buttonOpenPack.gameButton),
        UiState.SHOP_LOOTPACK_OPENING => TryTap(Ui.shopLootpackOpening.gameButton),
        UiState.SHOP_LOOTPACK_SUMMARY => TryTap(Ui.shopLootpackSummary.buttonDone),
        UiState.ARTIFACTS_CRAFT => TryTap(Ui.panelArtifactsCraft.selectButton) || TryTap(Ui.panelArtifactsCraft.gameButton),
        UiState.HUB_ACHIEVEMENTS => TryTap(Ui.panelAchievements.panelDailyQuest.buttonCollect) || TryTap(Ui.panelAchievements.buttonBack),
        UiState.SHOP_MINE => TryTap(Ui.panelMine.buttonCloseCross),
        UiState.HUB => TryTap(Ui.panelHub.buttonGameModeStandard.gameButton),
        UiState.HUB_MODE_SETUP => TryTap(Ui.panelHubModeSetup.buttonStart) || TryTap(Ui.panelHubModeSetup.buttonsSelect),
        UiState.HUB_MODE_SETUP_TOTEM => TryTap(Ui.panelSelectTotem.buttonSelectTotem) || TryTap(Ui.panelSelectTotem.buttonTotems.Select(button => button.gameButton)),
        _ => TryTap(Ui.buttonMenuTopBack),
    };

    private bool Visit()
    {
        if (isLazy || PlayerStats.lifeTime < nextVisit || !TryTap(Ui.tabBarButtons[2].gameButton))
            return false;
        nextVisit = PlayerStats.lifeTime + TIME_BETWEEN_VISITS;
        return true;
    }

    private bool Spend() =>
        TryTap(Ui.panelHeroes.buttonOpenNewHeroPanel.gameButton)
        || TryTap(Ui.panelHeroes.heroPanels.Select(row => row.buttonUpgrade))
        || TryTap(Ui.panelHeroes.panelWorldUpgrade.buttonUpgrade)
        || TryTap(Ui.panelHeroes.panelTotem.buttonUpgrade);

    private bool Fight()
    {
        if (TryTap(Ui.buttonSkills) || (!isLazy && TryTap(Ui.buttonFightBoss)))
            return true;
        spot = (spot + 130f) % 400f;
        player.Tap(Screen.Scale * new Vector2(400f + spot, 700f + spot / 2f));
        return true;
    }

    private bool TryTap(IEnumerable<GameButton?> buttons) => buttons.Any(TryTap);

    private bool TryTap(GameButton? button)
    {
        bool can = button != null && player.CanTap(button);
        if (can)
            player.Tap(button!);
        return can;
    }
}
