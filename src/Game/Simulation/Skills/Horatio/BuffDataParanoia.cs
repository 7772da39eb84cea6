namespace Simulation;

public class BuffDataParanoia : BuffData
{
    public float coolDownDecrease;

    public override void OnDodged(Buff buff, Unit attacker, Damage damage) =>
        ((Hero)buff.by).DecreaseSkillCooldown(typeof(SkillDataBaseHeHasThePower), coolDownDecrease);
}
