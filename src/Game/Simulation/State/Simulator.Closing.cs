using Engine.Host;

namespace Simulation;

// What has to be settled before the last save.
public partial class Simulator
{
    public void PrepareForCloseAndSave()
    {
        CollectDropsImmidiately();
        CheckForRainingGloryBeforeCloseAndSave();
    }

    private void CollectDropsImmidiately()
    {
        foreach (World world in allWorlds)
        {
            world.CollectDropsImmidiately();
            CollectEarnings(world);
            int candies = (int)world.GetAndZeroEarnedCandy();
            if (candies > 0)
            {
                dailyQuest?.OnCollectCandy(candies);
            }
        }
    }

    // A rain of prizes ends a run. Its end cannot be waited for, so it comes now.
    private void CheckForRainingGloryBeforeCloseAndSave()
    {
        foreach (World world in allWorlds)
        {
            if (!world.isRainingGlory)
            {
                continue;
            }

            switch (world.gameMode)
            {
                case GameMode.STANDARD:
                    world.ResetPrestige();
                    break;
                case GameMode.CRUSADE:
                    world.SetupNextChallenge();
                    world.ResetPrestige();
                    break;
                case GameMode.RIFT:
                    world.activeChallenge.Reset();
                    if (world.advanceToNextRiftAfterRainGlory)
                    {
                        world.AdvanceToNextRiftChallenge();
                    }

                    Log.Warning("A prize rain ended early: " + world.gameMode);
                    world.ResetPrestige();
                    break;
                default:
                    throw new NotImplementedException(world.gameMode.ToString());
            }
        }
    }
}
