namespace Simulation;

// A dragon of the standard world that offers a reward for watching a video, or drops one at once.
public partial class World
{
    public enum AdDragonState
    {
        NONEXISTANCE = 0,
        IDLE = 1,
        WAIT_UI = 2,
        ACTIVATE = 3,
        ESCAPE = 4,
    }

    public const float AD_DRAGON_MAX_X = 0.7f;
    public const float AD_DRAGON_MIN_X = -0.7f;
    public const float AD_DRAGON_SPEED = 0.3f;
    public const float AD_DRAGON_TAP_R2 = 0.1f;
    public const float AD_DRAGON_TAP_R2_QUART = 0.033333335f;

    private const string AD_DRAGON_SOUND_TAG = "adDragon";
    private const float AD_DRAGON_LEAVE_DUR = 3f;

    public AdDragonState adDragonState;
    public int adDragonReqMaxStage;
    public float adDragonWaitMin;
    public float adDragonWaitMax;
    public float adDragonWait;
    public float adDragonIdleDur;
    public float adDragonTimeCounter;
    public Vector3 adDragonPos;
    /// <summary>1 flying right, -1 flying left.</summary>
    public float adDragonDir;
    public bool hasJustActivatedAdDragon;
    public bool hasJustActivatedCurencyDragon;
    public bool showAdOffer;
    public CurrencyType adRewardCurrencyType;
    public double adRewardAmount;

    public void UpdateAdDragon(float dt)
    {
        // Nobody could catch a dragon in the time away that is stepped through later.
        if (gameMode != GameMode.STANDARD || raidChestDisabled)
            return;
        adDragonTimeCounter += dt;
        switch (adDragonState)
        {
            case AdDragonState.NONEXISTANCE:
                adDragonTimeCounter += universalBonus.droneSpawnRateFactor * dt;
                if (maxStageReached >= adDragonReqMaxStage && adDragonTimeCounter > adDragonWait)
                    EnterAdDragon();
                break;
            case AdDragonState.IDLE:
                if (IsBeyondTurn(adDragonPos.X, adDragonDir))
                    adDragonDir = -adDragonDir;
                adDragonPos.X += adDragonDir * AD_DRAGON_SPEED * dt;
                if (hasJustActivatedAdDragon)
                {
                    ActivateAdDragon();
                    PlayerStats.OnAdDragonCatch();
                }
                else if (adDragonTimeCounter > adDragonIdleDur)
                {
                    AddSoundEvent(new SoundEventCancelBy(AD_DRAGON_SOUND_TAG));
                    EscapeAdDragon();
                    PlayerStats.OnAdDragonMiss();
                }
                break;
            case AdDragonState.WAIT_UI:
                if (!IsAdPending())
                {
                    if (RewardedAdManager.inst != null)
                        RewardedAdManager.inst.hasFailed = false;
                    EscapeAdDragon();
                }
                break;
            case AdDragonState.ACTIVATE:
                VanishAdDragon();
                break;
            case AdDragonState.ESCAPE:
                adDragonPos.X += adDragonDir * AD_DRAGON_SPEED * dt;
                VanishAdDragon();
                break;
        }
    }

    private static bool IsBeyondTurn(float x, float dir) =>
        (dir > 0f && x > AD_DRAGON_MAX_X) || (dir < 0f && x < AD_DRAGON_MIN_X);

    private void EnterAdDragon()
    {
        SetAdDragonState(AdDragonState.IDLE);
        adDragonDir = 1f;
        adDragonPos.X = -1.1f;
        adDragonWait = GameMath.GetRandomFloat(adDragonWaitMin, adDragonWaitMax, GameMath.RandType.NoSeed);
        AddSoundEvent(new SoundEventCancelBy(AD_DRAGON_SOUND_TAG));
        PlayAdDragonSound(new SoundLooped(SoundArchieve.inst.adDragonLoop, 1f));
    }

    private void EscapeAdDragon()
    {
        SetAdDragonState(AdDragonState.ESCAPE);
        PlayAdDragonSound(new SoundSimple(SoundArchieve.inst.adDragonLeave, 1f));
    }

    // One that is not there must not appear only to flee. His offer goes with him: it may be gold, which ends with the run.
    private void SendAdDragonAway()
    {
        showAdOffer = false;
        AddSoundEvent(new SoundEventCancelBy(AD_DRAGON_SOUND_TAG));
        SetAdDragonState(adDragonState == AdDragonState.NONEXISTANCE ? AdDragonState.NONEXISTANCE : AdDragonState.ESCAPE);
    }

    private void VanishAdDragon()
    {
        if (adDragonTimeCounter > AD_DRAGON_LEAVE_DUR)
            SetAdDragonState(AdDragonState.NONEXISTANCE);
    }

    private void SetAdDragonState(AdDragonState state)
    {
        adDragonState = state;
        adDragonTimeCounter = 0f;
    }

