namespace Tests;

public sealed class StubbornPlayerTests
{
    /// <summary>A lesson with an "Okay" lets him go on without it, so nothing may wait for it: no reward, no page, no gold of the night, no new run.</summary>
    [Fact]
    public void WhoeverLeavesEveryOkayAloneIsGivenTheSame() => Assert.Equal(Play(isStubborn: false), Play(isStubborn: true));

    private static List<string> Play(bool isStubborn)
    {
        using var player = new Player();
        var beginner = new Beginner(player) { isStubborn = isStubborn };
        beginner.PlayUntil(() => GetStage() >= 15, 3000f);
        List<string> given = [.. GetGifts()];
        player.StayAway(TimeSpan.FromHours(3));
        beginner.PlayUntil(() => Player.Ui.state == UiState.OFFLINE_EARNINGS, 100f);
        beginner.PlayUntil(() => Player.Sim.numPrestiges == 1, 5000f);
        beginner.PlayUntil(() => GetStage() >= 5, 600f);
        given.AddRange(GetGifts());
        Faults.None(player.errors);
        return given;
    }

    private static int GetStage() => ChallengeStandard.GetStageNo(Player.Sim.worldStandard.activeChallenge.GetTotWave());

    private static IEnumerable<string> GetGifts() =>
    [
        .. Player.Sim.worldStandard.unlocks.Where(unlock => unlock.isCollected).Select(unlock => $"Milestone {unlock.GetReqInt()}"),
        .. Player.Ui.tabBarButtons.Where(tab => tab.gameButton.interactable).Select(tab => $"Page {tab.uiState}"),
    ];
}
