/*
 * Turns taps, automatic strikes and an automatic shot from buffs into lightning, and lightning
 * into charge. UpdateTotem makes one main strike for all new taps together, then loops over the
 * extra automatic ones. Strike casts the lightning first, then adds the charge and tries a
 * thunderbolt once enough has gathered. AddCharge is a second way to a thunderbolt, for charge
 * that comes from outside the strikes. Both casts pick the enemy closest to a position and tell
 * the buffs before and after the damage.
 */
namespace Simulation;

/// <summary>Strikes the enemy nearest to the tap and gathers charge for a thunderbolt.</summary>
public class TotemLightning : Totem
{
    public const float AUTO_TAP_TIME_REQ_PER_SHOT = 0.08f;
    public const double THUNDER_MULTIPLIER = 8;

    public float autoTapTimeCounter;
    public TotemDataLightning data;
    public int charge;
    public bool hasJustFired;
    public bool hasJustFiredThunder;

    public TotemLightning(TotemDataBaseLightning dataBase, int[] levelJumps, int level, int xp, World world)
        : base(levelJumps, level, xp, world)
    {
        data = new TotemDataLightning(dataBase, GetProgress());
        UpdateStats(0f);
    }

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemLightning(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override TotemData GetData() => data;

    public override void AddCharge(int amount)
    {
        charge += amount;
        if (charge > GetChargeReq())
        {
            // Reset before the cast, so charge that a buff adds in reply to the thunderbolt counts
            // from zero.
            charge = 0;
            CastThunder(World.ENEMY_CENTER);
        }
    }

    public int GetCharge() => charge;

    public int GetChargeReq() => statCache.totemChargeReq;

    public override void UpdateTotem(float dt, Taps? taps, bool autoTap)
    {
        base.UpdateTotem(dt, taps, autoTap);
        hasJustFired = false;
        hasJustFiredThunder = false;
        int numNew = taps?.GetNumNew() ?? 0;
        int autoStrikes = autoTap ? GetAutoTapStrikes(dt) : 0;
        bool hasShotAuto = buffTotalEffect.totemHasShotAuto;
        // Either automatic source makes the main strike aim at random, even when the player taps
        // too.
        bool isRandomAim = autoStrikes > 0 || hasShotAuto;

        if ((isRandomAim || numNew > 0) && TutorialManager.CanTotemFire())
            Strike(isRandomAim ? Taps.GetRandomAutoTapPos() : taps!.GetAnyNew(), (isRandomAim ? 1 : 0) + numNew);

        // The main strike stood for one of them.
        int extraStrikes = Math.Max(0, autoStrikes - 1);
        // With three automatic strikes and the automatic shot, the main strike is followed by 2 +
        // 1 = 3 more.
        if (autoStrikes > 0 && hasShotAuto)
            extraStrikes++;
        for (int i = 0; i < extraStrikes; i++)
            Strike(Taps.GetRandomAutoTapPos(), 1);
    }

    private int GetAutoTapStrikes(float dt)
    {
        autoTapTimeCounter += dt;
        int strikes = 0;
        // The remainder carries over: a counter of 0.2 gives two strikes and leaves 0.04.
        while (autoTapTimeCounter > AUTO_TAP_TIME_REQ_PER_SHOT)
        {
            autoTapTimeCounter -= AUTO_TAP_TIME_REQ_PER_SHOT;
            strikes++;
        }
        return strikes;
    }

    // The charge grows whether or not the lightning found an enemy.
    private void Strike(Vector3 pos, int addedCharge)
    {
        CastLightning(pos);
        charge += addedCharge;
        // A full charge without an enemy is kept, and a later strike tries again. After a cast any
        // surplus is dropped: 42 of 40 also goes to 0.
        if (charge >= GetChargeReq() && CastThunder(pos))
            charge = 0;
    }

    /// <summary>False without an enemy to strike.</summary>
    public bool CastLightning(Vector3 tapPos)
    {
        Enemy? target = world.GetClosestEnemy(tapPos);
        // Set even when null, so no earlier target lingers after a miss.
        attackTarget = target;
        if (target == null)
            return false;
        Damage damage = RollHit();
        OnPreLightning(target, damage);
        world.DamageMain(this, target, damage);
        OnAfterLightning(target, damage);
        world.visualLinedEffects.Add(new VisualLinedEffect(VisualLinedEffect.Type.TOTEM_LIGHTNING, tapPos, target.pos, 0.2f));
        AddSound(new SoundVariedSimple(SoundArchieve.inst.lightnings, GameMath.GetRandomFloat(0.5f, 0.85f, GameMath.RandType.NoSeed)));
        hasJustFired = true;
        return true;
    }

    /// <summary>False without an enemy to strike.</summary>
    public bool CastThunder(Vector3 tapPos)
    {
        Enemy? target = world.GetClosestEnemy(tapPos);
        attackTarget = target;
        if (target == null)
            return false;
        // Rolls its own critical hit instead of using RollHit: a damage of 100 gives 800, and with
        // a critical factor of 2 it gives 1600.
        double amount = GetDamage() * THUNDER_MULTIPLIER;
        bool isCrit = GameMath.Roll(GetCritChance());
        if (isCrit)
            amount *= GetCritFactor();
        var damage = new Damage(amount, isCrit, false, false, false);
        OnPreThunderbolt(target, damage, false);
        world.DamageMain(this, target, damage);
        OnAfterThunderbolt(target, damage, false);
        world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_THUNDERBOLT, 0.5f) { pos = target.pos });
        AddSound(new SoundVariedSimple(SoundArchieve.inst.thunderbolts, GameMath.GetRandomFloat(0.6f, 0.85f, GameMath.RandType.NoSeed)));
        hasJustFiredThunder = true;
        return true;
    }
}
