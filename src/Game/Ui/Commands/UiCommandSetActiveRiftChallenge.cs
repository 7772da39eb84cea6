namespace Ui;

/// <summary>Chooses a rift.</summary>
public class UiCommandSetActiveRiftChallenge : UiCommand
{
    public int challengeIndex;

    public override void Apply(Simulator sim)
    {
        World world = sim.GetWorld(GameMode.RIFT);
        if (world.IsRiftChallengeUnlocked(challengeIndex, sim.riftDiscoveryIndex) && world.allChallenges[challengeIndex] is ChallengeRift rift)
            world.activeChallenge = rift;
    }
}
