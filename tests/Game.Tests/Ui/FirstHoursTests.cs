using First = Ui.TutorialManager.First;

namespace Tests;

/// <summary>A new player's road, by tapping what is on the screen.</summary>
public sealed class FirstHoursTests : IDisposable
{
    private readonly Player player = new();
    private float skyTap;

    public void Dispose() => player.Dispose();

    [Fact]
    public void ANewPlayerIsLedToTheFirstHeroAndThroughTheFirstBoss()
    {
        var seen = new List<First>();
        PlayUntil(() =>
        {
            if (seen.Count == 0 || seen[^1] != TutorialManager.first)
                seen.Add(TutorialManager.first);
            return TutorialManager.first == First.FIN;
        }, 600f);
        Assert.Equal(Enum.GetValues<First>(), seen);
        Assert.Empty(player.errors);
    }

    private void PlayUntil(Func<bool> isSo, float atMost)
    {
        double end = PlayerStats.lifeTime + atMost;
        while (!isSo())
        {
            Assert.True(PlayerStats.lifeTime < end, $"Stuck in {Player.Ui.state}, {TutorialManager.first}. {string.Join("\n", player.errors)}");
            Act();
            player.Pass(0.15f);
        }
    }

    /// <summary>What somebody does who reads what is written, and otherwise taps on the enemies.</summary>
    private void Act()
    {
        UiManager ui = Player.Ui;
        PanelTutorial teacher = ui.panelTutorial;
        if (TryTap(teacher.buttonOkay) || TryTap(teacher.buttonRingOffer) || (player.FollowArrow() is { } shown && TryTap(shown)))
            return;
        if (ui.state == UiState.HEROES_NEW)
            Hire();
        else if (ui.state == UiState.NONE)
            Fight();
        else
            TryTap(ui.buttonMenuTopBack);
    }

    private bool TryTap(GameButton button)
    {
        bool can = player.CanTap(button);
        if (can)
            player.Tap(button);
        return can;
    }

    private void Hire()
    {
        PanelNewHero panel = Player.Ui.panelNewHero;
        if (!TryTap(panel.buttonNewHeroBuy.gameButton))
            player.Tap(panel.newHeroButtons.First(button => player.CanTap(button.gameButton)).gameButton);
    }

    private void Fight()
    {
        foreach (GameButton skill in Player.Ui.buttonSkills)
        {
            if (TryTap(skill))
                return;
        }
        skyTap = (skyTap + 130f) % 400f;
        player.Tap(new Vector2(400f + skyTap, 700f + skyTap / 2f));
    }
}
