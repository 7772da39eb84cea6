/*
 * Runs a totem that charges with time: UpdateTotem adds dt to timeCharged, and a new tap or
 * autoTap either starts a shower at full charge or counts as too early. StartMeteorShower only
 * queues meteors and, with a rune, meteorites; ThrowWaiting then drops them one by one, on a
 * separate timer for each kind. Both kinds end in Throw, which turns a template into a projectile.
 * Charging goes on during a shower, so a new one may add to a queue that is not yet empty.
 */
namespace Simulation;

/// <summary>Charges by itself; a tap then calls a meteor shower.</summary>
public class TotemEarth : Totem
{
    private const float METEOR_PERIOD = 0.6f;
    private const float METEOR_PERIOD_MIN = 0.15f;
    private const float METEORITE_PERIOD_FACTOR = 0.6f;

    public TotemDataEarth data;
    public float timeCharged;
    public int numMeteorsWaiting;
    public int numMeteoritesWaiting;
    public float timerMeteor;
    public float timerMeteorite;
    /// <summary>Charge that taps have added since the last shower.</summary>
    public float timeChargedWithTap;

    public TotemEarth(TotemDataBaseEarth dataBase, int[] levelJumps, int level, int xp, World world)
        : base(levelJumps, level, xp, world)
    {
        data = new TotemDataEarth(dataBase, GetProgress());
        UpdateStats(0f);
    }

