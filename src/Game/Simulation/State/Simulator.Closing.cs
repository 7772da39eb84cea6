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
                dailyQuest?.OnCollectCandy(candies);
        }
    }

    // A rain of prizes ends a run. Its end cannot be waited for, so it comes now.
    private void CheckForRainingGloryBeforeCloseAndSave()
    {
        foreach (World world in allWorlds)
        {
            if (world.isRainingGlory)
                world.OnRainGloryComplete();
        }
    }
}
