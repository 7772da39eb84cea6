namespace Simulation;

/// <summary>Marks a rift whose enemies are treasure chests.</summary>
public class RiftEffectTreasureChests : RiftEffect
{
    public override float difficultyFactor => 3f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_ENEMIES_ARE_TREASURE_CHESTS");
}