    public override double GetDps() => GetDamage();

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemEarth(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override TotemData GetData() => data;

    /// <summary>
    /// Read anew on each call, so a change in the buffs moves the threshold at once, even halfway
    /// through a charge.
    /// </summary>
    public float GetTimeChargedMax() => data.GetTimeChargedMax() + buffTotalEffect.totemEarthDurationAdd;

    public int GetMaxNumMeteors() => data.GetMaxNumMeteors();

    public float GetMeteorAreaR() => data.GetMeteorAreaR();

    public float GetMeteoriteAreaR() => data.GetMeteoriteAreaR();

    /// <summary>The more meteors wait, the faster they fall.</summary>
    public float GetMeteorPeriod(int numWaiting) =>
        numWaiting < 6 ? METEOR_PERIOD : Math.Max(METEOR_PERIOD_MIN, METEOR_PERIOD - 0.03f * (numWaiting - 5));

    public void RechargeMeteorShower() => timeCharged = GetTimeChargedMax();

    /// <summary>
    /// UpdateTotem lets the charge run past the maximum; the result here is capped at it even then.
    /// </summary>
    public void RechargeMeteorShower(float dur) => timeCharged = Math.Min(timeCharged + dur, GetTimeChargedMax());

    public override void UpdateTotem(float dt, Taps? taps, bool autoTap)
    {
        base.UpdateTotem(dt, taps, autoTap);
        timeCharged += dt;
        Vector3? tapPos = taps != null && taps.HasAtLeastOneNew() ? taps.GetAnyNew() : null;
        if (tapPos != null || autoTap)
        {
            if (timeCharged >= GetTimeChargedMax())
                StartMeteorShower(tapPos);
            else
                TapTooEarly(tapPos);
        }
        ThrowWaiting(dt);
    }

    private void StartMeteorShower(Vector3? tapPos)
    {
        timeCharged = 0f;
        // Zero lets the first meteor fall in this same update, since ThrowWaiting runs after the
        // tap is handled.
        timerMeteor = 0f;
        numMeteorsWaiting += GetMaxNumMeteors();
        timeChargedWithTap = 0f;
        if (buffTotalEffect.totemEarthMeteoriteTap)
        {
            numMeteoritesWaiting += RuneRemnants.NUM_METEORITES;
            // The first meteorite, unlike the first meteor, waits: 0.6 * 0.6 = 0.36 seconds with
            // up to five queued.
            timerMeteorite = METEORITE_PERIOD_FACTOR * GetMeteorPeriod(numMeteoritesWaiting);
        }
        // Told after the charge is reset, so a recharge that a buff makes in reply is kept.
        OnMeteorShower();
        if (tapPos != null)
            world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_EARTH_TAP, 0.267f) { pos = tapPos.Value, scale = 2f });
        AddSound(new SoundVariedSimple(SoundArchieve.inst.earthRingTap, 1f));
    }

    // With the right rune an early tap at least adds a little charge, up to a share of the whole.
    private void TapTooEarly(Vector3? tapPos)
    {
        // An automatic tap has no position: it gives no effect or sound but still recharges below.
        if (tapPos != null)
        {
            world.visualEffects.Add(new VisualEffect(VisualEffect.Type.TOTEM_EARTH_TAP_DISABLE, 0.433f) { pos = tapPos.Value });
            AddSound(new SoundVariedSimple(SoundArchieve.inst.earthRingTapDisabled, 1f));
        }
        float recharge = buffTotalEffect.totemEarthTapRecharge;
        if (recharge == 0f)
            return;
        // What taps may still add before the next shower. With 2 left and a recharge of 0.5, four
        // taps use it up and later ones add nothing.
        float rest = GetTimeChargedMax() * RuneWishful.MAX_DURATION_RECHARGE_RATIO - timeChargedWithTap;
        float added = Math.Min(recharge, rest);
        timeChargedWithTap += added;
        timeCharged += added;
    }

    private void ThrowWaiting(float dt)
    {
        if (numMeteorsWaiting > 0)
        {
            timerMeteor -= dt;
            if (timerMeteor <= 0f)
            {
                // Set before the count drops, so the meteor now falling is included: with 10
                // waiting the next comes after 0.6 - 0.03 * 5 = 0.45 seconds, and from 20 on the
                // minimum of 0.15 holds.
                timerMeteor = GetMeteorPeriod(numMeteorsWaiting);
                numMeteorsWaiting--;
                ThrowMeteor();
            }
        }
        if (numMeteoritesWaiting > 0)
        {
            timerMeteorite -= dt;
            if (timerMeteorite <= 0f)
            {
                timerMeteorite = METEORITE_PERIOD_FACTOR * GetMeteorPeriod(numMeteoritesWaiting);
                numMeteoritesWaiting--;
                ThrowMeteorite(RuneRemnants.DAMAGE_RATIO);
            }
        }
        if (buffTotalEffect.totemEarthMeteoriteAuto)
        {
            // Cleared on use, so another update before the buff totals are summed anew throws no
            // second one; without an enemy the request is used up too.
            buffTotalEffect.totemEarthMeteoriteAuto = false;
            ThrowMeteorite(RuneMeteorite.DMG_METEORITES);
        }
    }

    public void ThrowMeteor() => Throw(data.projectile, GetRandomImpactPoint(), 1, GetMeteorAreaR(), 1f, 1f, 1f);

    /// <summary>A small meteor on a random enemy; false when there is none.</summary>
    public bool ThrowMeteorite(double damageRatio)
    {
        Enemy? enemy = world.GetRandomAliveEnemy();
        if (enemy == null)
            return false;
        Throw(data.projectileMeteorite, enemy.pos, damageRatio, GetMeteoriteAreaR(), 0.4f, 0.7f, 0.7f);
        return true;
    }

    // A meteor hurts only around its impact, so it has no target of its own that the area would spare.
    private void Throw(Projectile template, Vector3 impact, double damageRatio, float areaR, float volume, float impactVolume, float impactScale)
    {
        AddSound(new SoundVariedSimple(SoundArchieve.inst.earthRingMeteor, volume));
        Projectile projectile = template.GetCopy();
        projectile.by = this;
        projectile.damageArea = RollHit(damageRatio);
        projectile.damageAreaR = areaR;
        projectile.InitPath(impact, impact);
        projectile.soundImpact = CreateSoundEvent(new SoundVariedSimple(SoundArchieve.inst.earthRingMeteorImpact, impactVolume));
        projectile.visualEffect = new VisualEffect(VisualEffect.Type.TOTEM_EARTH_IMPACT, 1.33f) { scale = impactScale };
        AddProjectile(projectile);
    }
}
