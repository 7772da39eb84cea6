namespace Simulation;

public class SkillDataBaseDeadlyTwirl : SkillActiveDataBase
{
    private const float COOLDOWN = 180f;
    private const float DUR_START = 3.1f;
    private const float DUR_ATTACK_ANIM = 0.8f;
    private const float DUR_END = 16f / 30f;
    private const double DAMAGE_IN_DPS = 4;
    private const double UPGRADE_DPS = 1;
    private const int NUM_ATTACKS = 8;

    public SkillDataBaseDeadlyTwirl()
    {
        nameKey = "SKILL_NAME_DEADLY_TWIRL";
        descKey = "SKILL_DESC_DEADLY_TWIRL";
        requiredHeroLevel = 0;
        maxLevel = 5;
    }

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        int numHits = NUM_ATTACKS + (int)Sum<SkillEnhancerBaseEverlastingSpin>(enhancers, (node, enhancerLevel) => node.GetCount(enhancerLevel));
        int numSpins = GameMath.CeilToInt(numHits * 0.25f);
        float durAttack = numSpins * DUR_ATTACK_ANIM;
        float dur = durAttack + DUR_START + DUR_END;

        timeFadeOutStart = 3f;
        timeFadeOutEnd = 3.1999998f;
        durStayInFrontCurtain = dur;
        durNonslowable = dur;

        data.dur = dur;
        data.durInvulnurability = 5f;
        data.cooldownMax = COOLDOWN;

        var hits = new List<BuffEvent>(numHits);
        for (int i = 0; i < numHits; i++)
        {
            hits.Add(new BuffEventDamageAll
            {
                damageInDps = DAMAGE_IN_DPS + UPGRADE_DPS * level,
                damageType = DamageType.SKILL,
                time = durAttack * (i / (float)numHits) + DUR_START,
            });
        }
        data.events = [new SkillEventBuffSelf { buff = new BuffData { dur = dur, events = hits } }];

        data.animEvents = [];
        for (int i = 0; i < numSpins; i++)
            data.animEvents.Add(new SkillAnimEvent { animIndex = 1, time = DUR_ATTACK_ANIM * i + DUR_START });
        data.animEvents.Add(new SkillAnimEvent { animIndex = 2, time = durAttack + DUR_START });
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        AddSoundEvent(world, by, new SoundHoratioUlti(skillData, 1f));
        PlayVoice(world, by, SoundArchieve.inst.voHortaioUlti);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        int numHits = NUM_ATTACKS;
        double damage = DAMAGE_IN_DPS;
        if (data is SkillActiveData active)
        {
            List<BuffEvent> hits = ((SkillEventBuffSelf)active.events[0]).buff.events!;
            numHits = hits.Count;
            damage = ((BuffEventDamageAll)hits[0]).damageInDps;
        }
        return Format(
            Amount(numHits.ToString()),
            Amount(GameMath.GetPercentString(damage, true), withSteps, GameMath.GetPercentString(UPGRADE_DPS, true)))
            + Cooldown(COOLDOWN);
    }
}
