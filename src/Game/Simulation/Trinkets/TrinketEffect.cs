using System.Globalization;

namespace Simulation;

/// <summary>One effect of a trinket; while the trinket is worn it sits on the hero as a permanent buff.</summary>
public abstract class TrinketEffect(TrinketEffectRow row)
{
    public static readonly int LEVEL_COMMON = 0;
    public static readonly int LEVEL_UNCOMMON = 1;
    public static readonly int LEVEL_RARE = 2;
    public static readonly int LEVEL_EPIC = 3;
    public static readonly int LEVEL_LEGENDARY = 4;
    public static readonly int LEVEL_MYTHICAL = 5;

    public int level;

    // Screens ask for the same text in every frame.
    private (bool WithUpgrade, int Level, object Language, GameMath.NotationStyle Notation) descState;
    private string? desc;

    public string GetDebugName() => row.debugName;
    public float GetChanceWeight() => 1f;
    public TrinketEffectGroup GetGroup() => row.group;
    public int GetRarity() => row.rarity;
    public int GetMaxLevel() => row.maxLevel;
    public SpriteHandle[] GetSprites() => row.sprites;

    /// <param name="withUpgrade">Adds to each number what the next level changes.</param>
    /// <param name="lev">-1 for the effect's own level.</param>
    public string GetDesc(bool withUpgrade, int lev)
    {
        (bool, int, object, GameMath.NotationStyle) state = (withUpgrade, lev == -1 ? level : lev, LM.current, GameMath.NOTATION_STYLE);
        if (desc == null || descState != state)
        {
            descState = state;
            desc = Describe(withUpgrade);
        }

        return desc;
    }

    private string Describe(bool withUpgrade) =>
        Fill(number => Wuxe.csr(number.GetText(descState.Level)) + (withUpgrade && number.GetStepText() is { Length: > 0 } step ? Wuxe.csr(step) : ""));

    public string GetDescFirstWithoutColor() => Fill(number => number.GetText(0));

    private string Fill(Converter<TrinketNumber, object> getText) =>
        string.Format(CultureInfo.InvariantCulture, LM.Get(row.descKey), Array.ConvertAll(row.numbers, getText));

    /// <summary>Puts the effect on its wearer.</summary>
    public virtual void Apply(Hero hero) => AddPermanentBuff(hero, CreateBuff());

    protected static void AddPermanentBuff(Hero hero, BuffData buff)
    {
        buff.isPermenant = true;
        hero.AddBuff(buff, 0, false);
    }

    /// <summary>A new buff for the current level. Each wearer needs its own, since buffs keep their timers in it.</summary>
    protected abstract BuffData CreateBuff();

    /// <summary>A number of the description at the current level.</summary>
    protected double Number(int index) => row.numbers[index].GetValue(level);

    protected float Single(int index) => (float)Number(index);

    /// <summary>A new effect of the same kind.</summary>
    public TrinketEffect GetCopy()
    {
        var copy = (TrinketEffect)MemberwiseClone();
        copy.level = 0;
        return copy;
    }
}
