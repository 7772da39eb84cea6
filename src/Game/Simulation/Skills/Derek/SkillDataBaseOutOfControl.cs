/*
 * Fires a run of magic balls one after another, with more balls at higher levels but the same
 * damage per ball. SetLevel derives the cast length from the ball count and fills two lists in
 * step: a projectile event and an animation for each ball, then one closing animation. Describe
 * takes the number of balls from the event count, so an event of another kind in that list would
 * distort the text.
 */
namespace Simulation;

public class SkillDataBaseOutOfControl : SkillActiveDataBase
{
    private const float COOLDOWN = 60f;
    private const float DUR_START = 40f / 30f;
    private const float DUR_ATTACK = 10f / 30f;
    private const float DUR_END = 20f / 30f;
    private const int NUM_ATTACKS = 5;
    private const int LEVEL_NUM_ATTACKS = 2;
    private const double INITIAL_DAMAGE = 2;

    public SkillDataBaseOutOfControl()
    {
        nameKey = "SKILL_NAME_OUT_OF_CONTROL";
        descKey = "SKILL_DESC_OUT_OF_CONTROL";
        requiredHeroLevel = 1;
        maxLevel = 2;
    }

    /// <summary>
    /// 5 at level 0, 9 at level 2; it must stay at least 1, since SetLevel reads the last event and
    /// Describe the first.
    /// </summary>
    public int GetNumAttacks(int level) => NUM_ATTACKS + LEVEL_NUM_ATTACKS * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        double damage = SkillEnhancerBaseTricks.GetFactor(enhancers) * INITIAL_DAMAGE;
        int numMissiles = GetNumAttacks(level);
        data.durInvulnurability = 0f;
        data.cooldownMax = COOLDOWN;
        // 5 balls take 1.67 + 1.33 + 0.67 = 3.67 s, and 9 balls take 5 s.
        data.dur = numMissiles * DUR_ATTACK + DUR_START + DUR_END;

        data.events = new List<SkillEvent>(numMissiles);
        data.animEvents = new List<SkillAnimEvent>(numMissiles + 1);
        for (int i = 0; i < numMissiles; i++)
        {
            // The first ball leaves after the wind-up at 1.33 s, the next ones a third of a second
            // apart.
            float time = i * DUR_ATTACK + DUR_START;
            data.events.Add(new SkillEventProjectile
            {
                time = time,
                damageType = DamageType.SKILL,
                canCrit = true,
                damageInDps = damage,
                projectileType = Projectile.Type.DEREK_MAGIC_BALL,
                durFly = 0.3f,
                path = new ProjectilePathWiggly(),
            });
            data.animEvents.Add(new SkillAnimEvent { animIndex = 1, time = time });
        }
        // One attack slot after the last ball: with 5 balls 2.67 + 0.33 = 3 s, which leaves
        // exactly DUR_END until the cast is over.
        data.animEvents.Add(new SkillAnimEvent { animIndex = 2, time = data.events[^1].time + DUR_ATTACK });
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        AddSoundEvent(world, by, new SoundDerekSkillAuto(0, skillData, 1f));
        PlayVoice(world, by, SoundArchieve.inst.voDerekSkillAuto1);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps)
    {
        int numMissiles = NUM_ATTACKS;
        double damage = INITIAL_DAMAGE;
        if (data is SkillActiveData active)
        {
            // The stored damage already includes Tricks; without active data the text falls back
            // to 5 balls and the base damage.
            numMissiles = active.events.Count;
            damage = ((SkillEventProjectile)active.events[0]).damageInDps;
        }
        return Format(
            Amount(numMissiles.ToString(), withSteps, LEVEL_NUM_ATTACKS.ToString()),
            Amount(Percent(damage)))
            + Cooldown(COOLDOWN);
    }
}
