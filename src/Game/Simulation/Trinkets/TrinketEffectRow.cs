namespace Simulation;

/// <summary>What one kind of trinket effect is, apart from its buff.</summary>
public sealed class TrinketEffectRow(
    string debugName, TrinketEffectGroup group, int rarity, int maxLevel, string keyWord, int[] sprites, params TrinketNumber[] numbers)
{
    public readonly string debugName = debugName;
    public readonly TrinketEffectGroup group = group;
    public readonly int rarity = rarity;
    public readonly int maxLevel = maxLevel;
    public readonly string descKey = "TRINKET_EFFECT_" + keyWord;

    /// <summary>In the order of the description.</summary>
    public readonly TrinketNumber[] numbers = numbers;

    /// <summary>One to three beads, one icon or one hanger.</summary>
    public readonly SpriteHandle[] sprites = Array.ConvertAll(sprites, index => new SpriteHandle(GetSpriteTable(group), index));

    private static string GetSpriteTable(TrinketEffectGroup group) => group switch
    {
        TrinketEffectGroup.COMMON => "spriteTrinketBeads",
        TrinketEffectGroup.SPECIAL => "spriteTrinketIcons",
        _ => "spriteTrinketHangers",
    };
}
