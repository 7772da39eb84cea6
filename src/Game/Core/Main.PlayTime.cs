using Engine.Host;

namespace Core;

// How long the game has been played: of two copies of a game, the longer played one goes on.
public partial class Main
{
    /// <summary>Seconds without input after which the game counts as left alone.</summary>
    private const float LONGEST_WATCH = 60f;

    /// <summary>
    /// What a second alone counts. A game left open here must not outrun the one that somebody plays on another
    /// machine meanwhile; when nobody does, it still is the longer one.
    /// </summary>
    private const float SHARE_ALONE = 0.01f;

    /// <summary>Seconds of play in this game; a cloud save with more takes its place.</summary>
    public double localSaveDataLifetime;

    private float timeWithoutInput;

    // A game from the cloud that nobody has touched since holds nothing that the cloud lacks.
    private bool isPlayedHere = true;

    private void CountPlayTime(float dt)
    {
        bool wasAlone = timeWithoutInput > LONGEST_WATCH;
        timeWithoutInput += dt;
        if (Input.Pointers.Count > 0)
        {
            timeWithoutInput = 0f;
            isPlayedHere = true;
            // Who comes back may have played elsewhere.
            PlayfabManager.checkForPlayfabData |= wasAlone;
        }

        float playTime = timeWithoutInput > LONGEST_WATCH ? dt * SHARE_ALONE : dt;
        PlayerStats.Update(playTime);
        localSaveDataLifetime += playTime;
    }
}
