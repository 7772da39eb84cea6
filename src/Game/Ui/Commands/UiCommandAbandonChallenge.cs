namespace Ui;

/// <summary>Gives a timed challenge up.</summary>
public class UiCommandAbandonChallenge : UiCommand
{
    public override void Apply(Simulator sim)
    {
        // The battle went on behind the question: what was won or lost meanwhile stays so.
        if (sim.activeWorld.activeChallenge is ChallengeTime { state: Challenge.State.ACTION } challenge)
            challenge.Abandon();
    }
}
