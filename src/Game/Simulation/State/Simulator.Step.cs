namespace Simulation;

public partial class Simulator
{
    /// <summary>One step of the model: the player's request, the timers, the rotations by the clock, then the worlds.</summary>
    public void Update(float dt, Taps? tap, UiCommand? uiCommand)
    {
        uiCommand?.Apply(this);
        for (int i = 0; i < allHeroes.Count; i++)
        {
            HeroDataBase hero = allHeroes[i];
            if (hero.trinketEquipTimer > 0f)
                hero.trinketEquipTimer = Math.Max(0f, hero.trinketEquipTimer - dt);
        }

        if (TrustedTime.IsReady())
            UpdateByClock(TrustedTime.Get());
        if (!hasRiftQuest)
        {
            riftQuestDustCollected = 0;
            hasRiftQuest = true;
        }

        for (int i = 0; i < allWorlds.Count; i++)
            UpdateWorld(allWorlds[i], dt, tap);
    }

    private void UpdateByClock(DateTime now)
    {
        LetNoTimeLieAhead(now);
        UpdateShopOffer(now);
        UpdateDailyQuest(now);
        UpdateQuestOfUpdate(now);
        if (TutorialManager.IsRiftShopUnlocked() && (flashOfferBundle == null || flashOfferBundle.HasExpired()))
        {
            flashOfferBundle = FlashOfferFactory.CreateRandomBundle(this);
            activeWorld.shouldSave = true;
        }
    }

    // A clock that was once ahead must not lock a reward until its wrong time comes. An unset time, the largest there
    // is, becomes now in the same way.
    private void LetNoTimeLieAhead(DateTime now)
    {
        Limit(ref lootpackFreeLastOpenTimeServer, now);
        Limit(ref lastCappedWatchedTime, now);
        Limit(ref lastOfferEndTime, now);
        Limit(ref lastRiftOfferEndTime, now);
        Limit(ref mineToken.timeCollected, now);
        Limit(ref mineScrap.timeCollected, now);
        Limit(ref dailyQuestCollectedTime, now);
        Limit(ref riftRestRewardCollectedTime, now);
        if (shopPackOffer != null)
            Limit(ref shopPackOffer.timeStart, now);
        if (flashOfferBundle != null)
            Limit(ref flashOfferBundle.timeCreated, now);
    }

    private static void Limit(ref DateTime time, DateTime now)
    {
        if (time > now)
            time = now;
    }

    private void UpdateWorld(World world, float dt, Taps? tap)
    {
        world.canDropCandies = dailyQuest is DailyQuestCollectCandy && dailyQuest.progress < dailyQuest.goal;
        if (world == worldStandard && world.activeChallenge.state == Challenge.State.ACTION && !world.IsRaining())
            prestigeRunTimer += dt;
        if (world == activeWorld && !isActiveWorldPaused)
            world.Update(dt, tap);
        else if (world.activeChallenge.doesUpdateInBg)
            world.Update(dt, null);
        CollectEarnings(world);
        int candies = (int)world.GetAndZeroEarnedCandy();
        Unlock? unlock = world.GetAndNullEarnedUnlock();
        unlock?.GiveReward(this);
        if (dailyQuest != null)
            FeedDailyQuest(dailyQuest, world, candies);
    }

    /// <summary>Moves what a world has earned into the accounts.</summary>
    private void CollectEarnings(World world)
    {
        mythstones.Increment(world.GetAndZeroEarnedMythstone());
        credits.Increment(world.GetAndZeroEarnedCredit());
        scraps.Increment(world.GetAndZeroEarnedScrap());
        tokens.Increment(world.GetAndZeroEarnedToken());
        aeons.Increment(world.GetAndZeroEarnedAeon());
        if (hasRiftQuest)
            riftQuestDustCollected += world.GetAndZeroEarnedRiftPoints();
        numTrinketPacks += world.GetAndZeroEarnedTrinketBox();
    }

    public void AddRiftDust(double amount) => riftQuestDustCollected += amount;
}
