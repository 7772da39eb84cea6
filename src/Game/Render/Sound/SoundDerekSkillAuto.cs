using Engine.Sound;

namespace Render;

public class SoundDerekSkillAuto(int index, SkillActiveData skillData, float volume) : Sound
{
    public int index = index;
    public SkillActiveData skillData = skillData;
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        soundManager.PlaySimple(type, by, isVoice, priority, volume, soundManager.derekAutoSkills[index]);
        if (index != 0)
            return;
        AudioClip[] clips = soundManager.derekAttacks;
        List<SkillAnimEvent> phases = skillData.animEvents!;
        for (int i = 0; i < phases.Count - 1; i++)
            soundManager.PlayDelayed(type, by, priority, volume, clips[GameMath.GetRandomInt(0, clips.Length, GameMath.RandType.NoSeed)], phases[i].time);
    }

    public override float GetVolume() => volume;
}
