namespace Ui;

/// <summary>Notes that a new look was looked at.</summary>
public class UiCommandSkinSelected : UiCommand
{
    public int skinId;

    public override void Apply(Simulator sim)
    {
        SkinData? skin = sim.allSkins.Find(other => other.id == skinId);
        if (skin != null && skin.IsUnlockRequirementSatisfied(sim))
            skin.isNew = false;
    }
}
