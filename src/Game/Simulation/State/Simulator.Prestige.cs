namespace Simulation;

public partial class Simulator
{
    private const int MEGA_PRESTIGE_STAGE = 200;

    public void TryPrestige(bool isMega)
    {
        int stagePrestiged = worldStandard.GetStageNumber();
        if (isMega && !CanMegaPrestige())
            return;
        if (!activeWorld.TryPrestige(isMega))
            return;
        if (isMega)
            credits.Decrement(PRESTIGE_REWARD_MULT_COST);
        numPrestiges++;
        if (stagePrestiged > maxStagePrestigedAt)
        {
            maxStagePrestigedAt = stagePrestiged;
            StoreManager.ReportMaxStage(stagePrestiged);
            PlayfabManager.SendUserStatistics(new()
            {
                [StatisticId.MAX_STAGE_PRESTIGED] = maxStagePrestigedAt,
                [StatisticId.LIFE_TIME] = (int)PlayerStats.lifeTime,
                [StatisticId.ARTIFACT_QUALITY] = (int)GetArtifactTotalQuality(),
            });
        }

        PlayerStats.OnPrestige(numPrestiges);
        lastPrestigeRunstats = new PrestigeRunStat
        {
            playTime = prestigeRunTimer,
            stage = activeWorld.GetStageNumber(),
            wasMega = isMega,
            mythStones = GetNumMythstonesOnPrestige(false),
        };
        prestigeRunTimer = 0;
        OnPrestige();
        PlayfabManager.SendPlayerEvent("prestige", new() { ["stage_no"] = stagePrestiged }, this, true);
    }

    public bool CanPrestigeNow() => activeWorld.CanPrestigeNow();
    public bool IsMegaPrestigeUnlocked() => maxStagePrestigedAt > MEGA_PRESTIGE_STAGE;
    public bool CanAffordMegaPrestige() => credits.CanAfford(PRESTIGE_REWARD_MULT_COST);
    public bool CanMegaPrestige() => IsMegaPrestigeUnlocked() && CanAffordMegaPrestige();
    public double GetNumMythstonesOnPrestige(bool isMega) => activeWorld.GetNumMythstonesOnPrestige(isMega);
    public double GetNumMythstonesOnPrestigePure() => activeWorld.activeChallenge.GetNumMythstonesOnPrestigePure();
    public double GetNumMythstonesOnPrestigeArtifactBonus() => activeWorld.activeChallenge.GetNumMythstonesOnPrestigeArtifactBonus();
    public void OnPrestige() => questOfUpdate?.OnPrestige();
}
