namespace Simulation;

public class SkillEventSoundCancel : SkillEvent
{
    public List<SoundEvent> soundEvents;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
