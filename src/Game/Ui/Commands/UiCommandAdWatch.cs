namespace Ui;

/// <summary>Watches a film for the dragon's reward.</summary>
public class UiCommandAdWatch : UiCommand
{
    public override void Apply(Simulator sim)
    {
        sim.activeWorld.showAdOffer = false;
        sim.activeWorld.shouldSave = true;
        RewardedAdManager.inst!.PrepareToShowRewardedVideo();
        PlayerStats.OnAdAccept();
    }
}
