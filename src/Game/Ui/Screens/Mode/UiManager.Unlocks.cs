using Engine.Drawing;
using Engine.Scene;

namespace Ui;

// The rows that show unlocks, and the list of all of them.
public partial class UiManager
{
    // Rows this close above the window are kept ready.
    private const float ROWS_ABOVE = 150f;

    public Func<PanelUnlock> panelUnlockPrefab = () => new PanelUnlock();
    public Func<PanelLocked> panelLockedPrefab = () => new PanelLocked();

    private void InitUnlockPanels(int unlocksLength)
    {
        Node parent = panelUnlocks.unlockWidgetsParent;
        panelUnlocks.scrollViewport = scrollView;
        panelUnlocks.panelUnlocks = new PanelUnlock[unlocksLength];
        panelUnlocks.panelLockeds = new PanelLocked[unlocksLength];
        for (int i = 0; i < unlocksLength; i++)
        {
            PanelUnlock row = panelUnlocks.panelUnlocks[i] = panelUnlockPrefab();
            row.Node.Name = "PanelUnlock (" + i + ")";
            PanelLocked placeholder = panelUnlocks.panelLockeds[i] = panelLockedPrefab();
            row.Node.Anchor = placeholder.Node.Anchor = Anchor.Top;
            row.Node.Active = placeholder.Node.Active = false;
            parent.Add(row.Node, placeholder.Node);
            // Its strings vanish behind the row above.
            placeholder.Node.ToBack();
            row.Node.ToBack();
        }
        panelUnlocks.buttonHideCollectedUnlocks.onClick = panelUnlocks.HideOrShow;
        panelUnlockReward.button.onClick = OnClickedPanelUnlockCollect;
    }

    private void UpdateModeUnlocksScreen()
    {
        World world = sim.activeWorld;
        PanelUnlocks list = panelUnlocks;
        int count = world.unlocks.Count;
        float bottom = -list.scrollViewport.Height;
        bool wasSatisfied = false;
        int focus = 0;
        list.totalCollectedCount = 0;
        for (int i = 0; i < count; i++)
        {
            Unlock unlock = world.unlocks[i];
            PanelUnlock row = list.panelUnlocks[i];
            Node placeholder = list.panelLockeds[i].Node;
            // Rows out of sight are written anew once they come into it.
            if (stateJustChanged)
                (row.shown, list.panelLockeds[i].shown) = (default, default);
            bool isSatisfied = unlock.IsReqSatisfied(sim);
            if (unlock.isCollected)
                list.totalCollectedCount++;
            if (wasSatisfied && !isSatisfied)
                focus = i;
            wasSatisfied = isSatisfied;
            // The layout counts on these even where no row is in sight.
            row.SetCanCollect(isSatisfied, unlock.isCollected);
            float y = list.unlockWidgetsParent.Y + row.Node.Y;
            if (y > ROWS_ABOVE || y < bottom)
            {
                row.Node.Active = placeholder.Active = false;
                continue;
            }
            bool isRow = isSatisfied || i == focus;
            if (isRow)
                UpdatePanelUnlock(row, unlock, false);
            else
                FillPlaceholder(list.panelLockeds[i], unlock);
            row.Node.Active = isRow && ((isSatisfied && !list.hidden) || i == focus || !unlock.isCollected);
            placeholder.Active = !isRow;
        }
        list.SetPanelPositions(count);
        list.SetContentSize();
    }

    private static void FillPlaceholder(PanelLocked placeholder, Unlock unlock)
    {
        if (!placeholder.shown.Changes(unlock))
            return;
        placeholder.textGoalType.Text = unlock.GetReqStringLessDetail();
        placeholder.textStage.Text = unlock.GetReqInt().ToString();
        placeholder.icon.Picture = GetRewardCategorySprite(unlock.reward!.rewardCategory);
    }

