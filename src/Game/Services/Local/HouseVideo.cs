using System.Collections;
using Engine.Host;

namespace Services;

/// <summary>Shows the house's own film instead of an advertisement. Whatever happens, the game gets an end of it.</summary>
public sealed class HouseVideo : IRewardedVideo
{
    /// <summary>Seconds until the first picture, and until the end, after which the video counts as failed.</summary>
    public const float LONGEST_WAIT = 10f;
    public const float LONGEST_FILM = 180f;

    private readonly HashSet<string> loaded = [];

    public event Action? ConfigLoaded;
    public event Action<VideoReward?>? RewardVideoValidated;
    public event Action<VideoEvent>? AdAvailable;
    public event Action<VideoEvent>? AdNotAvailable;
    public event Action<VideoEvent>? AdClicked;
    public event Action<VideoEvent>? AdClosed;
    public event Action<VideoEvent>? AdDidDisplay;
    public event Action<VideoEvent>? AdError;
    public event Action<VideoEvent>? AdWillDisplay;

    public void Init(bool debugMode) => FrameTasks.Post(() => ConfigLoaded?.Invoke());

    public bool IsReady(string tag) => loaded.Contains(tag);

    public void Load(string tag) => FrameTasks.Post(() =>
    {
        if (SystemPanel.stage == null)
        {
            AdNotAvailable?.Invoke(Tell("There is no screen.", tag));
            return;
        }

        loaded.Add(tag);
        AdAvailable?.Invoke(Tell("", tag));
    });

    public void Show(string tag)
    {
        if (loaded.Remove(tag))
            FrameTasks.Run(Play(tag));
        else
            FrameTasks.Post(() => AdError?.Invoke(Tell("No video is loaded.", tag)));
    }

    private IEnumerator Play(string tag)
    {
        yield return null;
        AdWillDisplay?.Invoke(Tell("", tag));
        var film = new FilmPanel(() => AdClicked?.Invoke(Tell("", tag)));
        film.Show();
        double start = Clock.UnscaledTime;
        while (!film.IsShown && Desktop.IsShown)
        {
            yield return null;
            if (Clock.UnscaledTime - start <= LONGEST_WAIT)
                continue;
            Fail(film, "No picture came.", tag);
            yield break;
        }

        AdDidDisplay?.Invoke(Tell("", tag));
        while (!film.IsOver)
        {
            yield return null;
            if (Clock.UnscaledTime - start <= LONGEST_FILM)
                continue;
            Fail(film, "The film did not end.", tag);
            yield break;
        }

        film.Destroy();
        RewardVideoValidated?.Invoke(new VideoReward(film.WasSeen));
        AdClosed?.Invoke(Tell("", tag));
    }

    private void Fail(FilmPanel film, string reason, string tag)
    {
        film.Destroy();
        AdError?.Invoke(Tell(reason, tag));
    }

    private static VideoEvent Tell(string message, string tag) => new(message, tag, "REWARD_AD");
}
