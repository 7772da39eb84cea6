namespace Simulation;

/// <summary>The hero of the skin must have reached an evolve level.</summary>
public class SkinUnlockReqHeroLevel : SkinUnlockReq
{
    public int targetEvolveLevel;

    public override bool IsSatisfied(Simulator sim, SkinData skinData) => skinData.belongsTo.evolveLevel >= targetEvolveLevel;

    public override string GetReqString(bool reveal) => string.Format(
        LM.Get(reveal ? "SKIN_UNLOCK_REQ_EVOLVE_RE" : "SKIN_UNLOCK_REQ_EVOLVE_UN"),
        Wuxe.cs(LevelString(targetEvolveLevel), UiManager.colorHeroLevels[targetEvolveLevel - 1]));

    public static string LevelString(int level) => LM.Get(level switch
    {
        1 => "UI_LEVEL_COMMON",
        2 => "UI_LEVEL_UNCOMMON",
        3 => "UI_LEVEL_RARE",
        4 => "UI_LEVEL_EPIC",
        5 => "UI_LEVEL_LEGENDARY",
        6 => "UI_ARTIFACTS_MYTHICAL",
        _ => throw new NotImplementedException("No name for evolve level " + level),
    });
}
