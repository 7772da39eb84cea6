namespace Simulation;

/// <summary>Casting, cooldowns and the curtain that a cast draws over the battle.</summary>
public partial class Hero
{
    public void ActivateSkill(int skillIndex)
    {
        SkillActiveData skill = activeSkills[skillIndex];
        skillCooldowns[skillIndex] = GetSkillCoolDownMax(skillIndex);
        var cast = new Skill(skill, this);
        runningSkill = cast;
        UpdateState(State.SKILL);
        // A definition of its own for each cast: a later one must not shorten the invulnerability that still runs.
        duringSkillInvulnerability = CreateSkillInvulnerability(skill.durInvulnurability);

        OnCastSpellSelf(cast);
        IReadOnlyList<UnitHealthy> allies = GetAllies();
        for (int i = 0; i < allies.Count; i++)
            allies[i].OnCastSpellAlly(this, cast);
        world.totem?.OnCastSpellAlly(this, cast);

        if (skillIndex == 0)
        {
            AddBuff(duringSkillInvulnerability, 0, false);
            world.dailyQuestUltiSkillCounter++;
        }

        world.OnSpellCast(cast);

        SkillActiveDataBase dataBase = skill.dataBase;
        blackCurtainTimeCounter = 0;
        bcTimeFadeInStart = dataBase.timeFadeInStart;
        bcTimeFadeInEnd = dataBase.timeFadeInEnd;
        bcTimeFadeOutStart = dataBase.timeFadeOutStart;
        bcTimeFadeOutEnd = dataBase.timeFadeOutEnd;
        bcDurStayInFront = dataBase.durStayInFrontCurtain;
        bcDurNonslowable = dataBase.durNonslowable;
        cast.PlaySound(world);
    }

    public void TryActivateSkill(int skillIndex)
    {
        // Whom a shot has just killed, the next step finds dead.
        if (state == State.DEAD || !IsAlive())
            return;
        // Other heroes or a trinket may have made a running skill ready again: its button still ends it.
        if (runningSkill != null && IsRunningSkill(skillIndex) && activeSkills[skillIndex].isToggle)
        {
            if (runningSkill.IsTogglingOff())
                return;
            runningSkill.ToggleOff();
            runningSkill.StopSound(world);
        }
        else if (skillCooldowns[skillIndex] <= 0)
        {
            ActivateSkill(skillIndex);
        }
    }

    public void TryActivateMainSkill() => TryActivateSkill(0);

    public bool CanActivateSkill(int skillIndex) =>
        (activeSkills[skillIndex].isToggle && IsRunningSkill(skillIndex)) || skillCooldowns[skillIndex] <= 0;

    public bool HasMainSkillAvailable() => state != State.DEAD && skillCooldowns[0] == 0;

    public void UpdateActiveSkill(float dt)
    {
        if (runningSkill == null)
            return;
        runningSkill.Update(dt);
        // An event of the cast may have replaced or ended it.
        if (runningSkill != null && runningSkill.HasEnded())
        {
            runningSkill = null;
            UpdateState(State.IDLE);
        }
    }

    /// <summary>The cooldown of the running skill stands still until the cast has ended.</summary>
    public void UpdateSkillCooldowns(float dt)
    {
        float cooled = statCache.skillCoolFactor * dt;
        for (int i = skillCooldowns.Count - 1; i > 0; i--)
        {
            if (!IsRunningSkill(i))
                skillCooldowns[i] = Math.Max(0f, skillCooldowns[i] - cooled);
        }

        if (!IsRunningSkill(0))
            skillCooldowns[0] = Math.Max(0f, skillCooldowns[0] - cooled * world.buffTotalEffect.heroUltiCoolFactor);
    }

