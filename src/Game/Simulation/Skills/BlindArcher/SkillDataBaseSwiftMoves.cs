namespace Simulation;

public class SkillDataBaseSwiftMoves : SkillActiveDataBase
{
    private const float COOLDOWN = 150f;
    private const float LEVEL_COOLDOWN = 10f;
    private const float DODGE_CHANCE = 0.8f;
    private const float CRIT_CHANCE = 0.3f;
    private const float DURATION_INIT = 8f;
    private const float DURATION_LEVEL = 1f;

    public SkillDataBaseSwiftMoves()
    {
        nameKey = "SKILL_NAME_SWIFT_MOVES";
        descKey = "SKILL_DESC_SWIFT_MOVES";
        requiredHeroLevel = 1;
        maxLevel = 5;
    }

    public float GetCooldown(int level) => COOLDOWN - LEVEL_COOLDOWN * level;

    public float GetDuration(int level) => DURATION_INIT + DURATION_LEVEL * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.dur = 1f;
        data.durInvulnurability = 0f;
        data.cooldownMax = GetCooldown(level);
        data.events =
        [
            new SkillEventBuffSelf
            {
                time = data.dur,
                buff = new BuffDataSwiftMoves
                {
                    id = BuffIds.SwiftMoves,
                    dur = GetDuration(level),
                    visuals = BuffData.VISUAL_BIT_OFFSET_CRIT_CHANCE | BuffData.VISUAL_BIT_OFFSET_DODGE_CHANCE,
                    dodgeChanceAdd = DODGE_CHANCE,
                    critChanceAdd = CRIT_CHANCE,
                    events =
                    [
                        new BuffEventZeroBuffGenericCounter { time = GetDuration(level), buffType = typeof(BuffDataElegance) },
                    ],
                },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.liaAutoSkills, 1);
        PlayVoice(world, by, SoundArchieve.inst.voLiaSkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(DODGE_CHANCE)),
        Amount(Percent(CRIT_CHANCE)),
        Amount(Seconds(GetDuration(level)), withSteps, Seconds(DURATION_LEVEL)))
        + Cooldown(GetCooldown(level), withSteps ? LEVEL_COOLDOWN : -1f);
}
