using Engine.Drawing;
using Engine.Motion;

namespace Ui;

// The first page: three modes to play, the dust of the rift quest, and the ways to everything that lasts.
public partial class UiManager
{
    private const int STAGE_OF_CHARMS = 300;

    private Shown<(int, int)> shownAchievements;
    private Shown<(double, double, bool)> shownAeons;

    private void UpdateHubScreen()
    {
        PanelHub hub = panelHub;
        UpdateGameModeButton(sim, GameMode.STANDARD);
        UpdateGameModeButton(sim, GameMode.CRUSADE);
        UpdateGameModeButton(sim, GameMode.RIFT);
        if (hub.buttonGameModeStandard.IsInfoEnabled())
            SetModeGlobalBonus(hub.buttonGameModeStandard, sim.GetWorld(GameMode.STANDARD).universalBonus);
        if (hub.buttonGameModeCrusade.IsInfoEnabled())
            SetModeGlobalBonus(hub.buttonGameModeCrusade, sim.GetWorld(GameMode.CRUSADE).universalBonus);
        if (hub.buttonGameModeRift.IsInfoEnabled())
            SetRiftGlobalBonus(hub.buttonGameModeRift.panelGlobalBonus, sim.GetWorld(GameMode.RIFT).universalBonus);
        ShowHubNotifications();
        ShowAchievementCount();
        ShowHubWay(hub.buttonArtifacts, TutorialManager.IsArtifactsTabUnlocked(), uiData.iconTabHubArtifact);
        ShowHubWay(hub.buttonShop, TutorialManager.IsShopTabUnlocked(), uiData.iconTabHubShop);
        hub.buttonCharms.Node.Active = sim.GetMaxStageReached() >= STAGE_OF_CHARMS || sim.IsModeUnlocked(GameMode.RIFT);
        hub.buttonCharms.interactable = TutorialManager.IsCharmHubUnlocked();
    }

    // All of them change while the page is open: presents arrive, the fight below completes quests, a lesson opens the charms.
    private void ShowHubNotifications()
    {
        panelHub.notificationAchievements.numNotifications = GetNumAchievementNotifications();
        panelHub.notificationShop.numNotifications = sim.GetNumNotificationsShop();
        panelHub.notificationCharms.numNotifications = TutorialManager.IsCharmHubUnlocked() ? sim.GetNumNewCharms() : 0;
        // What waits behind a lock can't be fetched.
        panelHub.notificationShop.Node.Active = TutorialManager.IsShopTabUnlocked();
    }

    /// <summary>In the rifts charms count too.</summary>
    private static void SetRiftGlobalBonus(PanelGlobalBonus panel, UniversalTotalBonus bonus)
    {
        double damage = bonus.mineDamageFactor * bonus.charmDamageFactor;
        panel.SetDamageHero(damage * (bonus.damageHeroFactor + bonus.damageFactor - 1.0) - 1.0);
        panel.SetDamageRing(damage * (bonus.damageTotemFactor + bonus.damageFactor - 1.0) - 1.0);
        panel.SetGold(bonus.mineGoldFactor * bonus.goldFactor * bonus.charmGoldFactor - 1.0);
        panel.SetHealth(bonus.mineHealthFactor * bonus.healthHeroFactor * bonus.charmHealthFactor - 1.0);
    }

    private void ShowAchievementCount()
    {
        int earned = 0, all = 0;
        for (int i = 0; i < PlayerStats.achievements.Count; i++)
        {
            foreach (bool isEarned in PlayerStats.achievements[i].Values)
            {
                all++;
                earned += isEarned ? 1 : 0;
            }
        }
        if (shownAchievements.Changes((earned, all)))
            panelHub.achievementsUnlockedText.Text = string.Format(LM.Get("UI_HUB_ACHIEVEMENTS_UNLOCKED"), earned, all);
    }

    private void ShowHubWay(GameButton button, bool isUnlocked, Picture icon)
    {
        button.interactable = isUnlocked;
        button.icon!.Picture = isUnlocked ? icon : uiData.iconTabLock;
        button.icon.SetNativeSize();
    }

    // The quest's bar, and what waits at its end.
    private void UpdateRiftQuest(ButtonGameMode button)
    {
        PanelHub hub = panelHub;
        if (!sim.hasRiftQuest)
        {
            LockRiftQuest();
        }
        else if (hub.isAnimatingRiftPoint)
        {
            button.gameButton.interactable = false;
        }
        else if (!double.IsNegativeInfinity(hub.riftPointToAnimate))
        {
            hub.riftQuestSlider.SetLockState(false);
            hub.DoFillRiftDustBar(sim.riftQuestDustCollected, sim.GetRiftQuestDustRequired());
        }
        else if (TutorialManager.IsAeonDustUnlocked())
        {
            hub.riftQuestSlider.SetLockState(false);
            hub.riftQuestSlider.SetSlider(Math.Floor(sim.riftQuestDustCollected), sim.GetRiftQuestDustRequired(), false);
            if (sim.IsRiftQuestCompleted())
                OfferRiftReward(button);
            else
                HideCollectButton();
        }
        else
        {
            LockRiftQuest();
        }
    }

    // Another game may have had dust already.
    private void LockRiftQuest()
    {
        panelHub.riftQuestSlider.SetLockState(true);
        panelHub.riftQuestSlider.SetSlider(0.0, 1.0, true);
        HideCollectButton();
    }

    private void HideCollectButton()
    {
        if (panelHub.isShowingCollectButton)
            panelHub.DoRiftCollectButtonHide();
    }

    private void OfferRiftReward(ButtonGameMode button)
    {
        double standard = sim.GetCurrentRiftQuestStandardReward();
        double rest = sim.IsRestBonusAvailable() ? sim.GetCurrentRiftQuestRestReward() : -1.0;
        bool isCapped = sim.IsRiftQuestRestBonusCapped();
        if (shownAeons.Changes((standard, rest, isCapped)))
        {
            string text = GameMath.GetDoubleString(standard);
            if (rest >= 0.0)
            {
                string bonus = "+" + GameMath.GetDoubleString(rest);
                text += " " + (isCapped ? Wuxe.cdRestCapped(bonus) : Wuxe.cdRest(bonus));
            }
            panelHub.textAeontoCollect.Text = text;
        }
        if (!panelHub.isShowingCollectButton)
            panelHub.DoRiftCollectButtonShow();
        button.gameButton.interactable = false;
    }

    /// <summary>A curve that fades in, stays, and fades out again, over a time from 0 to 1.</summary>
    public static float GetActivationValue(float t, float durEndOfStart, float durStartOfEnd)
    {
        if (t <= durEndOfStart)
            return durEndOfStart == 0f ? 1f : Easing.CubicEaseOut(t, 0f, 1f, durEndOfStart);
        return t > durStartOfEnd ? 1f - Easing.CubicEaseOut(t - durStartOfEnd, 0f, 1f, 1f - durStartOfEnd) : 1f;
    }
}
