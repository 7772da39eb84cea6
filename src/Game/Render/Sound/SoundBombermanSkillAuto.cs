using Engine.Sound;

namespace Render;

/// <summary>The fireworks (0) and the friendly throw (1), timed by the skill's own events.</summary>
public class SoundBombermanSkillAuto(int index, SkillActiveData skillData, float volume) : Sound
{
    public int index = index;
    public SkillActiveData skillData = skillData;
    public float volume = volume;

    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        switch (index)
        {
            case 0:
                PlayFireworks(type, by, priority, soundManager);
                soundManager.PlaySimple(type, by, false, priority, volume, soundManager.bombermanFireworkLaunch);
                break;
            case 1:
                soundManager.PlayDelayed(type, by, priority, RandomVolume(), soundManager.bombermanFriendlyCatch, skillData.events[0].time + 0.8f);
                soundManager.PlayDelayed(type, by, priority, RandomVolume(), soundManager.bombermanFriendlyThrow, 1.7f);
                break;
            default:
                throw new NotImplementedException();
        }
    }

    private void PlayFireworks(SoundType type, string by, float priority, SoundManager soundManager)
    {
        AudioClip[] clips = soundManager.bombermanFireworks;
        foreach (BuffEvent buffEvent in ((SkillEventBuffSelf)skillData.events[0]).buff.events!)
        {
            if (buffEvent is not BuffEventProjectile rocket)
                continue;
            AudioClip clip = clips[GameMath.GetRandomInt(0, clips.Length, GameMath.RandType.NoSeed)];
            soundManager.PlayDelayed(type, by, priority, RandomVolume(), clip, rocket.time + 1f);
        }
    }

    private float RandomVolume() => volume * GameMath.GetRandomFloat(0.8f, 1f, GameMath.RandType.NoSeed);

    public override float GetVolume() => volume;
}
