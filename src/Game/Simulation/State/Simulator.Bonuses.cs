namespace Simulation;

public partial class Simulator
{
    public void UpdateArtifactBonuses(UniversalTotalBonus utb) => throw new NotImplementedException();
    public void UpdateCommonBonuses(UniversalTotalBonus utb) => throw new NotImplementedException();
    public void UpdateCharmBonuses(UniversalTotalBonus utb) => throw new NotImplementedException();
    public void OnGearsChanged() => throw new NotImplementedException();
    public void OnCharmsChanged() => throw new NotImplementedException();
    public void OnMinesChanged() => throw new NotImplementedException();
}
