/*
 * Unlocks content at once or sets the progress back by writing straight to the fields, with no
 * costs or conditions checked.
 */
namespace Simulation;

// Short cuts for developers; players never get here.
public partial class Simulator
{
    public void UnlockAllHeroes() => unlockedHeroIds = [.. allHeroes.ConvertAll(hero => hero.id)];
    public void UnlockAllTotems() => unlockedTotemIds = [.. allTotems.ConvertAll(totem => totem.id)];
    public void DEBUGchangeStage(int numStageChange) => activeWorld.DEBUGchangeStage(numStageChange);

    public void UnlockAllGears()
    {
        foreach (GearData data in allGears)
        {
            // Gear already bought keeps its level. Missing gear is added at the top level, which
            // is NUM_LEVELS - 1 because levels count from zero.
            if (!boughtGears.Exists(gear => gear.data == data))
                boughtGears.Add(new Gear(data, GearData.NUM_LEVELS - 1));
        }
    }

    /// <summary>Back to the beginning of the adventure, with the shop, the rifts and the options as they are.</summary>
    public void DEBUGReset()
    {
        mythstones.InitZero();
        allHeroes.ForEach(hero => hero.evolveLevel = 0);
        UnlockFirstTeam();
        newHeroIconSelectedHeroIds.Clear();
        boughtGears.Clear();
        artifacts.Clear();
        // Pins are positions in artifacts, so they have to go together with the list.
        artifactsPinned.Clear();
        numArtifactSlots = INITIAL_NUM_ARTIFACT_SLOTS;
        rerolledArtifact = null;
        rerolledArtifactIndex = -1;
        worldStandard.DEBUGreset();
        worldCrusade.DEBUGreset();
        SwitchGameMode(GameMode.STANDARD);
        isMerchantUnlocked = false;
        numPrestiges = 0;
        maxStagePrestigedAt = 0;
        // Comes after gear and artifacts are emptied, so that the totals lose their bonuses;
        // charms and mines still count.
        UpdateUniversalTotalBonus();
        MakeFreeLootpackDue(GameMath.GetNow());
    }
}
