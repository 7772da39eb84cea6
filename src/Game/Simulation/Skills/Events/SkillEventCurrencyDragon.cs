namespace Simulation;

public class SkillEventCurrencyDragon : SkillEvent
{
    public Dictionary<CurrencyType, double> allowedCurrencyTypes;
    public float initialX;
    public float yOffset;

    public override void Apply(Unit by) => throw new NotImplementedException();
}
