namespace Simulation;

// How runs end: the battle is cleared, something rains, and then the world is ready for the next run.
public partial class World
{
    private const int PRESTIGE_DROPS_MAX = 50;

    public void Prestige(bool isMega)
    {
        InitRainResult();
        InitRainGlory();
        SendAdDragonAway();
        CreatePrestigeRain(isMega);
        shouldSave = true;
        TutorialManager.Prestiged();
    }

    public double GetNumMythstonesOnPrestige(bool isMega) => (isMega ? 2 : 1) * activeChallenge.GetNumMythstonesOnPrestige();

    public double GetNumMythstonesOnPrestigePure() => activeChallenge.GetNumMythstonesOnPrestigePure();

    public double GetNumMythstonesOnPrestigeArtifactBonus() => activeChallenge.GetNumMythstonesOnPrestigeArtifactBonus();

    public void CreatePrestigeRain(bool isMega)
    {
        double total = GetNumMythstonesOnPrestige(isMega);
        int count = (int)Math.Min(total, PRESTIGE_DROPS_MAX);
        for (int i = 0; i < count; i++)
        {
            DropCurrency drop = CreateDrop(CurrencyType.MYTHSTONES, total / count);
            float x = GameMath.GetRandomFloat(-0.9f, 0.9f, GameMath.RandType.NoSeed);
            float endPosY = GameMath.GetRandomFloat(-0.4f, 0.4f, GameMath.RandType.NoSeed);
            drop.InitVel(0f, new Vector3(x, i + 2f, 0f), endPosY, Vector3.Zero);
            drops.Add(drop);
        }
    }

    /// <summary>Clears the battle; drops stay to be collected, and the heroes step forward to watch.</summary>
    public void InitRainResult()
    {
        activeChallenge.enemies.Clear();
        swarmDragons.Clear();
        treasureDrops.Clear();
        projectiles.Clear();
        foreach (Hero hero in heroes)
        {
            hero.pos.X += 0.3f;
            hero.ClearAllBuffs();
            hero.SetHealthFull();
            hero.UpdateState(Hero.State.IDLE);
            hero.InterruptWeapon();
        }
    }

    public void InitRainGlory()
    {
        isRainingGlory = true;
        willEnd = true;
    }

    public void InitDuck()
    {
        duckInitTimer = 0f;
        isRainingDuck = true;
        willEnd = true;
    }

    public void OnRainGloryComplete()
    {
        // After a prestige the challenge still could; the reset below rewinds it.
        if (!activeChallenge.CanPrestigeNowExceptRainingGlory())
        {
            if (activeChallenge is ChallengeRift rift)
            {
                rift.Reset();
                if (advanceToNextRiftAfterRainGlory)
                    AdvanceToNextRiftChallenge();
            }
            else
            {
                SetupNextChallenge();
            }
        }
        ResetPrestige();
        isTransitioning = true;
    }

    public void OnDuckComplete()
    {
        activeChallenge.Reset();
        ResetPrestige();
        isTransitioning = true;
    }

    public void OnChallengeWon()
    {
        PlayerStats.OnChallengeWin(GetFirstOpenChallengeIndex());
        SayResult(SoundArchieve.inst.voGreenManTimeChallengeComplete);
        InitRainResult();
        shouldSave = true;
    }

    /// <summary>The first win pays the rift's unlock, every further one its points.</summary>
    public void OnRiftWon()
    {
        if (activeChallenge is ChallengeRift { unlock.isCollected: true } rift)
            earnedRiftPoints += rift.riftPointReward;
        SayResult(SoundArchieve.inst.voRiftComplete);
        sameRiftChallengeLoseCount = 0;
        InitRainResult();
        shouldSave = true;
    }

    public void OnChallengeLost()
    {
        SayResult(SoundArchieve.inst.voGreenManTimeChallengeFail);
        InitRainResult();
    }

    public void OnRiftLost() => SayResult(SoundArchieve.inst.voRiftFail);

    /// <summary>Lost or abandoned.</summary>
    public void OnRiftNoCompleted(int challengeId)
    {
        if (challengeId != lastChallengeIdLost)
            sameRiftChallengeLoseCount = 0;
        lastChallengeIdLost = challengeId;
        sameRiftChallengeLoseCount++;
        InitRainResult();
    }

    public void OnChallengeUiConfirmWin()
    {
        shouldSave = true;
        if (activeChallenge is not ChallengeTime challenge)
            return;
        Unlock unlock = challenge.unlock;
        var rift = challenge as ChallengeRift;
        if (unlock.DoesRewardCurrency())
        {
            advanceToNextRiftAfterRainGlory = rift != null && !unlock.isCollected;
            InitRainGlory();
            if (!unlock.isCollected)
                unlock.RainCurrency();
            if (rift != null)
                SendRiftMaxBeaten(GetLatestBeatenRiftChallengeIndex());
            return;
        }

        earnedUnlock = unlock;
        if (rift == null)
        {
            SetupNextChallenge();
        }
        else
        {
            int beatenIndex = GetActiveChallengeIndex();
            rift.Reset();
            if (unlock.isCollected)
                beatenIndex = GetLatestBeatenRiftChallengeIndex();
            else
                AdvanceToNextRiftChallenge();
            SendRiftMaxBeaten(beatenIndex);
        }
        ResetPrestige();
    }

    private static void SendRiftMaxBeaten(int index) =>
        PlayfabManager.SendUserStatistics(new Dictionary<string, int> { [StatisticId.RIFT_MAX_BEATEN] = index + 1 });

    /// <summary>The defeat; the duck and the end of the run follow in the step.</summary>
    public void OnChallengeUiConfirmLose()
    {
        InitDuck();
        shouldSave = true;
    }

    /// <summary>-1 when none is beaten.</summary>
    public int GetLatestBeatenRiftChallengeIndex() =>
        allChallenges.FindLastIndex(static challenge => challenge is ChallengeTime { unlock.isCollected: true });

    public void AdvanceToNextRiftChallenge()
    {
        int next = GetActiveChallengeIndex() + 1;
        if (next < allChallenges.Count
            && allChallenges[next] is ChallengeRift rift
            && currentSim.riftDiscoveryIndex >= rift.discoveryIndex)
            activeChallenge = rift;
    }

    public void SetupNextChallenge()
    {
        int next = GetFirstOpenChallengeIndex();
        if (next < allChallenges.Count)
        {
            activeChallenge = allChallenges[next];
            activeChallenge.Reset();
            return;
        }
        activeChallenge = allChallenges[0];
        isCompleted = activeChallenge is not ChallengeRift;
    }

    // The number of challenges when all are won; then the first stands ready again.
    private int GetFirstOpenChallengeIndex()
    {
        int index = isCompleted ? -1 : allChallenges.FindIndex(static challenge => challenge.state != Challenge.State.WON);
        return index >= 0 ? index : allChallenges.Count;
    }

    private void SayResult(Engine.Sound.AudioClip[] clips) =>
        AddSoundEvent(new SoundEventUiVariedVoiceSimple(clips, HeroIds.GREEN_MAN, 1f));
}
