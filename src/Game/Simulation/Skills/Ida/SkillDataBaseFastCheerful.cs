/*
 * Defines an active skill that speeds up the user's attacks and keeps its weapon from heating for
 * a while. SetLevel schedules two self-buffs, one for speed and one against heat, both lasting
 * GetDuration. The level lengthens the buffs and shortens the cooldown, while the speed bonus
 * stays fixed.
 */
namespace Simulation;

public class SkillDataBaseFastCheerful : SkillActiveDataBase
{
    private const float COOLDOWN = 140f;
    private const float COOLDOWN_DEC = 30f;
    private const float INITIAL_DURATION = 12f;
    private const float LEVEL_DURATION = 3f;
    private const float INITIAL_SPEED = 1f;

    public SkillDataBaseFastCheerful()
    {
        nameKey = "SKILL_NAME_FAST_AND_CHEERFUL";
        descKey = "SKILL_DESC_FAST_AND_CHEERFUL";
        requiredHeroLevel = 1;
        maxLevel = 3;
    }

    /// <summary>
    /// Falls by 30 seconds a level: 140 at level 0 and 50 at level 3. At level 5 it would be
    /// negative, so maxLevel can't be raised that far without a smaller step.
    /// </summary>
    public float GetCooldown(int level) => -COOLDOWN_DEC * level + COOLDOWN;

    public float GetDuration(int level) => LEVEL_DURATION * level + INITIAL_DURATION;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        data.dur = 61f / 30f;
        data.durInvulnurability = 0f;
        data.cooldownMax = GetCooldown(level);
        data.events =
        [
            new SkillEventBuffSelf
            {
                // Speed starts at about 1.73 seconds and the heat protection at the cast's end,
                // about 2.03. As both last equally long, the protection also ends 0.3 seconds
                // later. Its event cancels an overheat already under way.
                time = 52f / 30f,
                buff = new BuffDataAttackSpeed
                {
                    id = BuffIds.AttackSpeed1,
                    isStackable = true,
                    dur = GetDuration(level),
                    visuals = BuffData.VISUAL_BIT_OFFSET_ATTACK_FAST,
                    attackSpeedAdd = INITIAL_SPEED,
                },
            },
            new SkillEventBuffSelf
            {
                time = data.dur,
                buff = new BuffDataWeaponAntiHeat
                {
                    id = BuffIds.WeaponAntiHeat,
                    dur = GetDuration(level),
                    events = [new BuffEventCancelCurrentOverheat()],
                },
            },
        ];
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.idaAutoSkills, 0);
        PlayVoice(world, by, SoundArchieve.inst.voIdaSkillAuto1);
    }

    /// <summary>
    /// When steps are hidden, the cooldown step is passed as -1 instead of the real 30.
    /// </summary>
    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(INITIAL_SPEED)),
        Amount(Seconds(GetDuration(level)), withSteps, Seconds(LEVEL_DURATION)))
        + Cooldown(GetCooldown(level), withSteps ? COOLDOWN_DEC : -1f);
}
