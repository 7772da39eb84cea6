namespace Render;

public class SoundWarlockUlti(SkillActiveData skillData, float volume) : SoundUlti(skillData, volume)
{
    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        soundManager.PlaySimple(type, by, isVoice, priority, volume, soundManager.horatioUltiStart);
        PlayLoopOverPhases(type, by, priority, soundManager.warlockUltiLoop, soundManager);
    }
}
