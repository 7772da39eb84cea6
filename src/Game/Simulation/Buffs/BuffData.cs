namespace Simulation;

/// <summary>
/// What a modifier does, how long it lasts and what identifies it. One definition may be carried by any number of units:
/// counters that belong to one unit live in its <see cref="Buff"/>.
/// </summary>
public class BuffData
{
    public const int VISUAL_BIT_OFFSET_ATTACK_FAST = 1;
    public const int VISUAL_BIT_OFFSET_ATTACK_SLOW = 2;
    public const int VISUAL_BIT_OFFSET_CRIT_CHANCE = 4;
    public const int VISUAL_BIT_OFFSET_DAMAGE_ADD = 8;
    public const int VISUAL_BIT_OFFSET_DAMAGE_DEC = 16;
    public const int VISUAL_BIT_OFFSET_DEFENSELESS = 32;
    public const int VISUAL_BIT_OFFSET_HEALTH_REGEN = 64;
    public const int VISUAL_BIT_OFFSET_IMMUNITY = 128;
    public const int VISUAL_BIT_OFFSET_SHIELD = 256;
    public const int VISUAL_BIT_OFFSET_STUN = 512;
    public const int VISUAL_BIT_OFFSET_MARK = 1024;
    public const int VISUAL_BIT_OFFSET_MISS = 2048;
    public const int VISUAL_BIT_OFFSET_TRINKET = 4096;
    public const int VISUAL_BIT_OFFSET_CRIT_DAMAGE = 8192;
    public const int VISUAL_BIT_OFFSET_DODGE_CHANCE = 16384;
    public const int VISUAL_BIT_OFFSET_REDUCE_REVIVE = 32768;

    public const string GENERIC_KEY_PREFIX = "BuffGeneric.";

    /// <summary>Mask of the indicators shown on the unit.</summary>
    public int visuals;
    public int tag;
    public bool isPermenant;
    public float dur;
    /// <summary>Above 0, each buff starts with this many lives and ends when they are used up.</summary>
    public int lifeCounter;
    /// <summary>Cooldown of the kinds that have one. It belongs to the definition, so such a definition has one holder.</summary>
    public float genericTimer;
    public bool genericFlag;
    public bool isStackable;
    public List<BuffEvent>? events;
    /// <summary>With the class, the identity by which a newer buff replaces an older one (<see cref="BuffIds"/>).</summary>
    public int id = -1;

    /// <summary>Whether the generic counter of this kind is kept in the save.</summary>
    public virtual bool IsToSave() => false;

    public virtual bool DontRemoveOnDeath() => false;

    public virtual string GetSaveDataGenericKey() => "";

    /// <summary>Adds to the owner's totals on every rebuild; <paramref name="dt"/> is 0 for rebuilds outside the world step.</summary>
    public virtual void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
    }

    /// <summary>Adds to the world's totals once a step. Walked in list order: never add buffs here.</summary>
    public virtual void ApplyWorldEffect(BuffTotalWorldEffect totEffect, Buff buff)
    {
    }

    public virtual void OnUseAbilty(Buff buff, Skill skill)
    {
    }

    /// <summary>The enemies of a wave stand on the line and their stats are built.</summary>
    public virtual void OnNewEnemies(Buff buff)
    {
    }

    public virtual void OnNewWave(Buff buff)
    {
    }

    public virtual void OnNewStage(Buff buff)
    {
    }

    /// <summary>Another hero of the party is back on its feet.</summary>
    public virtual void OnReviveAlly(Buff buff, UnitHealthy revived)
    {
    }

    /// <summary>The owner's health reached 0; nobody else has heard of it yet.</summary>
    public virtual void OnDeathSelf(Buff buff)
    {
    }

    /// <summary>Any unit but the owner died.</summary>
    public virtual void OnDeathAny(Buff buff, UnitHealthy dead)
    {
    }

    public virtual void OnDeathAlly(Buff buff, UnitHealthy dead)
    {
    }

    public virtual void OnOpponentDeath(Buff buff, UnitHealthy dead)
    {
    }

    /// <summary>Walked in list order: never add or remove buffs of the owner here.</summary>
    public virtual void OnUpgradedSelf(Buff buff)
    {
    }

    /// <summary>The owner is about to hit; the damage may be changed.</summary>
    public virtual void OnPreDamage(Buff buff, UnitHealthy target, Damage damage)
    {
    }

    /// <summary>The owner launches a projectile; it may be changed.</summary>
    public virtual void OnPreProjectile(Buff buff, Projectile projectile)
    {
    }

    /// <summary>The hit is resolved: also called for missed and dodged ones.</summary>
    public virtual void OnPostDamage(Buff buff, UnitHealthy target, Damage damage)
    {
    }

    /// <summary>Before the owner's defences apply; the damage may be changed.</summary>
    public virtual void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage)
    {
    }

    /// <summary>After health and shield were reduced, also when the owner just died.</summary>
    public virtual void OnTakenDamage(Buff buff, Unit attacker, Damage damage)
    {
    }

    public virtual void OnKilled(Buff buff, UnitHealthy killed)
    {
    }

    public virtual void OnAttackTargetChanged(Buff buff, UnitHealthy? oldTarget, UnitHealthy? newTarget)
    {
    }

    public virtual void OnDodged(Buff buff, Unit attacker, Damage damage)
    {
    }

    /// <summary>A weapon attack of the owner missed; the hit is not resolved yet.</summary>
    public virtual void OnMissed(Buff buff, UnitHealthy? target, Damage damage)
    {
    }

    /// <summary>One of the owner's blocks caught a hit; the amount is not reduced yet.</summary>
    public virtual void OnBlocked(Buff buff, Unit attacker, Damage damage, double damageBlockFactor)
    {
    }

    public virtual void OnCastSpellSelf(Buff buff, Skill skill)
    {
    }

    /// <summary>Any hero cast a skill, the owner included.</summary>
    public virtual void OnCastSpellAlly(Buff buff, Unit ally, Skill skill)
    {
    }

    public virtual void OnOverheated(Buff buff)
    {
    }

    public virtual void OnOverheatFinished(Buff buff)
    {
    }

    /// <summary>Secondary bolts are those that a rune chains from a primary one.</summary>
    public virtual void OnPreThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary)
    {
    }

    public virtual void OnAfterThunderbolt(Buff buff, UnitHealthy target, Damage damage, bool isSecondary)
    {
    }

    public virtual void OnPreLightning(Buff buff, UnitHealthy target, Damage damage)
    {
    }

    public virtual void OnAfterLightning(Buff buff, UnitHealthy target, Damage damage)
    {
    }

    public virtual void OnAfterIceShardRain(Buff buff)
    {
    }

    public virtual void OnIceManaFull(Buff buff)
    {
    }

    public virtual void OnMeteorShower(Buff buff)
    {
    }
}
