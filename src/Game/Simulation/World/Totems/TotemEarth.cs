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
        : base(levelJumps, world)
    {
        data = new TotemDataEarth(dataBase, xp + levelJumps[level]);
        this.xp = xp;
        this.level = level;
        UpdateStats(0f);
    }

    public override double GetDps() => GetDamage();

    public override void UpdateStats(float dt)
    {
        base.UpdateStats(dt);
        statCache.UpdateTotemEarth(data, buffTotalEffect, world.buffTotalEffect, world.universalBonus, world.activeChallenge.totalGainedUpgrades);
    }

    public override void UpdateData() => data.SetProgress(GetProgress());

    public override TotemData GetData() => data;

    public float GetTimeChargedMax() => data.GetTimeChargedMax() + buffTotalEffect.totemEarthDurationAdd;

    public int GetMaxNumMeteors() => data.GetMaxNumMeteors();

    public float GetMeteorAreaR() => data.GetMeteorAreaR();

    public float GetMeteoriteAreaR() => data.GetMeteoriteAreaR();

    /// <summary>The more meteors wait, the faster they fall.</summary>
    public float GetMeteorPeriod(int numWaiting) =>
        numWaiting < 6 ? METEOR_PERIOD : Math.Max(METEOR_PERIOD_MIN, METEOR_PERIOD - 0.03f * (numWaiting - 5));

    public void RechargeMeteorShower() => timeCharged = GetTimeChargedMax();

    public void RechargeMeteorShower(float dur) => timeCharged = Math.Min(timeCharged + dur, GetTimeChargedMax());

    public override void UpdateTotem(float dt, Taps? taps, bool autoTap)
    {
        base.UpdateTotem(dt, taps, autoTap);
        timeCharged += dt;
        bool isTapped = taps != null && taps.HasAtLeastOneNew();
        if (isTapped || autoTap)
        {
            if (timeCharged >= GetTimeChargedMax())
                StartMeteorShower();
            else
                TapTooEarly(isTapped ? taps : null);
            if (isTapped)
                ShowTap(taps!);
        }
        DropMeteors(dt);
    }

    private void StartMeteorShower() => throw new NotImplementedException();

    private void TapTooEarly(Taps? taps) => throw new NotImplementedException();

    private void ShowTap(Taps taps) => throw new NotImplementedException();

    private void DropMeteors(float dt) => throw new NotImplementedException();

    public void ThrowMeteor() => throw new NotImplementedException();

    /// <summary>A small meteor on a random enemy; false when there is none.</summary>
    public bool ThrowMeteorite(double damageRatio) => throw new NotImplementedException();
}