    /// <summary>The automatic skill with the highest index that is ready is the only candidate; the ultimate is never cast here.</summary>
    private void TryActivateAutoSkill()
    {
        for (int i = activeSkills.Count - 1; i > 0; i--)
        {
            if (skillCooldowns[i] != 0)
                continue;
            SkillCondition? castCondition = activeSkills[i].castCondition;
            if (castCondition == null || !castCondition.IsNotOkay(this))
                ActivateSkill(i);
            return;
        }
    }

    private static BuffDataDefense CreateSkillInvulnerability(float dur) => new()
    {
        id = BuffIds.Defense8,
        damageTakenFactor = 0,
        dur = dur,
        visuals = BuffData.VISUAL_BIT_OFFSET_IMMUNITY,
    };

    public float GetSkillCoolDownMax(int skillIndex)
    {
        if (skillIndex >= activeSkills.Count)
            return 0;
        float cooldownMax = activeSkills[skillIndex].cooldownMax;
        return skillIndex > 0
            ? cooldownMax
            : cooldownMax * world.universalBonus.ultiCoolDownMaxFactor * world.buffTotalEffect.heroUltiCooldownMaxFactor;
    }

    public void DecreaseSkillCooldown(Type skillDataBaseType, float time)
    {
        for (int i = 0; i < activeSkills.Count; i++)
        {
            if (skillDataBaseType.IsInstanceOfType(activeSkills[i].dataBase))
                DecreaseCooldownAt(i, time);
        }
    }

    public void ZeroSkillCooldown(Type skillDataBaseType) => DecreaseSkillCooldown(skillDataBaseType, float.PositiveInfinity);

    /// <summary>The highest index of a skill of that definition class, or -1.</summary>
    public int GetSkillCooldownIndex(Type skillDataBaseType)
    {
        for (int i = activeSkills.Count - 1; i >= 0; i--)
        {
            if (skillDataBaseType.IsInstanceOfType(activeSkills[i].dataBase))
                return i;
        }

        return -1;
    }

    public void ZeroUltiCooldown() => skillCooldowns[0] = 0;

    public void DecreaseUltiCooldown(float time) => DecreaseCooldownAt(0, time);

    public void ZeroSkillCooldowns() => DecreaseAllCooldowns(float.PositiveInfinity);

    public void DecreaseSkillCooldowns(float time) => DecreaseAllCooldowns(time);

    public void DecreaseAllCooldowns(float time)
    {
        for (int i = 0; i < skillCooldowns.Count; i++)
            DecreaseCooldownAt(i, time);
    }

    private void DecreaseCooldownAt(int index, float time) => skillCooldowns[index] = Math.Max(0f, skillCooldowns[index] - time);

    public List<float> GetSkillCooldowns() => skillCooldowns;

    public float GetUltiCooldown() => skillCooldowns[0];

    /// <summary>Skills that were learned after the save start somewhere within their cooldown, so they don't all fire at once.</summary>
    public void LoadSkillCooldowns(List<float> saved)
    {
        for (int i = 0; i < skillCooldowns.Count; i++)
        {
            skillCooldowns[i] = i < saved.Count
                ? saved[i]
                : GetSkillCoolDownMax(i) * GameMath.GetRandomFloat(0.2f, 1f, GameMath.RandType.NoSeed);
        }
    }

    public float GetBlackCurtainRatio()
    {
        float time = blackCurtainTimeCounter;
        if (time < bcTimeFadeInStart)
            return 0;
        if (time < bcTimeFadeInEnd)
            return (time - bcTimeFadeInStart) / (bcTimeFadeInEnd - bcTimeFadeInStart);
        if (time < bcTimeFadeOutStart)
            return 1;
        return time < bcTimeFadeOutEnd ? (bcTimeFadeOutEnd - time) / (bcTimeFadeOutEnd - bcTimeFadeOutStart) : 0;
    }

    public bool IsInFrontBlackCurtain() => blackCurtainTimeCounter < bcDurStayInFront;

    public bool CanBeSlowedByBlackCurtain() => blackCurtainTimeCounter >= bcDurNonslowable;
}
