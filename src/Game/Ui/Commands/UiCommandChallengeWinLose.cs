namespace Ui;

/// <summary>Confirms the result of a challenge.</summary>
public class UiCommandChallengeWinLose : UiCommand
{
    public bool isWin;

    public override void Apply(Simulator sim)
    {
        if (isWin)
            sim.activeWorld.OnChallengeUiConfirmWin();
        else
            sim.activeWorld.OnChallengeUiConfirmLose();
        PlayfabManager.SendPlayerEvent("time_challenge_finish", new Dictionary<string, object> { ["win"] = isWin }, sim, true);
    }
}
