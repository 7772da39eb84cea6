namespace Simulation;

/// <summary>A long series of strikes that the player may end early.</summary>
public class SkillDataBaseDarkRitual : SkillActiveDataBase
{
    private const float COOLDOWN_BASE = 15f;
    private const int NUM_PULSE = 30;
    private const double DAMAGE_INIT = 0.7;
    private const double DAMAGE_LEVEL = 0.2;
    private const double DAMAGE_ALLY = 0.1;
    private const float DUR_START = 2f;
    private const float DUR_ATTACK = 0.8f;
    private const float TIME_STRIKE = 0.45f;
    private const float DUR = 26.666668f;

    public SkillDataBaseDarkRitual()
    {
        nameKey = "SKILL_NAME_DARK_RITUAL";
        descKey = "SKILL_DESC_DARK_RITUAL";
        requiredHeroLevel = 0;
        maxLevel = 4;
        timeFadeOutStart = DUR_START;
        timeFadeOutEnd = 2.2f;
    }

    public double GetDamage(int level) => DAMAGE_INIT + DAMAGE_LEVEL * level;

    public double GetAllyDamage(int level) => DAMAGE_ALLY;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        float increase = (float)Sum<SkillEnhancerMyPittyTeam>(enhancers, (node, enhancerLevel) => node.GetIncrease(enhancerLevel));
        data.isToggle = true;
        data.dur = DUR;
        data.durInvulnurability = 0.5f;
        data.cooldownMax = COOLDOWN_BASE;
        durStayInFrontCurtain = 2.3f;
        durNonslowable = DUR;

        data.events = new List<SkillEvent>(NUM_PULSE);
        data.animEvents = new List<SkillAnimEvent>(NUM_PULSE + 2) { new() { time = DUR_START } };
        for (int i = 0; i < NUM_PULSE; i++)
        {
            float time = i * DUR_ATTACK + DUR_START + TIME_STRIKE;
            bool isLeftHand = i % 2 == 0;
            data.events.Add(new SkillEventDrainAlliesDamageEnemies
            {
                time = time,
                allyDamage = GetAllyDamage(level),
                damagePerRatio = GetDamage(level),
                regardlessPerDamage = increase,
                damageType = DamageType.SKILL,
                attackIndex = isLeftHand ? 1 : 0,
                projectileStartPointOffset = new Vector3(isLeftHand ? -0.2f : 0f, 0.1f, 0f),
            });
            data.animEvents.Add(new SkillAnimEvent { animIndex = isLeftHand ? 1 : 3, time = time - TIME_STRIKE });
        }
        data.animEvents.Add(new SkillAnimEvent { animIndex = 2, time = data.events[^1].time + DUR_ATTACK - TIME_STRIKE });
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.warlockUltiStart);
        AddSoundEvent(world, by, new SoundWarlockUlti(skillData, 1f));
        PlayVoice(world, by, SoundArchieve.inst.voWarlockUlti);
    }

    public override void StopSound(World world, Unit by)
    {
        base.StopSound(world, by);
        PlayClip(world, by, SoundArchieve.inst.warlockUltiEnd);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) => Format(
        Amount(Percent(GetAllyDamage(level))),
        Amount(Percent(GetDamage(level)), withSteps, Percent(DAMAGE_LEVEL)))
        + Cooldown(COOLDOWN_BASE);
}
