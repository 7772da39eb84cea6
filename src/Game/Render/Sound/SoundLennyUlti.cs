namespace Render;

public class SoundLennyUlti(SkillActiveData skillData, float volume) : SoundUlti(skillData, volume)
{
    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        soundManager.PlaySimple(type, by, isVoice, priority, volume, soundManager.lennyUltiStart);
        PlayLoopOverPhases(type, by, priority, soundManager.lennyUltiLoop, soundManager);
        soundManager.PlayDelayed(type, by, priority, volume, soundManager.lennyUltiEnd, LastPhase);
    }
}
