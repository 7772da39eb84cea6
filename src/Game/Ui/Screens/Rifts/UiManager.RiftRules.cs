using Engine.Scene;

namespace Ui;

// The rules of a rift: as signs on many pages, and in words on one of their own.
public partial class UiManager
{
    private void InitRiftEffects() =>
        panelRiftEffectInfo.buttonOkay.onClick = panelRiftEffectInfo.buttonBackground.onClick = () => GoTo(panelRiftEffectInfo.stateToReturn, SoundArchieve.inst.uiPopupDisappear);

    private void OpenRiftEffects(UiState before)
    {
        const UiState SCREEN = UiState.RIFT_EFFECTS_INFO;
        panelRiftEffectInfo.SetRiftEffects((ChallengeRift)sim.GetWorld(GameMode.RIFT).activeChallenge, this);
        panelRiftEffectInfo.stateToReturn = before;
        if (before == UiState.RIFT_RUN_CHARMS)
            OpenRun(SCREEN, MenuContent.RIFT_CHARMS, SubContent.RIFT_EFFECTS);
        else if (before == UiState.HUB_MODE_SETUP)
            OpenHub(SCREEN, SubContent.MODE_SETUP, SubContent.RIFT_EFFECTS);
    }

    /// <summary>One sign a rule; only some pages have room for badges, and long lists show them in grey.</summary>
    public void ShowRiftEffects(List<RiftEffectImage> signs, Node parent, List<RiftEffect> effects, bool hasBadges = true, bool isGrey = false)
    {
        Utility.FillUiElementList(hasBadges ? static () => new RiftEffectImage() : RiftEffectImage.WithoutBadge, parent, effects.Count, signs);
        for (int i = 0; i < effects.Count; i++)
            signs[i].icon.Picture = isGrey ? GetRiftEffectSmallSprite(effects[i].GetType()) : GetRiftEffectSprite(effects[i].GetType());
    }
}
