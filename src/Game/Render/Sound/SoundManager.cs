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
    public void UpdateSound(float dt) => throw new NotImplementedException();
    public void PlaySimple(SoundType soundType, string by, bool isVoice, float priority, float volume, AudioClip clip) => throw new NotImplementedException();
    public void PlayDelayed(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time) => throw new NotImplementedException();
    public void PlayLooped(SoundType soundType, string by, float priority, float volume, AudioClip clip, float fadeInStart, float fadeInEnd, float fadeOutStart, float fadeOutEnd) => throw new NotImplementedException();
    public void PlayLoopedInfinite(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time) => throw new NotImplementedException();
    public void PlayDelayedLoopedInfinite(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time, float delay) => throw new NotImplementedException();
    public void CancelBy(string by) => throw new NotImplementedException();
    public void CancelAllExceptMusic() => throw new NotImplementedException();
    public void PlayMusic(UiManager uiManager, Simulator sim) => throw new NotImplementedException();
    public void SetVolumeGameplay(float volume) => throw new NotImplementedException();
    public void SetVolumeUi(float volume) => throw new NotImplementedException();
    public void SetVolumeMusic(float volume) => throw new NotImplementedException();
    public void SetVolumeMusicBoss(float volume) => throw new NotImplementedException();
}
