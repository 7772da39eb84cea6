/*
 * Declares the entry points for prestige, result rains and the winning or losing of challenges and
 * rifts. Each throws NotImplementedException when called, so none of them alters the world or
 * hands back a value.
 */
namespace Simulation;

public partial class World
{
    public void Prestige(bool isMega) => throw new NotImplementedException();

    /// <summary>
    /// The result is a double, as are the two variants below, but those take no isMega and so
    /// cannot tell the two kinds of prestige apart.
    /// </summary>
    public double GetNumMythstonesOnPrestige(bool isMega) => throw new NotImplementedException();

    public double GetNumMythstonesOnPrestigePure() => throw new NotImplementedException();

    public double GetNumMythstonesOnPrestigeArtifactBonus() => throw new NotImplementedException();

    public void CreatePrestigeRain(bool isMega) => throw new NotImplementedException();

    public void InitRainResult() => throw new NotImplementedException();

    public void InitRainGlory() => throw new NotImplementedException();

    public void InitDuck() => throw new NotImplementedException();

    public void OnRainGloryComplete() => throw new NotImplementedException();

    public void OnDuckComplete() => throw new NotImplementedException();

    public void OnChallengeWon() => throw new NotImplementedException();

    public void OnChallengeUiConfirmWin() => throw new NotImplementedException();

    public void OnRiftWon() => throw new NotImplementedException();

    public void OnChallengeLost() => throw new NotImplementedException();

    public void OnRiftLost() => throw new NotImplementedException();

    public void OnRiftNoCompleted(int challengeId) => throw new NotImplementedException();

    public void OnChallengeUiConfirmLose() => throw new NotImplementedException();

    public void AdvanceToNextRiftChallenge() => throw new NotImplementedException();

    public void SetupNextChallenge() => throw new NotImplementedException();

    /// <summary>
    /// No index comes back, not even a marker such as -1, so callers cannot test the result for the
    /// case that no rift was beaten.
    /// </summary>
    public int GetLatestBeatenRiftChallengeIndex() => throw new NotImplementedException();
}
