/*
 * Defines an active skill that damages all enemies once, late in its cast. The damage sits in a
 * buff that the user puts on itself, and that buff's event does the hitting. GetDamageInDPS
 * supplies the amount to both the event and the description.
 */
namespace Simulation;

public class SkillDataBaseConcentration : SkillActiveDataBase
{
    private const float COOLDOWN = 150f;
    private const double INITIAL_DAMAGE = 3;
    private const double LEVEL_DAMAGE = 1.5;

    public SkillDataBaseConcentration()
    {
        nameKey = "SKILL_NAME_CONCENTRATION";
        descKey = "SKILL_DESC_CONCENTRATION";
        requiredHeroLevel = 1;
        maxLevel = 6;
    }

    /// <summary>
    /// The result goes into damageInTeamDps, so it multiplies the team's DPS: level 2 gives 1.5 * 2
    /// + 3 = 6.
    /// </summary>
    public double GetDamageInDPS(int level) => LEVEL_DAMAGE * level + INITIAL_DAMAGE;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.cooldownMax = COOLDOWN;
        data.dur = 5.2f;
        data.durInvulnurability = 0f;
        data.events =
        [
            new SkillEventBuffSelf
            {
                // About 4.33 seconds into the 5.2 second cast. The f suffixes matter, since
                // integer division would cut this to 4.
                time = 130f / 30f,
                buff = new BuffData
                {
                    events =
                    [
                        new BuffEventDamageAll { damageType = DamageType.SKILL, damageInTeamDps = GetDamageInDPS(level) },
                    ],
                },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.idaAutoSkills, 1);
        PlayClip(world, by, SoundArchieve.inst.idaHitGround, 4f);
        PlayVoice(world, by, SoundArchieve.inst.voIdaSkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(Percent(GetDamageInDPS(level)), withSteps, Percent(LEVEL_DAMAGE))) + Cooldown(COOLDOWN);
}
