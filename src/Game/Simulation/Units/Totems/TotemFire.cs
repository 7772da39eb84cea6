/*
 * Runs a totem that turns taps into shots and shots into heat. UpdateTotem has two modes: while
 * isOverHeated it only cools and returns, otherwise it cools after a short pause, counts the shots
 * due and calls Fire for each. Fire adds the heat and sets isOverHeated when the maximum is
 * passed; CoolOverheated clears it only once the heat is back at zero. Buffs are told of both
 * changes.
 */
namespace Simulation;

/// <summary>Shoots at the enemy nearest to the tap until it overheats.</summary>
public class TotemFire : Totem
{
    public const float AUTO_TAP_TIME_REQ_PER_SHOT = 0.13f;
    /// <summary>Seconds after a shot before the totem cools.</summary>
    public const float START_COOL_DURATION = 0.1f;

    public float autoTapTimeCounter;
    public TotemDataFire data;
    public float heat;
    public float startCoolTimer;
    public bool isOverHeated;
    public bool hasJustFired;

    public TotemFire(TotemDataBaseFire dataBase, int[] levelJumps, int level, int xp, World world)
        : base(levelJumps, level, xp, world)
    {
        // Must exist before UpdateStats, which hands it to the stat cache that the heat getters
        // read.
        data = new TotemDataFire(dataBase, GetProgress());
        UpdateStats(0f);
    }

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemFire(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override TotemData GetData() => data;

    /// <summary>
    /// Leaves isOverHeated as it is; an overheated totem is released by its next cooling step.
    /// </summary>
    public override void MultiplyTotemHeat(float factor) => heat *= factor;

    public float GetHeatMax() => statCache.totemHeatMax;

    public float GetHeatPerFire() => statCache.totemHeatPerFire;

    public float GetCoolSpeed() => statCache.totemCoolSpeed;

    public float GetOverCoolSpeed() => statCache.totemOverCoolSpeed;

    public override void UpdateTotem(float dt, Taps? taps, bool autoTap)
    {
        base.UpdateTotem(dt, taps, autoTap);
        hasJustFired = false;
        bool isTapped = taps != null && taps.HasAtLeastOneNew();
        if (isOverHeated)
        {
            // Automatic taps double the cooling: 50 heat at 5 per second takes 5 seconds instead
            // of 10.
            CoolOverheated(autoTap ? 2f * dt : dt);
            if (isTapped)
                world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_FIRE_SMOKE, 0.433f) { pos = taps!.GetAnyNew() });
            return;
        }

        if (startCoolTimer > 0f)
            startCoolTimer -= dt;
        else
            heat = Math.Max(heat - GetCoolSpeed() * dt, 0f);

        int shots = autoTap ? GetAutoTapShots(dt) : 0;
        if (shots == 0 && isTapped)
            shots = 1;
        // Under the automatic taps even the player's own aims where they do.
        for (int i = 0; i < shots; i++)
            Fire(i == 0 && !autoTap ? taps!.GetAnyNew() : Taps.GetRandomAutoTapPos());
    }

    private void CoolOverheated(float dt)
    {
        heat -= GetOverCoolSpeed() * dt;
        if (heat > 0f)
            return;
        heat = 0f;
        isOverHeated = false;
        OnOverheatFinished();
    }

    private int GetAutoTapShots(float dt)
    {
        autoTapTimeCounter += dt;
        if (autoTapTimeCounter < AUTO_TAP_TIME_REQ_PER_SHOT)
            return 0;
        int shots = 1;
        autoTapTimeCounter -= AUTO_TAP_TIME_REQ_PER_SHOT;
        // Long updates yield several shots and the rest is kept: a counter of 0.3 gives two shots
        // and leaves 0.04.
        while (autoTapTimeCounter > AUTO_TAP_TIME_REQ_PER_SHOT)
        {
            autoTapTimeCounter -= AUTO_TAP_TIME_REQ_PER_SHOT;
            shots++;
        }
        return shots;
    }

    public void Fire(Vector3 tapPos)
    {
        attackTarget = world.GetClosestEnemy(tapPos);
        if (attackTarget == null)
        {
            // A shot at nobody only shows its line; it adds no heat and does not delay the
            // cooling.
            world.visualLinedEffects.Add(new VisualLinedEffect(VisualLinedEffect.Type.TOTEM_FIRE, tapPos, 0.33f, true));
            return;
        }
        startCoolTimer = START_COOL_DURATION;
        heat += GetHeatPerFire();
        // Reaching the maximum is still allowed: with a maximum of 50 and 1 per shot, going from
        // 49 to 50 is fine and the next shot overheats. That shot still hits.
        if (heat > GetHeatMax())
        {
            heat = GetHeatMax();
            isOverHeated = true;
            OnOverheated();
            AddSound(new SoundSimple(SoundArchieve.inst.totemFireOverheated, 1f));
        }
        if (attackTarget != oldAttackTarget)
        {
            // Comes before RollHit, so buffs have dealt with the new target when the damage is
            // rolled.
            OnAttackTargetChanged(oldAttackTarget, attackTarget);
            oldAttackTarget = attackTarget;
        }
        world.DamageFuture(this, attackTarget, RollHit(), 0.18f);
        world.visualLinedEffects.Add(new VisualLinedEffect(VisualLinedEffect.Type.TOTEM_FIRE, tapPos, attackTarget.pos, 0.4f));
        AddSound(new SoundTotemThrow(1f));
        hasJustFired = true;
    }
}
