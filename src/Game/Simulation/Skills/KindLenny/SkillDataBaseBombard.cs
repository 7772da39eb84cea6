/*
 * Fires a series of apple bombs, each aimed at all enemies. The level raises the number of shots
 * and lowers the cooldown, and SetLevel lays out one projectile and one attack animation per shot
 * on a fixed 0.6 second beat. PlaySound later reads the times back from those events, so the
 * sounds follow the shots.
 */
using Engine.Sound;

namespace Simulation;

public class SkillDataBaseBombard : SkillActiveDataBase
{
    private const float COOLDOWN = 120f;
    private const float COOLDOWN_DEC = 20f;
    private const int INITIAL_NUM_ATTACKS = 4;
    private const int LEVEL_NUM_ATTACKS = 2;
    private const float DUR_START = 88f / 30f;
    private const float DUR_ATTACK = 0.6f;
    private const float DUR_END = 16f / 30f;
    private const float PROJ_TIME_OFFSET = 2f / 30f;

    public SkillDataBaseBombard()
    {
        nameKey = "SKILL_NAME_BOMBARD";
        descKey = "SKILL_DESC_BOMBARD";
        requiredHeroLevel = 1;
        maxLevel = 2;
    }

    /// <summary>
    /// 4, 6 and 8 shots at levels 0, 1 and 2, with cooldowns of 120, 100 and 80 seconds.
    /// </summary>
    public int GetNumAttacks(int level) => INITIAL_NUM_ATTACKS + LEVEL_NUM_ATTACKS * level;

    public float GetCooldown(int level) => COOLDOWN - COOLDOWN_DEC * level;

    public override void SetLevel(SkillActiveData data, int level, List<SkillEnhancer> enhancers)
    {
        int numShots = GetNumAttacks(level);
        // At level 0 this is 4 * 0.6 + 88/30 + 16/30, about 5.87 seconds.
        data.dur = numShots * DUR_ATTACK + DUR_START + DUR_END;
        data.durInvulnurability = 0f;
        data.cooldownMax = GetCooldown(level);

        data.events = new List<SkillEvent>(numShots);
        data.animEvents = new List<SkillAnimEvent>(numShots + 1);
        for (int i = 0; i < numShots; i++)
        {
            float time = DUR_ATTACK * i + DUR_START;
            // The projectile leaves 2/30 of a second after its attack animation starts.
            data.events.Add(new SkillEventProjectile
            {
                time = time + PROJ_TIME_OFFSET,
                projectileType = Projectile.Type.APPLE_BOMBARD,
                targetType = Projectile.TargetType.ALL_ENEMIES,
                damageType = DamageType.SKILL,
                damageInDps = 2,
                visualEffect = new VisualEffect(VisualEffect.Type.BOMBERMAN_DINAMIT, 0.5f) { skinIndex = 0 },
                path = new ProjectilePathBomb { heightAddMax = 0.5f },
                durFly = 0.7f,
            });
            data.animEvents.Add(new SkillAnimEvent { animIndex = 1, time = time });
        }
        // Taken from the last projectile, so the list must be filled and hold at least one shot.
        // At level 0 the last one leaves at 4.8 seconds and the closing animation starts at 5.4.
        data.animEvents.Add(new SkillAnimEvent { animIndex = 2, time = data.events[^1].time + DUR_ATTACK });
    }

    public override void PlaySound(World world, Unit by, SkillActiveData skillData)
    {
        PlayClip(world, by, SoundArchieve.inst.lennyAutoSkills, 1, 0.2f);
        AudioClip[] shots = SoundArchieve.inst.lennyBombardAttack;
        // With more shots than clips the index wraps round to the first clip. The length check
        // also keeps the modulo from dividing by zero when there are no clips.
        for (int i = 0; i < skillData.events.Count && shots.Length > 0; i++)
            PlayClip(world, by, shots[i % shots.Length], skillData.events[i].time);
        PlayVoice(world, by, SoundArchieve.inst.voLennySkillAuto2);
    }

    protected override string Describe(SkillData? data, int level, bool withSteps) =>
        Format(Amount(GetNumAttacks(level).ToString(), withSteps, LEVEL_NUM_ATTACKS.ToString()))
        + Cooldown(GetCooldown(level), withSteps ? COOLDOWN_DEC : -1f);
}
