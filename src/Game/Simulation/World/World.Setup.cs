namespace Simulation;

public partial class World
{
    private const int NUM_HERO_SLOTS = 5;

    public World()
    {
        adDragonIdleDur = 20f;
        adDragonWaitMin = 220f;
        adDragonWaitMax = 340f;
        SoundArchieve clips = SoundArchieve.inst;
        soundGoldCollect = new SoundVariedSimple(clips.goldCollects, 0.5f);
        soundCreditsCollect = new SoundVariedSimple(clips.creditsCollects, 1f);
        soundScrapsCollect = new SoundVariedSimple(clips.scrapsCollects, 1f);
        soundMythstonesCollect = new SoundVariedSimple(clips.mythstonesCollects, 1f);
        soundTokensCollect = new SoundVariedSimple(clips.tokensCollects, 1f);
        soundPowerup = new SoundSimple(clips.uiHeroLevelUp, 1f);
        lastChallengeIdLost = -1;
    }

    public void Init(UniversalTotalBonus universalBonus, GameMode gameMode, Challenge newActiveChallenge, Unlock? unlockMode)
    {
        this.gameMode = gameMode;
        this.universalBonus = universalBonus;
        this.unlockMode = unlockMode;

        idleDuration = 0f;
        skippedStageNo = -1;
        canProgressStage = true;
        pastDamageTimer = 0f;
        numPastDamages = 0;
        highestDamageBefore = 0;
        autoUpgradeTimer = 0f;
        offlineGold = 0;
        timeWarpTimeLeft = 0f;
        autoTapTimeLeft = 0f;
        isRainingGlory = false;
        isRainingDuck = false;
        doTransition = false;
        isTransitioning = false;
        willEnd = false;
        maxStageReached = 0;
        maxHeroLevelReached = 0;

        unlocks = [];
        earnedMythstone = 0;
        gold = new Currency(CurrencyType.GOLD);
        activeChallenge = newActiveChallenge;
        activeChallenge.Reset();

        totem = null;
        heroes = [];
        projectiles = [];
        swarmDragons = [];
        treasureDrops = [];
        drops = [];
        futureDamages = [];
        currencyDragons = [];
        pastDamages = new Queue<GlobalPastDamage>();
        pastHeals = new Queue<GlobalPastHeal>();
        visualEffects = [];
        sounds = [];
        visualLinedEffects = [];
        // Neutral at once: units are made before the first step rebuilds it.
        buffTotalEffect = new BuffTotalWorldEffect();
        buffTotalEffect.Init();
        selfTaps = [];

        InitData();
        InitMerchantItems();

        adDragonState = AdDragonState.NONEXISTANCE;
        adDragonWait = GameMath.GetRandomFloat(adDragonWaitMin, adDragonWaitMax, GameMath.RandType.NoSeed);
        adDragonDir = 1f;
        adDragonTimeCounter = 0f;
        adDragonPos = new Vector3(AD_DRAGON_MIN_X, 0.6f, 0f);
    }

    public void InitData()
    {
        adDragonReqMaxStage = gameMode == GameMode.STANDARD ? 5 : 0;
        newHeroCosts = [50, 5000, 100000, 20000000, 50000000000, double.PositiveInfinity];
        InitLevelJumps();
        InitFormation();
    }

    private void InitLevelJumps()
    {
        int[] heroXps = HeroDataBase.LEVEL_XPS;
        heroLevelJumps = new int[NUM_HERO_SLOTS][];
        for (int slot = 0; slot < NUM_HERO_SLOTS; slot++)
        {
            int[] jumps = new int[91];
            jumps[1] = heroXps[0] + 5 + (gameMode == GameMode.STANDARD ? 3 * slot : 0);
            for (int level = 2; level < jumps.Length; level++)
                jumps[level] = jumps[level - 1] + heroXps[level] + GetHeroLevelJump(level);
            heroLevelJumps[slot] = jumps;
        }

        int[] totemXps = TotemDataBase.LEVEL_XPS;
        totemLevelJumps = new int[81];
        for (int level = 1; level < totemLevelJumps.Length; level++)
            totemLevelJumps[level] = totemLevelJumps[level - 1] + totemXps[level] + GetSlowLevelJump(level);
    }

