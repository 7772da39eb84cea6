namespace Ui;

/// <summary>Watches a film for gems.</summary>
public class UiCommandFreeCredits : UiCommand
{
    public override void Apply(Simulator sim)
    {
        sim.activeWorld.shouldSave = true;
        RewardedAdManager.inst!.PrepareToShowRewardedVideoCapped(sim);
        PlayerStats.OnFreeCredits();
    }
}
