namespace Simulation;

public class SkillEventVisualEffectByPos : SkillEvent
{
    public VisualEffect visualEffect;
    public Vector3 relativePos;

    public override void Apply(Unit by)
    {
        visualEffect.time = 0f;
        visualEffect.pos = by.pos + relativePos;
        if (by is Hero hero)
            visualEffect.skinIndex = hero.GetEquippedSkinIndex();
        by.world.visualEffects.Add(visualEffect);
    }
}
