namespace Simulation;

/// <summary>What the renderer and the screens ask; nothing here changes the hero.</summary>
public partial class Hero
{
    public bool IsIdle() => state == State.IDLE;

    public bool IsChangingWeaponToTemp() => state == State.WEAPON_CHANGE_TO_TEMP;

    public bool IsChangingWwaponToOrig() => state == State.WEAPON_CHANGE_TO_ORIG;

    public bool IsAttacking() => state == State.ATTACK;

    public bool IsUsingSkill() => state == State.SKILL;

    public bool IsDead() => state == State.DEAD;

    public bool IsReviving() => state == State.DEAD && statCache.reviveDur - inStateTimeCounter < REVIVING_DURATION;

    public bool IsDeadForGood() => state == State.DEAD && !world.activeChallenge.heroesCanRevive;

    public bool IsUsingTempWeapon() => weapon.id != data.dataBase.weapon.id;

    public int GetNumHits() => weapon.numHits;

    public float GetAttackBarTimeRatio() => weapon.GetBarTimeRatio();

    public float GetAttackAnimTimeRatio() => weapon.GetAnimTimeRatio();

    public bool IsOverheated() => weapon.IsOverheated();

    public float GetOverheatTimeLeft() => weapon.GetOverheatTimeLeft();

    public bool IsReloading() => weapon.IsReloading();

    public float GetReloadTimeRatio() => weapon.GetReloadTimeRatio();

    public int GetWeaponLoadExtra() => statCache.weaponLoadExtra;

    public double GetDamageAll() => statCache.damage;

    /// <summary>The running-skill queries need a running skill: ask them only while <see cref="IsUsingSkill"/>.</summary>
    public SkillActiveDataBase GetRunningSkillDataBase() => runningSkill!.GetDataBase();

    public int GetRunningSkillAnimIndex() => runningSkill!.GetAnimIndex();

    public float GetRunningSkillCurAnimTimeRatio() => runningSkill!.GetCurAnimTimeRatio();

    public float GetRunningSkillTime() => runningSkill!.GetTime();

    public float GetActiveSkillDuration() => runningSkill!.GetDur();

    public bool IsRunningSkill(int skillIndex) => runningSkill != null && runningSkill.data.dataBase == activeSkills[skillIndex].dataBase;

    public bool IsSkillActive(int skillIndex) => IsRunningSkill(skillIndex);

    public bool IsSkillTogglable(int skillIndex) => activeSkills[skillIndex].isToggle;

    public float GetToggleDelta(int skillIndex) =>
        runningSkill != null && runningSkill.data == activeSkills[skillIndex] ? runningSkill.toggleOffTimeDelta : 0;

    public bool IsSkillToggling(int skillIndex) => runningSkill != null && runningSkill.IsTogglingOff();

    public float GetMainSkillCooldownTimeRatio() => skillCooldowns[0] / GetSkillCoolDownMax(0);

    public float GetMainSkillCooldownMax() => GetSkillCoolDownMax(0);

    public int GetNumAutoActiveSkills() => activeSkills.Count - 1;

    public float GetAutoActiveSkillCooldown(int autoSkillIndex) =>
        autoSkillIndex + 1 < skillCooldowns.Count ? skillCooldowns[autoSkillIndex + 1] : float.PositiveInfinity;

    public float GetAutoActiveSkillCooldownMax(int autoSkillIndex) => GetSkillCoolDownMax(autoSkillIndex + 1);

    public float GetAutoSkillCooldownTimeRatio(int autoSkillIndex) =>
        GetAutoActiveSkillCooldown(autoSkillIndex) / GetAutoActiveSkillCooldownMax(autoSkillIndex);

    public float GetAutoActiveSkillCoolDownTimeRatio(int autoSkillIndex) => GetAutoSkillCooldownTimeRatio(autoSkillIndex);

    public float GetLeftSideAutoAtiveColldownRate() => GetBranchCooldownRate(0);

    public float GetRightSideAutoAtiveColldownRate() => GetBranchCooldownRate(1);

    public Type GetUltiSkillType() => GetSkillType(0);

    public Type GetSkillType(int skillIndex) => activeSkills[skillIndex].dataBase.GetType();

    private float GetBranchCooldownRate(int branchIndex)
    {
        int skillIndex = GetSkillDataActiveIndex(GetSkillTree().branches[branchIndex][0]);
        return skillIndex < 0 ? float.PositiveInfinity : skillCooldowns[skillIndex] / GetSkillCoolDownMax(skillIndex);
    }
}
