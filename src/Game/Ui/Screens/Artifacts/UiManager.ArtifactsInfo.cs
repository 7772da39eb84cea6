namespace Ui;

// What all artifacts give together, kind by kind.
public partial class UiManager
{
    /// <summary>The label of a kind of effect or the text of its amount.</summary>
    public string GetAttributeString(int i, bool isAmount, out double amount, out bool maxedOut)
    {
        ArtifactEffect kind = Artifact.GetEffect((ArtifactEffectType)i);
        if (kind is ArtifactEffectMythical mythical)
        {
            Artifact? owned = GetArtifactMythical(kind.GetType());
            ArtifactEffectMythical? effect = GetArtifactEffectMythical(owned);
            amount = effect?.GetAmount() ?? 0.0;
            maxedOut = effect?.rank == effect?.GetMaxRank() && effect != null;
            return isAmount ? owned?.GetMythicalLevelStringSimple() ?? "" : mythical.GetName();
        }
        (amount, maxedOut) = ArtifactTotals.Get((ArtifactEffectType)i, sim.universalTotalBonus);
        return isAmount ? kind.GetAmountString(amount) : kind.GetStringSelf();
    }

    public Artifact? GetArtifactMythical(Type kind) => sim.artifacts.Find(artifact => artifact.effects[0].GetType() == kind);

    public static ArtifactEffectMythical? GetArtifactEffectMythical(Artifact? artifact) => artifact?.effects[0] as ArtifactEffectMythical;

    public void OnClickedArtifactsInfo() => GoTo(UiState.ARTIFACTS_INFO, SoundArchieve.inst.uiPopupAppear);

    private void OpenArtifactsInfo(UiState before)
    {
        panelArtifactsInfo.stateToReturn = before;
        panelArtifactsInfo.scroll.ScrollToTop();
        OpenOverArtifacts(UiState.ARTIFACTS_INFO, before, SubContent.ARTIFACT_INFO);
    }

    private void UpdateArtifactsInfoScreen()
    {
        if (!stateJustChanged)
            return;
        panelArtifactsInfo.textNumTotalQualityPoints.Text = GameMath.GetDoubleString(sim.GetArtifactTotalQuality());
        panelArtifactsInfo.textNumMaxQualityPoints.Text = GameMath.GetDoubleString(sim.GetMaxQualityPerArtifact());
        panelArtifactsInfo.SetPlacement();
    }
}
