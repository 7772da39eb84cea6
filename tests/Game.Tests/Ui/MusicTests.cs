namespace Tests;

public sealed class MusicTests
{
    /// <summary>The curtain and the boss press the music down at once; below silence it would swell again.</summary>
    [Fact]
    public void MusicFadesOnTheWayToAnEpicBoss()
    {
        const int STAGE = 450;
        using var player = new Player(DevTools.MiddleGame.Create(1));
        player.Tap(Player.Ui.tabBarButtons[0].gameButton);
        player.Pass(2f);
        Player.Sim.worldStandard.activeChallenge.LoadTotWave(STAGE * ChallengeStandard.NUM_WAVES_PER_STAGE);

        var volumes = new List<float>();
        player.onFrame = () =>
        {
            if (Player.Ui.panelTransitionSpine.IsPlaying())
                volumes.AddRange(Main.instance.soundManager.sourcesActive.Where(active => active.type == SoundType.MUSIC).Select(active => active.source.Volume));
        };
        player.Tap(Player.Ui.panelHub.buttonGameModeStandard.gameButton);
        player.Pass(2f);
        Assert.Equal(1f, Main.instance.soundManager.volumeMusicBoss);
        Assert.Equal(0f, volumes.Min());
        Assert.Equal(volumes.OrderDescending(), volumes);
    }
}
