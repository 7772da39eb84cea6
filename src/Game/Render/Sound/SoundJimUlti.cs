namespace Render;

public class SoundJimUlti(SkillActiveData skillData, float volume) : SoundUlti(skillData, volume)
{
    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        soundManager.PlaySimple(type, by, isVoice, priority, volume, soundManager.jimUltiStart);
        PlayLoopOverPhases(type, by, priority, soundManager.jimUltiLoop, soundManager);
        soundManager.PlayDelayed(type, by, priority, volume, soundManager.jimUltiEnd, LastPhase);
    }
}