    /// <summary>Fills a row; what it shows already stays untouched.</summary>
    public void UpdatePanelUnlock(PanelUnlock row, Unlock unlock, bool addRewardString)
    {
        bool isSatisfied = unlock.IsReqSatisfied(sim);
        row.SetCanCollect(isSatisfied, unlock.isCollected);
        if (row.shown.Changes((unlock, isSatisfied, unlock.isCollected, sim.numArtifactSlotsMythical > 0)))
        {
            row.SetDetails(unlock, isSatisfied, addRewardString);
            SetRewardIcon(row, unlock.reward!);
            if (unlock.reward is UnlockRewardMythicalArtifactSlot && sim.numArtifactSlotsMythical == 0)
                row.textUnlockReward.Text = LM.Get("UNLOCK_REWARD_MYTH_ART_FIRST");
        }
        row.SetProgress(unlock.req switch
        {
            UnlockReqReachStage => sim.GetMaxStageReached(),
            UnlockReqReachHeroLevel => sim.GetMaxHeroLevelReached(),
            UnlockReqTimeChallenge or UnlockReqRiftChallenge => 0,
            _ => throw new NotImplementedException(),
        });
    }

    /// <summary>The dust of a gate whose own reward is collected. It can be won again, so the row looks open.</summary>
    public void UpdatePanelUnlockAeonDust(PanelUnlock row, ChallengeRift rift, bool addRewardString)
    {
        if (row.shown.Changes((rift, false, false, false)))
        {
            row.SetDetails(rift, false, addRewardString);
            row.SetIconSprite(uiData.spriteRewardAeonDustSmall, 1f);
            row.SetCanCollect(false, false);
        }
        row.SetProgress(rift.totWave);
    }

    private void SetRewardIcon(PanelUnlock row, UnlockReward reward)
    {
        switch (reward)
        {
            case UnlockRewardHero hero: row.SetIconSprite(GetSpriteHeroPortrait(hero.heroId), 1f); break;
            case UnlockRewardMerchant: row.SetIconSpriteMerchant(); break;
            case UnlockRewardCompass: row.SetIconSpriteCompass(); break;
            case UnlockRewardCurrency currency: row.SetIconSprite(currency.currencyType); break;
            case UnlockRewardTotem ring: row.SetIconSprite(GetSpriteTotemSmall(ring.totem.id), 0.8f); break;
            case UnlockRewardRune rune: row.SetIconSprite(GetSpriteRune(rune.rune.id), 1f); break;
            case UnlockRewardMerchantItem item: row.SetIconSprite(GetSpriteMerchantItem(item.merchantItem.GetId()), 0.5f); break;
            case UnlockRewardMythicalArtifactSlot: row.SetIconSprite(uiData.spriteMythicalArtifactSlot, 0.4f); break;
            case UnlockRewardTrinketSlots: row.SetIconSprite(uiData.spriteUnlockTrinketSlot, 0.65f); break;
            case UnlockRewardTrinketPack: row.SetIconSprite(uiData.spriteUnlockTrinketPack, 0.45f); break;
            case UnlockRewardCharmPack: row.SetIconSprite(uiData.spriteUnlockCharmPack, 1f); break;
            case UnlockRewardSpecificCharm charm: row.SetIconSprite(spritesCharmEffectIcon[charm.ced.baseData.id], 0.45f); break;
            case UnlockRewardMineScrap: row.SetIconSprite(uiData.spriteUnlockMineScrap, 0.45f); break;
            case UnlockRewardMineToken: row.SetIconSprite(uiData.spriteUnlockMineToken, 0.45f); break;
            case UnlockRewardDailies: row.SetIconSprite(uiData.spriteUnlockDailyQuests, 0.5f); break;
            case UnlockRewardPrestige: row.SetIconSprite(uiData.spriteUnlockPrestige, 1f); break;
            case UnlockRewardAeonDust: row.SetIconSprite(uiData.spriteRewardAeonDustSmall, 1f); break;
            default: throw new NotImplementedException();
        }
    }

    public static Picture GetRewardCategorySprite(UnlockReward.RewardCategory category) => category switch
    {
        UnlockReward.RewardCategory.NEW_MECHANIC => UiData.inst.spriteLockedNewMechanics,
        UnlockReward.RewardCategory.IMPORTANT_THING => UiData.inst.spriteLockedNewImportantThings,
        UnlockReward.RewardCategory.HERO => UiData.inst.spriteLockedNewHeroes,
        UnlockReward.RewardCategory.CURRENCY => UiData.inst.spriteLockedCurrency,
        _ => throw new ArgumentOutOfRangeException(nameof(category)),
    };
}