    private void PlayAdDragonSound(Sound sound) =>
        AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, AD_DRAGON_SOUND_TAG, false, 0f, sound));

    // The dragon waits for the player's answer, for the video and until its reward is handed out.
    private bool IsAdPending()
    {
        RewardedAdManager? ads = RewardedAdManager.inst;
        return ads != null && !ads.hasFailed
            && (showAdOffer || ads.IsWatchingAnyAd() || ads.shouldGiveReward || ads.shouldGiveRewardCapped);
    }

    private bool IsAdDragonTapped(Taps taps) =>
        adDragonState == AdDragonState.IDLE && taps.HasAtLeastOneNew()
        && GameMath.D2xy(taps.GetAnyNew(), adDragonPos) < AD_DRAGON_TAP_R2;

    public void ActivateAdDragon()
    {
        hasJustActivatedAdDragon = true;
        dailyQuestDragonCatchCounter++;
        shouldSoftSave = true;
        AddSoundEvent(new SoundEventCancelBy(AD_DRAGON_SOUND_TAG));
        PlayAdDragonSound(new SoundSimple(SoundArchieve.inst.adDragonTap, 1f));

        if (gameMode != GameMode.CRUSADE
            && RewardedAdManager.inst != null
            && RewardedAdManager.inst.IsRewardedVideoAvailable()
            && GameMath.Roll(PlayfabManager.GetChanceAd()))
        {
            adDragonState = AdDragonState.WAIT_UI;
            showAdOffer = true;
            // An earlier video for free gems may have failed.
            RewardedAdManager.inst.hasFailed = false;
            adRewardCurrencyType = PlayfabManager.GetRewardTypeAd();
            adRewardAmount = GetAdReward(adRewardCurrencyType);
            return;
        }

        SetAdDragonState(AdDragonState.ACTIVATE);
        CurrencyType type = PlayfabManager.GetRewardTypeDirect(gameMode);
        DropFromDragon(adDragonPos, type, GetDirectReward(type));
        if (canDropCandies)
        {
            int candies = GameMath.GetRandomInt(6, 12, GameMath.RandType.NoSeed);
            DropFromDragon(adDragonPos, CurrencyType.CANDY, candies);
        }
    }

    /// <summary>The player turned the video down.</summary>
    public void OnAdCancel()
    {
        showAdOffer = false;
        EscapeAdDragon();
    }

    /// <summary>What a dragon of that currency carries.</summary>
    public double GetCurrencyDragonReward(CurrencyType rewardType) => GetAdReward(rewardType);

    private double GetAdReward(CurrencyType type)
    {
        PlayfabManager.TitleData values = PlayfabManager.titleData;
        return type switch
        {
            CurrencyType.GOLD => GetDragonGold(values.adDragonRewardAdGoldFactor),
            CurrencyType.SCRAPS => values.adDragonRewardAdScrap,
            CurrencyType.MYTHSTONES => values.adDragonRewardAdMyth,
            CurrencyType.CREDITS => values.adDragonRewardAdCredits,
            CurrencyType.TOKENS => values.adDragonRewardAdToken,
            CurrencyType.AEONS => values.adDragonRewardAdAeon,
            _ => throw new NotImplementedException(),
        };
    }

    private double GetDirectReward(CurrencyType type)
    {
        PlayfabManager.TitleData values = PlayfabManager.titleData;
        return type switch
        {
            CurrencyType.GOLD => GetDragonGold(values.adDragonRewardDirectGoldFactor),
            CurrencyType.SCRAPS => values.adDragonRewardDirectScrap,
            CurrencyType.MYTHSTONES => values.adDragonRewardDirectMyth,
            CurrencyType.CREDITS => values.adDragonRewardDirectCredits,
            CurrencyType.TOKENS => values.adDragonRewardDirectToken,
            CurrencyType.AEONS => values.adDragonRewardDirectAeon,
            _ => throw new NotImplementedException(),
        };
    }

    private double GetDragonGold(double factor)
    {
        int stage = activeChallenge.GetStageNumber();
        if (activeChallenge is ChallengeStandard standard && ChallengeStandard.IsBossWave(standard.totWave))
            stage--;
        return factor * GetStageFactorForAdDragonGoldReward(stage) * UnitMath.GetGoldToDropForPower(stage)
            * universalBonus.goldFactor * universalBonus.charmGoldFactor * universalBonus.mineGoldFactor
            * universalBonus.goldBagAdDragonFactor * activeChallenge.totalGainedUpgrades.goldFactor
            * (1 + 50 * universalBonus.bountyIncreasePerDamageTakenFromHero);
    }

    public double GetStageFactorForAdDragonGoldReward(int stageNo) => Math.Max(1, 1 + 0.04 * (stageNo - 200));

    public double GetStageFactorForCurrencyDragonReward(int stageNo) => GetStageFactorForAdDragonGoldReward(stageNo);
}
