using Engine.Sound;

namespace Render;

/// <summary>One clip for each strike of the ultimate, begun a little before the blow lands.</summary>
public class SoundIdaUlti(SkillActiveData skillData, float volume) : SoundUlti(skillData, volume)
{
    private const float LEAD = 0.65f;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        soundManager.PlaySimple(type, by, isVoice, priority, volume, soundManager.idaUltiStart);
        AudioClip[] clips = soundManager.idaUltiLoop;
        List<SkillAnimEvent> strikes = skillData.animEvents!;
        for (int i = 0; i < strikes.Count; i++)
            soundManager.PlayDelayed(type, by, priority, volume, clips[i % clips.Length], strikes[i].time - LEAD);
    }
}
