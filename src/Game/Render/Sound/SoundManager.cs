using System.Reflection;
using Engine.Sound;

namespace Render;

/// <summary>Plays the queued sound events through a small pool of sources.</summary>
public partial class SoundManager : SoundArchieve
{
    public const float MusicVolumeMultiplierDuringBoss = 0.25f;
    public const int MAX_ACTIVE_SOURCES_ALLOWED = 30;

    public bool muteSounds;
    public bool muteMusic;
    public float volumeGameplay = 1f;
    public float volumeUi = 1f;
    public float volumeMusic = 1f;

    /// <summary>0 while the boss's music does not play.</summary>
    public float volumeMusicBoss;

    public List<AudioSource> sourcesPassive = [];
    public List<AudioSourceSimple> sourcesActive = [];

    public SoundManager()
    {
        inst = this;
        foreach (FieldInfo slot in typeof(SoundArchieve).GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            // Whoever picks from a list relies on a first clip, be it one that is still silent.
            if (slot.FieldType == typeof(AudioClip[]))
                slot.SetValue(this, Sounds.FindAll(slot.Name) is { Length: > 0 } clips ? clips : [new AudioClip(slot.Name)]);
        }
    }

    public void ApplyEvent(SoundEvent e) => e.Apply(this);

    public void UpdateSound(float dt)
    {
        UpdateActives(dt);
        PassifyFinishedSources();
    }

    public void PlaySimple(SoundType soundType, string by, bool isVoice, float priority, float volume, AudioClip clip)
    {
        if (sourcesActive.Count >= MAX_ACTIVE_SOURCES_ALLOWED || (isVoice && !MakeRoomForVoice(by, priority)))
            return;
        var active = new AudioSourceSimple { isVoice = isVoice };
        Add(active, soundType, by, priority, volume, clip);
        active.source.Play();
    }

    public void PlayDelayed(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time)
    {
        if (sourcesActive.Count < MAX_ACTIVE_SOURCES_ALLOWED)
            Add(new AudioSourceDelayed { timePlay = time }, soundType, by, priority, volume, clip);
    }

    public void PlayLooped(SoundType soundType, string by, float priority, float volume, AudioClip clip, float fadeInStart, float fadeInEnd, float fadeOutStart, float fadeOutEnd)
    {
        var active = new AudioSourceLoop { fadeInStart = fadeInStart, fadeInEnd = fadeInEnd, fadeOutStart = fadeOutStart, fadeOutEnd = fadeOutEnd };
        Add(active, soundType, by, priority, volume, clip);
        active.source.Loop = true;
    }

    public void PlayLoopedInfinite(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time)
    {
        AudioSource source = StartLoop(soundType, by, priority, volume, clip, 0f);
        if (time != 0f)
            source.Time = time;
    }

    public void PlayDelayedLoopedInfinite(SoundType soundType, string by, float priority, float volume, AudioClip clip, float time, float delay)
    {
        AudioSource source = StartLoop(soundType, by, priority, volume, clip, delay);
        if (time != 0f)
            source.Time = time;
    }

    /// <summary>Stops every sound whose tag begins so; an empty one stops everything.</summary>
    public void CancelBy(string by)
    {
        for (int i = sourcesActive.Count - 1; i >= 0; i--)
        {
            if (MatchBys(by, sourcesActive[i].by))
                Cancel(i);
        }
    }

    public bool MatchBys(string pattern, string text) => text.StartsWith(pattern, StringComparison.Ordinal);

    public void CancelAllExceptMusic()
    {
        int kept = 0;
        for (int i = 0; i < sourcesActive.Count; i++)
        {
            AudioSourceSimple active = sourcesActive[i];
            if (active.type is SoundType.MUSIC or SoundType.MUSIC_BOSS)
            {
                sourcesActive[kept++] = active;
                continue;
            }

            active.Cancel();
            sourcesPassive.Add(active.source);
        }

        sourcesActive.RemoveRange(kept, sourcesActive.Count - kept);
    }

    private AudioSource StartLoop(SoundType soundType, string by, float priority, float volume, AudioClip clip, float delay)
    {
        var active = new AudioSourceSimple();
        Add(active, soundType, by, priority, volume, clip);
        active.source.Loop = true;
        active.source.PlayDelayed(delay);
        return active.source;
    }

    // One tag has one voice: the older one gives way unless it is the more important.
    private bool MakeRoomForVoice(string by, float priority)
    {
        for (int i = sourcesActive.Count - 1; i >= 0; i--)
        {
            if (!sourcesActive[i].isVoice || sourcesActive[i].by != by)
                continue;
            if (priority < sourcesActive[i].priority)
                return false;
            Cancel(i);
            return true;
        }

        return true;
    }

    private void Add(AudioSourceSimple active, SoundType soundType, string by, float priority, float volume, AudioClip clip)
    {
        active.source = GetAudioSource();
        active.source.Clip = clip;
        active.type = soundType;
        active.by = by;
        active.priority = priority;
        active.individualVolumeFactor = volume;
        UpdateVolume(active);
        sourcesActive.Add(active);
    }

    private AudioSource GetAudioSource()
    {
        if (sourcesPassive.Count == 0)
            return new AudioSource();
        AudioSource source = sourcesPassive[^1];
        sourcesPassive.RemoveAt(sourcesPassive.Count - 1);
        source.Loop = false;
        source.Volume = 1f;
        return source;
    }

    private void UpdateActives(float dt)
    {
        for (int i = 0; i < sourcesActive.Count; i++)
            sourcesActive[i].Update(dt);
    }

    private void PassifyFinishedSources()
    {
        for (int i = sourcesActive.Count - 1; i >= 0; i--)
        {
            if (sourcesActive[i].HasEnded())
                Remove(i);
        }
    }

    private void Cancel(int i)
    {
        sourcesActive[i].Cancel();
        Remove(i);
    }

    private void Remove(int i)
    {
        sourcesPassive.Add(sourcesActive[i].source);
        sourcesActive[i] = sourcesActive[^1];
        sourcesActive.RemoveAt(sourcesActive.Count - 1);
    }
}
