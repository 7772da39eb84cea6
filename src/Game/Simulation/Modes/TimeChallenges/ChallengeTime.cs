namespace Simulation;

/// <summary>A run against the clock: so many waves in so much time.</summary>
public abstract class ChallengeTime : Challenge
{
    public float dur;
    public int targetTotWaveNo;
    public int totWave;
    /// <summary>What winning this challenge earns.</summary>
    public Unlock unlock;
    public float timeCounter;
    /// <summary>Time that passes before the clock runs. What one attempt leaves over serves the next.</summary>
    public float timeShield;
    /// <summary>The party is filled up to this size with copies of the chosen heroes.</summary>
    public int numDuplicatesTotal;

    public override void Init(World world)
    {
        base.Init(world);
        numDuplicatesTotal = 0;
        doesUpdateInBg = false;
        heroesCanRevive = true;
        buffDataReviveInvulnerability = new BuffDataInvulnerability(3f) { id = BuffIds.Invulnerability0 };
        totWave = 0;
    }

    /// <summary>Time that was bought stays.</summary>
    public override void Reset()
    {
        base.Reset();
        enemies.Clear();
        timeCounter = 0;
        totWave = 0;
    }

    public override void Update(float dt)
    {
        if (state != State.ACTION)
            return;
        UpdateEnemies(dt);
        timeShield -= dt;
        if (timeShield < 0)
        {
            timeCounter += -timeShield;
            timeShield = 0;
        }

        if (timeCounter >= dur)
        {
            state = State.LOST;
            OnChallengeLost();
        }
    }

    public override void OnSetupComplete(TotemDataBase? totem, List<Rune> wornRunes, HeroDataBase[] heroesData, List<Gear> gears)
    {
        base.OnSetupComplete(totem, wornRunes, heroesData, gears);
        for (int i = 0; heroesData.Length > 0 && world.heroes.Count < numDuplicatesTotal; i++)
            world.LoadNewHero(heroesData[i % heroesData.Length], gears);
    }

    public virtual void OnChallengeLost() => world.OnChallengeLost();

    public virtual void Abandon()
    {
        state = State.LOST;
        enemies.Clear();
    }

    public void AddTimeShield(float timeRatio) => timeShield += dur * timeRatio;

    /// <summary>Time used as one number for the save: a shield that is left counts as negative time.</summary>
    public float GetTimePassed() => timeCounter - timeShield;

    public void LoadTimePassed(float timePassed)
    {
        timeCounter = Math.Max(0f, timePassed);
        timeShield = Math.Max(0f, -timePassed);
    }

    public override bool HasTargetTotWave() => true;

    public override int GetTargetTotWave() => targetTotWaveNo;

    public override bool HasWaveProgression() => true;

    public override int GetTotWave() => totWave;

    public override int GetWaveNumber() => totWave;

    public override string GetWaveName() => "Time Challenging Wave";

    public override string GetWaveProgress() => string.Format("({0}/{1})", totWave, targetTotWaveNo);

    public override void LoadTotWave(int newTotWave)
    {
        totWave = Math.Max(1, newTotWave);
        enemies.Clear();
        CreateNewEnemies();
    }

    public override void DEBUGchangeStage(int numStageChange)
    {
        enemies.Clear();
        totWave = Math.Max(0, totWave + numStageChange);
        CreateNewEnemies();
    }

    public override bool CanGoToBoss() => false;

    public override bool CanLeaveBoss() => false;

    public override bool CanPrestigeNowExceptRainingGlory() => false;

    protected abstract void CreateNewEnemies();
}