    // What finishing a level is worth beyond its upgrades.
    private int GetHeroLevelJump(int level) => gameMode switch
    {
        GameMode.STANDARD => GetSlowLevelJump(level),
        GameMode.CRUSADE => level + 5,
        GameMode.RIFT => (int)MathF.Floor(MathF.Sqrt(level)) + 5,
        _ => throw new NotImplementedException(),
    };

    private static int GetSlowLevelJump(int level) => (int)MathF.Floor(MathF.Pow(level, 0.2f)) + 5;

    private void InitFormation()
    {
        heroPoses =
        [
            new(-0.65f, -0.15f, 0f),
            new(-0.4f, 0.1f, 0f),
            new(-0.4f, -0.41f, 0f),
            new(-0.735f, -0.55f, 0f),
            new(-0.735f, 0.25f, 0f),
        ];
        enemyPoses =
        [
            [new(0.43f, -0.15f, 0f)],
            [new(0.4f, 0.1f, 0f), new(0.4f, -0.41f, 0f)],
            [new(0.65f, -0.15f, 0f), new(0.4f, 0.1f, 0f), new(0.4f, -0.4f, 0f)],
            [new(0.4f, 0.1f, 0f), new(0.4f, -0.4f, 0f), new(0.735f, -0.55f, 0f), new(0.735f, 0.25f, 0f)],
            [new(0.65f, -0.15f, 0f), new(0.4f, 0.1f, 0f), new(0.4f, -0.4f, 0f), new(0.735f, -0.55f, 0f), new(0.735f, 0.25f, 0f)],
            [new(0.5f, 0.2f, 0f), new(0.5f, -0.5f, 0f), new(0.72f, -0.03f, 0f), new(0.72f, -0.27f, 0f), new(0.28f, -0.03f, 0f), new(0.28f, -0.27f, 0f)],
        ];
        for (int i = 0; i < heroPoses.Length; i++)
            heroPoses[i].X += AspectRatioOffset.HERO_X;
        foreach (Vector3[] wave in enemyPoses)
        {
            for (int i = 0; i < wave.Length; i++)
                wave[i].X += AspectRatioOffset.ENEMY_X;
        }
    }

    /// <summary>Milestones unlock the items, but for the first ones of the adventure and of the time challenges.</summary>
    public void InitMerchantItems()
    {
        merchantItems = gameMode switch
        {
            GameMode.STANDARD =>
            [
                CreateItem(new MerchantItemGoldBag { level = 0 }, MerchantItemGoldBag.BASE_COUNT, MerchantItemGoldBag.BASE_COST),
                CreateItem(new MerchantItemAutoTap(), MerchantItemAutoTap.BASE_COUNT, MerchantItemAutoTap.BASE_COST),
                CreateItem(new MerchantItemTimeWarp(), MerchantItemTimeWarp.BASE_COUNT, MerchantItemTimeWarp.BASE_COST),
                CreateItem(new MerchantItemShield(), MerchantItemShield.BASE_COUNT, MerchantItemShield.BASE_COST),
                CreateItem(new MerchantItemGoldBoost(), MerchantItemGoldBoost.BASE_COUNT, MerchantItemGoldBoost.BASE_COST),
                CreateItem(new MerchantItemWaveClear(), MerchantItemWaveClear.BASE_COUNT, MerchantItemWaveClear.BASE_COST),
            ],
            GameMode.CRUSADE =>
            [
                CreateItem(new MerchantItemPowerUp { level = 0 }, MerchantItemPowerUp.BASE_COUNT, MerchantItemPowerUp.BASE_COST),
                CreateItem(new MerchantItemRefresherOrb(), MerchantItemRefresherOrb.BASE_COUNT, MerchantItemRefresherOrb.BASE_COST),
                CreateItem(new MerchantItemClock(), MerchantItemClock.BASE_COUNT, MerchantItemClock.BASE_COST),
            ],
            GameMode.RIFT =>
            [
                CreateItem(new MerchantItemEmergencyCharm(), MerchantItemEmergencyCharm.BASE_COUNT, MerchantItemEmergencyCharm.BASE_COST),
                CreateItem(new MerchantItemCatalyst(), MerchantItemCatalyst.BASE_COUNT, MerchantItemCatalyst.BASE_COST),
                CreateItem(new MerchantItemVariety(), MerchantItemVariety.BASE_COUNT, MerchantItemVariety.BASE_COST),
            ],
            _ => throw new NotImplementedException(),
        };
    }

