namespace Simulation;

/// <summary>A short, hard run under the rules of its rift effects, in which the player drafts charms.</summary>
public class ChallengeRift : ChallengeTime
{
    public const float DUR_CHARM_SELECTION_ADD = 45f;
    public const int MINUTE = 60;
    private const float EXTRA_SPAWN_SPEED = 2.2f;
    private const int NUM_WAVES_PER_BOSS = 10;
    private const int NUM_WAVES_PER_SIZE = 5;
    private const double BOSS_POWER_ADD = 0.3;

    public static readonly float DISCARDED_CARD_SHOWING_UP_REDUCE_FACTOR = 0.3f;
    public static readonly float CHOSEN_CARD_SHOWING_UP_REDUCE_FACTOR = 0.15f;

    public List<RiftEffect> riftEffects = [];
    public int id;
    public List<CharmEffectData> activeCharmEffects = [];
    /// <summary>Base ids of the charms that were offered and not chosen, one entry for each time.</summary>
    public List<int> discardedCharms = [];
    /// <summary>The cards on offer.</summary>
    public List<CharmEffectData>? nextCharmDraftEffects;
    public List<CharmBuff> charmBuffs = [];
    public double finishingRecord = double.PositiveInfinity;
    /// <summary>Drafts earned and not yet used.</summary>
    public int numCharmSelection;
    public double riftPointReward;
    public double baseEnemyPower = 500;
    public double incEnemyPowerPerWave = 0.1f;
    public int numEnemiesMin = 3;
    public int numEnemiesMax = 5;
    public int heroStartLevel = 20;
    public float charmSelectionAddTimer;
    public float firstTimeCharmSelectionDuration = DUR_CHARM_SELECTION_ADD;
    /// <summary>The wave at which the first draft comes at the latest; -1 never.</summary>
    public int firstTimeCharmForceWave = -1;
    public int discoveryIndex;
    public bool isBossRift;
    /// <summary>Lasts until the game is started again: neither a new run nor a reset clears it.</summary>
    public bool earnedCharmSelectionBefore;

    public override void Init(World world)
    {
        base.Init(world);
        activeCharmEffects = [];
        discardedCharms = [];
        charmBuffs = [];
    }

    public override void SetEnvironments() => activeEnv = allEnvironments[0];

    public override void Reset()
    {
        base.Reset();
        charmBuffs.Clear();
        activeCharmEffects.Clear();
        discardedCharms.Clear();
        totalGainedUpgrades.Init();
    }

    public override void OnSetupComplete(TotemDataBase? totem, List<Rune> wornRunes, HeroDataBase[] heroesData, List<Gear> gears)
    {
        for (int i = 0; i < riftEffects.Count; i++)
            riftEffects[i].OnRiftSetup(world, this, totem, wornRunes, heroesData, gears);
        charmSelectionAddTimer = firstTimeCharmSelectionDuration;
        numCharmSelection = 0;
        base.OnSetupComplete(totem, wornRunes, heroesData, gears);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (state != State.ACTION)
            return;
        if (!IsThereAliveEnemy())
        {
            totWave++;
            OnNewWave();
            CreateNewEnemies();
            if (totWave == firstTimeCharmForceWave && !earnedCharmSelectionBefore)
                charmSelectionAddTimer = 0;
        }

        if (totWave > targetTotWaveNo)
        {
            state = State.WON;
            finishingRecord = Math.Min(finishingRecord, timeCounter);
            world.OnRiftWon();
        }

        UpdateCharmSelection(dt);
    }

    public override void OnChallengeLost()
    {
        world.OnRiftLost();
        world.OnRiftNoCompleted(id);
    }

    public override void Abandon()
    {
        base.Abandon();
        world.OnRiftNoCompleted(id);
    }

    /// <summary>Waves grow by one enemy every few waves and start over before they reach the upper bound.</summary>
    public virtual int GetNumEnemies(int totWave) => numEnemiesMin + totWave / NUM_WAVES_PER_SIZE % (numEnemiesMax - numEnemiesMin);

    public virtual double GetEnemyPower(int totWave) => baseEnemyPower + incEnemyPowerPerWave * totWave;

    public override void OnNewWave()
    {
        base.OnNewWave();
        for (int i = 0; i < charmBuffs.Count; i++)
            charmBuffs[i].OnWavePassed();
    }

    public bool HasEffectType<T>()
        where T : RiftEffect
    {
        for (int i = 0; i < riftEffects.Count; i++)
        {
            if (riftEffects[i] is T)
                return true;
        }

        return false;
    }

    /// <summary>Puts back a saved charm; <see cref="ApplyAllCharmEffects"/> follows when all are there.</summary>
    public void LoadCharm(CharmEffectData ceData) => activeCharmEffects.Add(ceData);

    public void ApplyAllCharmEffects()
    {
        for (int i = 0; i < activeCharmEffects.Count; i++)
            activeCharmEffects[i].Apply(this);
    }

    public void AddCharmEffect(CharmEffectData ceData)
    {
        ceData.Apply(this);
        activeCharmEffects.Add(ceData);
    }

    public void AddCharmBuff(CharmBuff buff)
    {
        buff.world = world;
        charmBuffs.Add(buff);
    }

    public void AddDiscardedCharm(int id) => discardedCharms.Add(id);

    /// <summary>Makes the charm buffs anew at the present charm levels; each keeps its progress.</summary>
    public void RecalculateCharmBuffStats()
    {
        List<CharmBuff> oldBuffs = charmBuffs;
        charmBuffs = [];
        ApplyAllCharmEffects();
        for (int i = 0; i < charmBuffs.Count && i < oldBuffs.Count; i++)
            charmBuffs[i].progress = oldBuffs[i].progress;
    }

    /// <summary>Takes one card of the draft on offer; the others count as refused.</summary>
    public void ClaimCharmEffect(int index)
    {
        if (nextCharmDraftEffects == null)
            return;
        for (int i = 0; i < nextCharmDraftEffects.Count; i++)
        {
            if (i == index)
                AddCharmEffect(nextCharmDraftEffects[i]);
            else
                AddDiscardedCharm(nextCharmDraftEffects[i].baseData.id);
        }

        nextCharmDraftEffects = null;
    }

    private void UpdateCharmSelection(float dt)
    {
        charmSelectionAddTimer -= dt;
        if (charmSelectionAddTimer > 0)
            return;
        charmSelectionAddTimer = DUR_CHARM_SELECTION_ADD;
        earnedCharmSelectionBefore = true;
        numCharmSelection++;
        Sound sound = new SoundSimple(SoundArchieve.inst.charmSelectionAvailable, 1f);
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, "", false, 0f, sound));
    }

    protected override void CreateNewEnemies()
    {
        int numEnemies = GetNumEnemies(totWave);
        double power = GetEnemyPower(totWave);
        if (isBossRift && totWave % NUM_WAVES_PER_BOSS == 0)
        {
            MakeEnemy(Pick(activeEnv.enemiesBoss!), power + BOSS_POWER_ADD);
            numEnemies--;
        }

        for (int i = 0; i < numEnemies; i++)
            MakeEnemy(Pick(activeEnv.enemiesRegular), power);
        SpawnNewEnemies(EXTRA_SPAWN_SPEED);
    }

    private static EnemyDataBase Pick(List<EnemyDataBase> kinds) => kinds[GameMath.GetRandomInt(0, kinds.Count, GameMath.RandType.NoSeed)];
}
