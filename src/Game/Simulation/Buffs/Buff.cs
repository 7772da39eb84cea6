using System.Globalization;
using Engine.Host;

namespace Simulation;

/// <summary>One live application of a <see cref="BuffData"/> on one unit.</summary>
public class Buff(BuffData data, Unit by, World world, int genericCounter)
{
    public readonly BuffData data = data;
    public readonly Unit by = by;
    public readonly World world = world;
    public readonly bool countsLife = data.lifeCounter > 0;
    public int lifeCounter = data.lifeCounter;
    /// <summary>A counter that kinds use freely (kills, hits, stacks); the only part of a buff that is saved.</summary>
    public int genericCounter = genericCounter;
    public float time;
    public int atEvent;

    public Unit GetBy() => by;

    public World GetWorld() => world;

    public int GetDataId() => data.id;

    public Type GetDataType() => data.GetType();

    /// <summary>True only for exactly this class, not for its subclasses.</summary>
    public bool HasDataType(Type dataType) => data.GetType() == dataType;

    public bool HasSameId(BuffData otherData) => data.id == otherData.id && data.GetType() == otherData.GetType();

    public bool DontRemoveOnDeath() => data.DontRemoveOnDeath();

    public bool IsPermenant() => data.isPermenant;

    public int GetVisuals() => data.visuals;

    public void DecreaseLifeCounter() => lifeCounter--;

    public float GetLifeCounter() => lifeCounter;

    public int GetGenericCounter() => genericCounter;

    public float GetGenericTimer() => data.genericTimer;

    public bool GetGenericFlag() => data.genericFlag;

    public void IncreaseGenericCounter() => genericCounter++;

    public void DecreaseGenericCounter(int amount) => genericCounter -= amount;

    public void ZeroGenericCounter() => genericCounter = 0;

    public float GetTime() => time;

    public float GetTimeRemaining() => data.dur - time;

    /// <summary>Lengthens this buff only, not others of the same definition.</summary>
    public void IncreaseDuration(float amount) => time -= amount;

    public bool HasEnded() => !data.isPermenant && (time > data.dur || (countsLife && lifeCounter <= 0));

    public void Update(float dt)
    {
        time += dt;
        List<BuffEvent>? events = data.events;
        if (events == null)
            return;
        while (atEvent < events.Count && events[atEvent].time <= time)
            events[atEvent++].Apply(by, world);
    }

    public void ApplyEffects(BuffTotalUnitEffect totEffect, float dt) => data.ApplyStats(totEffect, this, dt);

    public void ApplyEffects(BuffTotalWorldEffect totEffect) => data.ApplyWorldEffect(totEffect, this);

    public bool IsToSave() => data.IsToSave();

    public string GetSaveDataGenericKey() => data.GetSaveDataGenericKey();

    /// <summary>Takes the counter from a save. A text that is no number costs this counter only.</summary>
    public void LoadSaveDataGeneric(Dictionary<string, string> genericData)
    {
        if (!genericData.TryGetValue(GetSaveDataGenericKey(), out string? text))
            return;
        if (int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value))
            genericCounter = value;
        else
            Log.Warning("Skipped the saved counter " + GetSaveDataGenericKey() + ", it is not a number: " + text);
    }

    public void OnNewEnemies() => data.OnNewEnemies(this);

    public void OnNewWave() => data.OnNewWave(this);

    public void OnNewStage() => data.OnNewStage(this);

    public void OnReviveAlly(UnitHealthy revived) => data.OnReviveAlly(this, revived);

    public void OnDeathSelf() => data.OnDeathSelf(this);

    public void OnDeathAny(UnitHealthy dead) => data.OnDeathAny(this, dead);

    public void OnDeathAlly(UnitHealthy dead) => data.OnDeathAlly(this, dead);

    public void OnOpponentDeath(UnitHealthy dead) => data.OnOpponentDeath(this, dead);

    public void OnUpgradedSelf() => data.OnUpgradedSelf(this);

    public void OnPreDamage(UnitHealthy target, Damage damage) => data.OnPreDamage(this, target, damage);

    public void OnPreProjectile(Projectile projectile) => data.OnPreProjectile(this, projectile);

    public void OnPostDamage(UnitHealthy target, Damage damage) => data.OnPostDamage(this, target, damage);

    public void OnPreTakeDamage(Unit attacker, Damage damage) => data.OnPreTakeDamage(this, attacker, damage);

    public void OnTakenDamage(Unit attacker, Damage damage) => data.OnTakenDamage(this, attacker, damage);

    public void OnKilled(UnitHealthy killed) => data.OnKilled(this, killed);

    public void OnAttackTargetChanged(UnitHealthy? oldTarget, UnitHealthy? newTarget) => data.OnAttackTargetChanged(this, oldTarget, newTarget);

    public void OnDodged(Unit attacker, Damage damage) => data.OnDodged(this, attacker, damage);

    public void OnMissed(UnitHealthy? target, Damage damage) => data.OnMissed(this, target, damage);

    public void OnBlocked(Unit attacker, Damage damage, double damageBlockFactor) => data.OnBlocked(this, attacker, damage, damageBlockFactor);

    public void OnCastSpellSelf(Skill skill) => data.OnCastSpellSelf(this, skill);

    public void OnCastSpellAlly(Unit ally, Skill skill) => data.OnCastSpellAlly(this, ally, skill);

    public void OnOverheated() => data.OnOverheated(this);

    public void OnOverheatFinished() => data.OnOverheatFinished(this);

    public void OnPreThunderbolt(UnitHealthy target, Damage damage, bool isSecondary) => data.OnPreThunderbolt(this, target, damage, isSecondary);

    public void OnAfterThunderbolt(UnitHealthy target, Damage damage, bool isSecondary) => data.OnAfterThunderbolt(this, target, damage, isSecondary);

    public void OnPreLightning(UnitHealthy target, Damage damage) => data.OnPreLightning(this, target, damage);

    public void OnAfterLightning(UnitHealthy target, Damage damage) => data.OnAfterLightning(this, target, damage);

    public void OnAfterIceShardRain() => data.OnAfterIceShardRain(this);

    public void OnIceManaFull() => data.OnIceManaFull(this);

    public void OnMeteorShower() => data.OnMeteorShower(this);
}
