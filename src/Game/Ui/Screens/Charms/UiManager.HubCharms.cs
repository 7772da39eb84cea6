namespace Ui;

// The hub's page for charms.
public partial class UiManager
{
    private const int FRAMES_BETWEEN_REFRESHES = 10;

    private List<CharmEffectData> sortedCharms = [];
    private int framesOfHubCharms;

    private void InitHubCharms()
    {
        sortedCharms = sim.GetAllCharms();
        panelHubCharms.FillCharmsScroll(sortedCharms.Count, Button_OnClickHubCharm);
        OpensWith(panelHub.buttonCharms, UiState.HUB_CHARMS);
        BacksWith(panelHubCharms.backButton, UiState.HUB);
        InitCharmInfo();
    }

    private void OpenHubCharms(UiState screen)
    {
        if (screen == UiState.CHARM_INFO_POPUP)
        {
            OpenCharmInfo();
            return;
        }
        panelHubCharms.forceUpdate = true;
        // Its lesson lifts the cards out of the scroll view, as they hang at the top.
        if (state != UiState.CHARM_INFO_POPUP)
            panelHubCharms.scrollRect.ScrollToTop();
        OpenHub(screen, SubContent.HUB_CHARMS);
    }

    private void UpdateHubCharms()
    {
        bool isHinted = !sim.IsRiftUnlocked() && sim.HasRiftHint();
        panelHubCharms.SetCollectionShown(!isHinted);
        if (isHinted || (++framesOfHubCharms % FRAMES_BETWEEN_REFRESHES != 0 && !panelHubCharms.forceUpdate))
            return;
        panelHubCharms.forceUpdate = false;
        UpdateCharmBonuses();
        SortCharms();
        for (int i = 0; i < sortedCharms.Count; i++)
            UpdateHangingCard(panelHubCharms.charmCards[i], sortedCharms[i]);
    }

    // Another game may have taken this one's place.
    private void SortCharms()
    {
        sortedCharms.Clear();
        sortedCharms.AddRange(sim.allCharmEffects.Values);
        sortedCharms.Sort(SortCharmsByLockStateAndType);
    }

    /// <summary>Owned charms first, then by type.</summary>
    public static int SortCharmsByLockStateAndType(CharmEffectData a, CharmEffectData b) =>
        a.IsLocked() != b.IsLocked() ? a.IsLocked().CompareTo(b.IsLocked()) : a.baseData.id.CompareTo(b.baseData.id);

    private void UpdateCharmBonuses()
    {
        UniversalTotalBonus bonus = sim.GetWorld(GameMode.RIFT).universalBonus;
        panelHubCharms.bonusDamage.SetFactor(GetUTBSprite(CharmType.Attack), bonus.charmDamageFactor);
        panelHubCharms.bonusHealth.SetFactor(GetUTBSprite(CharmType.Defense), bonus.charmHealthFactor);
        panelHubCharms.bonusGold.SetFactor(GetUTBSprite(CharmType.Utility), bonus.charmGoldFactor);
    }

    private void UpdateHangingCard(CharmCard card, CharmEffectData charm)
    {
        card.charmId = charm.baseData.id;
        card.button!.interactable = !charm.IsLocked();
        if (charm.IsLocked())
        {
            card.SetCardBack(uiData.spriteCharmSlot);
            return;
        }
        card.levelProgresBarParent.Active = card.charmIcon.Active = true;
        card.newLabelParent.Active = charm.isNew;
        card.levelParent.Active = !charm.isNew;
        UpdateSoloCharmCard(card, charm, false);
    }

    public void Button_OnClickHubCharm(int charmId)
    {
        if (!sim.HasCharmCard(charmId))
        {
            AddUiSound(SoundArchieve.inst.uiDefaultFailClick);
            return;
        }
        charmInfoPopup.selectedCharmId = charmId;
        GoTo(UiState.CHARM_INFO_POPUP, SoundArchieve.inst.uiPopupAppear);
        command = new UICommandCharmSelected { id = charmId };
    }
}
