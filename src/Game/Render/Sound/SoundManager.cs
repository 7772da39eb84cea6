using Engine.Sound;

namespace Render;

/// <summary>Plays the queued sound events through a small pool of sources.</summary>
public class SoundManager : SoundArchieve
{
    public const float MusicVolumeMultiplierDuringBoss = 0.25f;
    public const int MAX_ACTIVE_SOURCES_ALLOWED = 30;

    public bool muteSounds;
    public bool muteMusic;

    public void ApplyEvent(SoundEvent e) => e.Apply(this);
    public void UpdateSound(float dt) { }
    public void PlaySimple(SoundType soundType, string by, bool isVoice, float priority, float volume, AudioClip clip) { }
    public void PlayDelayed(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time) { }
    public void PlayLooped(SoundType soundType, string by, float priority, float volume, AudioClip clip, float fadeInStart, float fadeInEnd, float fadeOutStart, float fadeOutEnd) { }
    public void PlayLoopedInfinite(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time) { }
    public void PlayDelayedLoopedInfinite(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time, float delay) { }
    public void CancelBy(string by) { }
    public void CancelAllExceptMusic() { }
    public void PlayMusic(UiManager uiManager, Simulator sim) { }
    public void SetVolumeGameplay(float volume) { }
    public void SetVolumeUi(float volume) { }
    public void SetVolumeMusic(float volume) { }
    public void SetVolumeMusicBoss(float volume) { }
}
