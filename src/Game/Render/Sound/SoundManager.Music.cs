using Engine.Sound;

namespace Render;

// Group volumes, and the music that plays behind everything.
public partial class SoundManager
{
    private const string MUSIC = "music";
    private const string BOSS_MUSIC = "musicBoss";

    /// <summary>Starts the music of the present screen and game mode from its beginning.</summary>
    public void PlayMusic(UiManager uiManager, Simulator sim)
    {
        CancelBy(MUSIC);
        CancelBy(BOSS_MUSIC);
        AudioClip? clip = uiManager.IsInHubMenus() ? musicMenu : sim.currentGameMode switch
        {
            GameMode.STANDARD => TutorialManager.first > TutorialManager.First.HERO_BUY_BUTTON ? musicStandard : ambientForest,
            GameMode.CRUSADE or GameMode.RIFT => musicTimeChallenge,
            _ => null
        };
        if (clip != null)
            PlayLoopedInfinite(SoundType.MUSIC, MUSIC, 0f, 1f, clip, 0f);
    }

    public void SetVolumeGameplay(float volume)
    {
        volumeGameplay = volume;
        UpdateAllActiveVolumes();
    }

    public void SetVolumeUi(float volume)
    {
        volumeUi = volume;
        UpdateAllActiveVolumes();
    }

    public void SetVolumeMusic(float volume)
    {
        if (volume == volumeMusic)
            return;
        volumeMusic = volume;
        UpdateAllActiveVolumes();
    }

    /// <summary>Also starts the boss's music when it rises from 0, and stops it at 0.</summary>
    public void SetVolumeMusicBoss(float volume)
    {
        if (volume == volumeMusicBoss)
            return;
        if (volumeMusicBoss == 0f)
            PlayLoopedInfinite(SoundType.MUSIC_BOSS, BOSS_MUSIC, 0f, 1f, musicStandardBoss, 0f);
        else if (volume == 0f)
            CancelBy(BOSS_MUSIC);
        volumeMusicBoss = volume;
        UpdateAllActiveVolumes();
    }

    public void SetGroupVolumes(float volumeGameplay, float volumeUi)
    {
        this.volumeGameplay = volumeGameplay;
        this.volumeUi = volumeUi;
        UpdateAllActiveVolumes();
    }

    public float GetGroupVolumeFactor(SoundType soundType) => soundType switch
    {
        SoundType.GAMEPLAY or SoundType.AMBIENT => volumeGameplay,
        SoundType.UI => volumeUi,
        SoundType.MUSIC => volumeMusic,
        SoundType.MUSIC_BOSS => volumeMusicBoss,
        _ => throw new NotImplementedException()
    };

    /// <summary>Music that fades on two grounds at once ends at 0; below it would swell again.</summary>
    public float GetVolume(AudioSourceSimple active) => MathF.Max(0f, active.individualVolumeFactor * GetGroupVolumeFactor(active.type));

    public float GetVolume(SoundEventSound e) => e.sound.GetVolume() * GetGroupVolumeFactor(e.soundType);

    /// <summary>Playback position of the music in seconds; 0 without music.</summary>
    public float GetMusicTime()
    {
        foreach (AudioSourceSimple active in sourcesActive)
        {
            if (active.type == SoundType.MUSIC)
                return active.source.Time;
        }

        return 0f;
    }

    public void UpdateVolume(AudioSourceSimple active)
    {
        // A fading loop would be heard at the other volume until its own next step.
        if (active is not AudioSourceLoop { hasStarted: true })
            active.source.Volume = GetVolume(active);
    }

    public void UpdateAllActiveVolumes()
    {
        for (int i = 0; i < sourcesActive.Count; i++)
            UpdateVolume(sourcesActive[i]);
    }
}
