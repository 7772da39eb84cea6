namespace Ui;

/// <summary>Buys a hero's look.</summary>
public class UiCommandBuyHeroSkin : UiCommand
{
    public int skinId;

    public override void Apply(Simulator sim)
    {
        if (!sim.allSkins.Exists(skin => skin.id == skinId))
            throw new EntryPointNotFoundException($"skin with id: {skinId} not found");
        sim.TryBuySkin(skinId);
    }
}
