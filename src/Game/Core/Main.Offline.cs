using System.Diagnostics;
using Engine.Host;

namespace Core;

// What the player gets for the time away.
public partial class Main
{
    /// <summary>Seconds. Longer absences are scaled up, not simulated.</summary>
    private const float LONGEST_SIMULATED_ABSENCE = 3600f;

    /// <summary>Seconds; up to here only cooldowns and timers move.</summary>
    private const float SHORTEST_PAID_ABSENCE = 120f;

    private void EarnOfflineWhenTimeIsKnown()
    {
        if (TrustedTime.IsReady())
        {
            PayAbsence();
            return;
        }

        PlayfabManager.GetTime((isSuccess, serverTime) =>
        {
            if (isSuccess)
            {
                TrustedTime.time = serverTime;
                PayAbsence();
            }
        });
    }

    private void PayAbsence()
    {
        Log.Guard(() => EarnOffline(lastOfflineEarnedTime));
        MarkEarned();
    }

    private static void MarkEarned()
    {
        hasEverHadPlayfabTime = true;
        lastOfflineEarnedTime = TrustedTime.Get();
    }

    public void EarnOffline(DateTime lastOfflineEarnedTime)
    {
        Log.Message("calculating offline earning.");
        if (!TrustedTime.IsReady())
        {
            Log.Message("we can not trust the time");
            return;
        }

        if (!hasEverHadPlayfabTime)
        {
            Log.Message("we never ever had playfab time.");
            return;
        }

        float dur = (float)GameMath.DeltaTimeInSecs(TrustedTime.Get(), lastOfflineEarnedTime);
        if (dur < 0f)
            return;
        if (dur <= SHORTEST_PAID_ABSENCE)
        {
            MoveTimers(sim, dur);
            return;
        }

        // The copy writes class-level state like any game that is loaded.
        Action putBack = SharedState.Remember();
        try
        {
            // A lesson that stops the game now has not stopped the time away.
            TutorialManager.uiManager = null;
            EarnOffline(sim, CopyGame(lastOfflineEarnedTime), dur);
        }
        finally
        {
            putBack();
        }
    }

    // Through the text, so that copy and game share no list.
    private Simulator CopyGame(DateTime lastOfflineEarnedTime)
    {
        SaveData record = SaveLoadManager.Load(SaveLoadManager.GetJsonOfCurrentState(sim, hasEverHadPlayfabTime, lastOfflineEarnedTime));
        record.wasWatchingAd = false;
        var copy = new Simulator();
        copy.InitLoad(record);
        return copy;
    }

    private static void MoveTimers(Simulator sim, float dur)
    {
        if (sim.IsGameModeInAction(GameMode.STANDARD))
            sim.prestigeRunTimer += dur;
        sim.AddOfflineCooldowns(dur);
    }

    // A world that fell behind its copy has begun a new run since the copy was made.
    private static List<GameMode> FindPrestiged(Simulator simReal, Simulator simHeadless)
    {
        var modes = new List<GameMode>();
        foreach (World world in simReal.allWorlds)
        {
            if (world.activeChallenge.doesUpdateInBg
                && world.activeChallenge.GetTotWaveToSave() < simHeadless.GetWorld(world.gameMode).activeChallenge.GetTotWave())
                modes.Add(world.gameMode);
        }

        return modes;
    }

    /// <summary>Lets the copy play the time away and credits the game with what it earned.</summary>
    public void EarnOffline(Simulator simReal, Simulator simHeadless, float dur)
    {
        float simTime = Math.Min(dur, LONGEST_SIMULATED_ABSENCE);
        float factor = Math.Max(1f, dur / LONGEST_SIMULATED_ABSENCE);
        long start = Stopwatch.GetTimestamp();
        simHeadless.ResetMerchantItems();
        if (simReal.compassDisabled)
            simHeadless.hasCompass = false;
        List<GameMode> cancelled = FindPrestiged(simReal, simHeadless);
        simHeadless.CalculateOffline(simTime, out Dictionary<GameMode, double> gold, out Dictionary<GameMode, int> waves);
        Log.Message("Offline earning simulation of " + simTime + " seconds took real seconds: " + Stopwatch.GetElapsedTime(start).TotalSeconds);
        MoveTimers(simReal, dur);
        if (dur <= SHORTEST_PAID_ABSENCE)
            return;
        foreach (GameMode mode in cancelled)
        {
            Log.Message("offline earning: there was a prestige, cancel all offline earnings");
            gold[mode] = 0;
            waves[mode] = 0;
        }

        simReal.AddOfflineGolds(gold, factor);
        if (!simReal.compassDisabled)
            simReal.AddOfflineTotWavesAdvances(waves);
    }
}
