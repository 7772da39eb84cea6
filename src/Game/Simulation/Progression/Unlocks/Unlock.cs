namespace Simulation;

/// <summary>A milestone: a requirement on the game's state and a reward that is given once.</summary>
public class Unlock(uint id, World world, UnlockReq req, UnlockReward? reward)
{
    private const string NO_ID = "$NONE$";

    /// <summary>One of <see cref="UnlockIds"/>; saves name collected milestones by it.</summary>
    public uint id = id;

    /// <summary>Where the requirement is tested and the reward goes.</summary>
    public World world = world;

    public UnlockReq req = req;
    public UnlockReward? reward = reward;
    public bool isCollected;

    public uint GetId() => id;

    public UnlockReward? GetReward() => reward;

    public bool IsReqSatisfied(Simulator sim) => req.IsSatisfied(sim, world);

    /// <summary>Does not test the requirement.</summary>
    public void GiveReward(Simulator sim)
    {
        if (isCollected)
            return;
        isCollected = true;
        reward!.Give(sim, world);
    }

    public string GetReqString() => req.GetReqString();

    public string GetReqStringLessDetail() => req.GetReqStringLessDetail();

    public string GetReqStringEvenLessDetail() => req.GetReqStringEvenLessDetail();

    public int GetReqInt() => req.GetReqInt();

    public string GetReqSatisfiedString() => req.GetReqSatisfiedString();

    public string GetRewardString() => reward!.GetRewardString();

    public string GetRewardedString() => reward!.GetRewardedString();

    /// <summary>The stage ahead at which this comes, or -1.</summary>
    public int GetNextUnlockStage(int curStageNo) =>
        !isCollected && req is UnlockReqReachStage reach && curStageNo < reach.stageNo ? reach.stageNo : -1;

    public bool HasReqOfType(Type t) => req.GetType() == t;

    public bool HasRewardOfType(Type t) => t.IsInstanceOfType(reward);

    public bool DoesRewardCurrency() => reward is UnlockRewardCurrency;

    public double GetRewardCurrencyAmount() => reward is UnlockRewardCurrency currency ? currency.amount : 0;

    /// <summary>Collects a currency reward as pickups; leaves any other reward alone.</summary>
    public void RainCurrency()
    {
        if (reward is not UnlockRewardCurrency currency)
            return;
        isCollected = true;
        currency.RainCurrency(world);
    }

    /// <summary>The stage or level that orders a list of milestones.</summary>
    public int GetReqAmount() => req switch
    {
        UnlockReqReachStage reach => reach.stageNo,
        UnlockReqReachHeroLevel reach => reach.level,
        UnlockReqTimeChallenge or UnlockReqRiftChallenge => 1,
        _ => throw new NotImplementedException(),
    };

    public string GetHeroId() => reward is UnlockRewardHero hero ? hero.heroId : NO_ID;

    public string GetTotemId() => reward is UnlockRewardTotem totem ? totem.totem.id : NO_ID;

    public string GetRuneId() => reward is UnlockRewardRune rune ? rune.rune.id : NO_ID;

    public string GetMerchantItemId() => reward is UnlockRewardMerchantItem item ? item.merchantItem.GetId() : NO_ID;

    public ChallengeTime? GetTimeChallengeIfExists() => (req as UnlockReqTimeChallenge)?.challenge;

    public ChallengeRift? GetRiftChallengeIfExist() => (req as UnlockReqRiftChallenge)?.challenge;

    public void DEBUGreset() => isCollected = false;
}
