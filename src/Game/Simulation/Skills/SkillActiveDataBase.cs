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
}
