namespace Ui;

// When a lesson begins.
public partial class UiManager
{
    partial void InitTutorial()
    {
        panelTutorial.buttonRingOffer.onClick = () =>
        {
            TutorialManager.NextFirstState();
            sounds.Add(new SoundEventUiVoiceSimple(SoundArchieve.inst.voGreenManFirstRingClaimed, HeroIds.GREEN_MAN, 1f));
        };
        panelTutorial.buttonOkay.onClick = () =>
        {
            TutorialManager.PressedOkay();
            AddUiSound(SoundArchieve.inst.uiToggleOn);
        };
    }

    // At most one lesson a frame; the first whose time has come wins, even if it declines.
    partial void UpdateTutorialStateChecks(bool isInAction)
    {
        if (TutorialManager.IsThereTutorialCurrently())
            return;
        World world = sim.activeWorld;
        bool isInBattle = state == UiState.NONE;
        if (TutorialManager.shopTab == TutorialManager.ShopTab.BEFORE_BEGIN && isInBattle && sim.credits.CanAfford(1))
            TutorialManager.HaveCredits();
        else if (TutorialManager.artifactsTab == TutorialManager.ArtifactsTab.BEFORE_BEGIN && isInBattle && isInAction && sim.CanCraftRegularArtifact() && !world.isRainingGlory)
            TutorialManager.CanCraftArtifact();
        else if (TutorialManager.prestige == TutorialManager.Prestige.BEFORE_BEGIN && isInBattle && sim.CanPrestigeNow())
            TutorialManager.CanPrestige();
        else if (TutorialManager.postPrestige == TutorialManager.PostPrestige.BEFORE_BEGIN && isInBattle && sim.numPrestiges > 0 && !world.willEnd && sim.IsActiveMode(GameMode.STANDARD))
            TutorialManager.CanPostPrestige();
        else if (TutorialManager.skillScreen == TutorialManager.SkillScreen.BEFORE_BEGIN && state is UiState.HEROES or UiState.NONE && world.heroes.Count > 0 && world.heroes[0].CanUpgradeSkillUlti())
            TutorialManager.CanUpgradeSkill();
        else if (TutorialManager.gearGlobalReminder == TutorialManager.GearGlobalReminder.BEFORE_BEGIN && isInBattle && TutorialManager.shopTab == TutorialManager.ShopTab.FIN)
            TutorialManager.ReadyForGearGlobalReminder();
        else if (TutorialManager.runeScreen == TutorialManager.RuneScreen.BEFORE_BEGIN && isInBattle && sim.GetNumAvailableToWearRunes() > 0)
            TutorialManager.HasRune();
        else if (TutorialManager.ringPrestigeReminder == TutorialManager.RingPrestigeReminder.BEFORE_BEGIN && isInBattle && sim.IsTotemUnlocked(TotemIds.FIRE))
            TutorialManager.ReadyForRingPrestigeReminder();
        else if (TutorialManager.heroPrestigeReminder == TutorialManager.HeroPrestigeReminder.BEFORE_BEGIN && isInBattle && world.heroes.Count == 5 && sim.unlockedHeroIds.Count > 5 && world.gameMode == GameMode.STANDARD)
            TutorialManager.ReadyForHeroPrestigeReminder();
        else if (TutorialManager.mythicalArtifactsTab == TutorialManager.MythicalArtifactsTab.BEFORE_BEGIN && isInBattle && sim.numArtifactSlotsMythical > 0)
            TutorialManager.UnlockedMythicalArtifactsScreen();
        else if (TutorialManager.gearScreen == TutorialManager.GearScreen.BEFORE_BEGIN && isInBattle && CanShowTutorialGearScreen(world))
            TutorialManager.CanUpgradeGear();
        else if (TutorialManager.trinketShop == TutorialManager.TrinketShop.BEFORE_BEGIN && isInBattle && sim.numTrinketSlots > 0)
            TutorialManager.HasTrinketSlot();
    }

    private bool CanShowTutorialGearScreen(World activeWorld)
    {
        if (activeWorld.heroes.Count == 0)
            return false;
        HeroDataBase hero = activeWorld.heroes[0].GetData().GetDataBase();
        foreach (Gear gear in sim.boughtGears)
        {
            if (gear.data.belongsTo == hero)
                return sim.CanUpgradeGear(gear);
        }
        return false;
    }
}
