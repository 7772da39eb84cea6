using Engine.Sound;

namespace Simulation;

public abstract class SkillActiveDataBase : SkillTreeNode
{
    // When the black curtain of a cast falls and rises, in seconds after the cast.
    public float timeFadeInStart = 0.1f;
    public float timeFadeInEnd = 0.3f;
    public float timeFadeOutStart = 1.5f;
    public float timeFadeOutEnd = 1.9f;
    public float durStayInFrontCurtain = 2f;
    public float durNonslowable = 3f;

    public override bool IsActive() => true;

    public override bool IsPassive() => false;

    public override bool IsEnhancer() => false;

    /// <summary>Fills <paramref name="data"/> for the level, with new events each time.</summary>
    public abstract void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers);

    public abstract void PlaySound(World world, Unit by, SkillActiveData skillData);

    public virtual void StopSound(World world, Unit by) => world.AddSoundEvent(new SoundEventCancelBy(by.GetId()));

    public void AddSoundEvent(World world, Unit by, Sound sound) => AddSoundEvent(world, by.GetId(), false, sound);

    public void AddSoundVoEvent(World world, Unit by, Sound sound) => AddSoundEvent(world, by.GetId(), true, sound);

    public static void AddSoundEvent(World world, string by, bool isVoice, Sound sound) =>
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, by, isVoice, 0f, sound));

    /// <summary>What the learned enhancers of a class add up to; 0 without any.</summary>
    public static double Sum<T>(List<SkillEnhancer> enhancers, Func<T, int, double> getValue)
        where T : SkillEnhancerBase
    {
        double sum = 0;
        foreach (SkillEnhancer enhancer in enhancers)
        {
            if (enhancer.enhancerBase is T node)
                sum += getValue(node, enhancer.level);
        }
        return sum;
    }

    protected void PlayClip(World world, Unit by, AudioClip clip, float delay = 0f) =>
        AddSoundEvent(world, by, delay > 0f ? new SoundDelayed(delay, clip, 1f) : new SoundSimple(clip, 1f));

    /// <summary>A clip of a set by its position; silent while the set holds no clips.</summary>
    protected void PlayClip(World world, Unit by, AudioClip[] clips, int index, float delay = 0f)
    {
        if (index < clips.Length)
            PlayClip(world, by, clips[index], delay);
    }

    protected void PlayRandomClip(World world, Unit by, AudioClip[] clips, float delay)
    {
        if (clips.Length > 0)
            PlayClip(world, by, clips[GameMath.GetRandomInt(0, clips.Length, GameMath.RandType.NoSeed)], delay);
    }

    protected void PlayVoice(World world, Unit by, AudioClip[] clips) =>
        AddSoundVoEvent(world, by, new SoundVariedSimple(clips, 1f));

    protected static string Cooldown(float cooldown, float decrease = -1f) => Wuxe.GetCooldownText(cooldown, decrease);
}
