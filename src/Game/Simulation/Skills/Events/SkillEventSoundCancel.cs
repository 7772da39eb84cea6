namespace Simulation;

/// <summary>No skill has it.</summary>
public class SkillEventSoundCancel : SkillEvent
{
    public List<SoundEvent> soundEvents;

    public override void Apply(Unit by)
    {
        foreach (SoundEvent soundEvent in soundEvents)
            by.world.AddSoundEvent(soundEvent);
    }
}
