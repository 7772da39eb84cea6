namespace Ui;

/// <summary>Shows a look that was earned.</summary>
public class UiCommandSkinRevealed : UiCommand
{
    public int skinId;

    public override void Apply(Simulator sim)
    {
        SkinData? skin = sim.allSkins.Find(other => other.id == skinId);
        if (skin != null && skin.IsUnlockRequirementSatisfied(sim))
            skin.isRevealed = true;
    }
}