    private static MerchantItem CreateItem(MerchantItem item, int count, double price)
    {
        item.numMaxBase = count;
        item.price = price;
        return item;
    }

    /// <summary>Starts a run with the chosen totem and heroes.</summary>
    public void Setup(TotemDataBase? totem, List<Rune> wornRunes, HeroDataBase[] heroesData, List<Gear> gears)
    {
        if (totem != null)
            LoadTotem(totem, wornRunes);
        foreach (HeroDataBase heroData in heroesData)
            LoadNewHero(heroData, gears);
        activeChallenge.OnSetupComplete(totem, wornRunes, heroesData, gears);
        shouldSave = true;
        isTransitioning = false;
        willEnd = false;
    }

    public void LoadTotem(TotemDataBase dataBase, List<Rune> wornRunes)
    {
        totem = Totem.CreateTotem(dataBase, totemLevelJumps, 0, 0, this);
        totem.RefreshRunes(wornRunes);
        if (gameMode != GameMode.RIFT)
            return;
        if (activeChallenge is not ChallengeRift rift)
            throw new InvalidOperationException("rift challenge not found");
        totem.level = rift.heroStartLevel;
        totem.Refresh();
    }

    /// <summary>Fields a hero in the next slot; there is none for a sixth.</summary>
    public void LoadNewHero(HeroDataBase newBoughtHero, List<Gear> gears)
    {
        int slot = heroes.Count;
        var hero = new Hero(newBoughtHero, heroLevelJumps[slot], 0, 0, this, gears);
        hero.IncrementNumUnspentSkillPoints(activeChallenge.totalGainedUpgrades.skillPointsAdd);
        if (gameMode == GameMode.RIFT && activeChallenge is ChallengeRift rift)
        {
            hero.level = rift.heroStartLevel;
            hero.IncrementNumUnspentSkillPoints(rift.heroStartLevel + 1);
            hero.Refresh();
        }
        else if (gameMode == GameMode.STANDARD)
        {
            hero.level = slot;
            hero.IncrementNumUnspentSkillPoints(slot);
            hero.Refresh();
        }
        hero.pos = heroPoses[slot];

        // -1 marks the first of its kind, 0 and up the copies that time challenges may field.
        int duplicateIndex = -1;
        foreach (Hero other in heroes)
        {
            if (other.GetId() == newBoughtHero.id)
                duplicateIndex++;
        }
        hero.SetDuplicateIndex(duplicateIndex);
        heroes.Add(hero);
    }

    /// <summary>Back to the start of a run. Records, unlocks and earnings that are not yet taken stay.</summary>
    public void ResetPrestige()
    {
        // Gold ends with the run, but gems that are still falling are the player's.
        CollectDropsImmidiately();
        isRainingGlory = false;
        isRainingDuck = false;
        doTransition = false;
        isTransitioning = false;
        if (activeChallenge is ChallengeStandard)
        {
            activeChallenge = allChallenges[0];
            activeChallenge.Reset();
        }
        offlineGold = 0;
        offlineWaveProgression = 0;
        gold.InitZero();
        ResetMerchantItems();
        activeChallenge.Prestige();
        totem = null;
        heroes.Clear();
        projectiles.Clear();
        treasureDrops.Clear();
        swarmDragons.Clear();
        currencyDragons.Clear();
    }

    public void ResetMerchantItems()
    {
        foreach (MerchantItem item in merchantItems)
            item.numUsed = 0;
        SetRunningItems(new WorldMerchantUseState());
        powerupNonCritDamageTimeLeft = 0f;
        powerupCooldownTimeLeft = 0f;
        powerupReviveTimeLeft = 0f;
    }

    public bool IsModeUnlocked() => unlockMode == null || unlockMode.isCollected;

    public void SetModeLockedIfPossible()
    {
        if (unlockMode != null)
            unlockMode.isCollected = false;
    }

    public int GetRequiredXpToLevelHero(int level) => HeroDataBase.LEVEL_XPS[level];

    public int GetRequiredXpToLevelRing(int level) => TotemDataBase.LEVEL_XPS[level];

    public void DEBUGreset()
    {
        ResetPrestige();
        DEBUGresetUnlocks();
        activeChallenge.DEBUGreset();
    }

    public void DEBUGresetUnlocks()
    {
        unlockMode?.DEBUGreset();
        foreach (Unlock unlock in unlocks)
            unlock.DEBUGreset();
        maxStageReached = 0;
    }
}
