namespace Simulation;

// Where the player finds what is still locked.
public partial class Simulator
{
    private const string STAGE_HINT = "ADVENTURE_STAGE_UNLOCK_HINT";

    public string GetTrinketHintString() =>
        HasEmptyTrinketSlot() ? LM.Get("TRINKET_UNLOCK_HINT") : GetStageHint(UnlockIds.TRINKET_SLOT_04);

    public string GetMythicalHintString() => GetStageHint(UnlockIds.MYTHICAL_SLOT_00);

    private string GetStageHint(uint unlockId) =>
        new HeroUnlockDescKey { descKey = STAGE_HINT, amount = GetUnlock(unlockId).GetReqInt() }.GetString();

    public Dictionary<string, HeroUnlockDescKey> GetHeroUnlockHintStrings()
    {
        var hints = new Dictionary<string, HeroUnlockDescKey>();
        foreach (Unlock unlock in worldStandard.unlocks)
        {
            if (unlock.reward is UnlockRewardHero reward)
                hints.Add(reward.heroId, new HeroUnlockDescKey { descKey = STAGE_HINT, amount = unlock.GetReqAmount() });
        }

        int number = 0;
        foreach (Challenge challenge in worldCrusade.allChallenges)
        {
            if (challenge is ChallengeTime time)
            {
                number++;
                if (time.unlock.reward is UnlockRewardHero reward)
                    hints.Add(reward.heroId, new HeroUnlockDescKey { descKey = "TIME_CHALLENGE_STAGE_UNLOCK_HINT", amount = number, isAmountHidden = true });
            }
        }

        return hints;
    }
}
