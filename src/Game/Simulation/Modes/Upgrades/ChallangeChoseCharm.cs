namespace Simulation;

/// <summary>A milestone of a run at which a charm is chosen; it has no effect of its own.</summary>
public class ChallangeChoseCharm : ChallengeUpgrade
{
    public ChallangeChoseCharm(int waveReq)
    {
        this.waveReq = waveReq;
    }

    public override string GetDescription() => "Choose a charm";

    public override void Apply(World world, ChallengeUpgradesTotal worldUpgradesTotal)
    {
    }
}
