using Engine.Sound;

namespace Render;

/// <summary>Sounds that follow the animation phases of an ultimate.</summary>
public abstract class SoundUlti(SkillActiveData skillData, float volume) : Sound
{
    private const float FADE = 0.5f;

    public SkillActiveData skillData = skillData;
    public float volume = volume;

    protected float FirstPhase => skillData.animEvents![0].time;

    protected float LastPhase => skillData.animEvents![^1].time;

    protected void PlayLoopOverPhases(SoundType type, string by, float priority, AudioClip clip, SoundManager soundManager) =>
        soundManager.PlayLooped(type, by, priority, volume, clip, FirstPhase - FADE, FirstPhase, LastPhase, LastPhase + FADE);

    public override float GetVolume() => volume;
}
