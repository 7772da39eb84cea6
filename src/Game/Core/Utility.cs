using Engine.Drawing;

namespace Core;

/// <summary>Small helpers for lists, texts and colours.</summary>
public static partial class Utility
{
    // For what no player can profit from; the game's own streams stay untouched.
    public static Random rng = new();

    /// <summary>Sorts in place; equal elements keep their order.</summary>
    public static void BubbleSort<T>(List<T> list, Comparison<T> comparison)
    {
        for (int j = 1; j < list.Count; j++)
        {
            for (int i = 1; i <= list.Count - j; i++)
            {
                if (comparison(list[i - 1], list[i]) > 0)
                    (list[i - 1], list[i]) = (list[i], list[i - 1]);
            }
        }
    }

    public static void Shuffle<T>(List<T> list)
    {
        int k = list.Count;
        while (k > 1)
        {
            int r = rng.Next(k);
            k--;
            (list[r], list[k]) = (list[k], list[r]);
        }
    }

    /// <summary>Gives every position a random partner once, from the game's own unseeded stream.</summary>
    public static void SuffleList<T>(List<T> list)
    {
        for (int i = 0; i < list.Count; i++)
        {
            int r = GameMath.GetRandomInt(0, list.Count, GameMath.RandType.NoSeed);
            (list[r], list[i]) = (list[i], list[r]);
        }
    }

    public static T GetLastItem<T>(List<T> list) => list[list.Count - 1];

    public static List<T> GetEnumList<T>() where T : struct, Enum => [.. Enum.GetValues<T>()];

    public static string UppercaseFirst(string? str) =>
        string.IsNullOrEmpty(str) ? "" : char.ToUpperInvariant(str[0]) + str[1..].ToLowerInvariant();

    public static Color HexColor(string hex) => Color.FromHex(hex);

    /// <summary>The glow of an ultimate's button.</summary>
    public static Color GetUltiColor(HeroDataBase.UltiCatagory catagory) => catagory switch
    {
        HeroDataBase.UltiCatagory.GREEN => Color.FromBytes(125, 199, 20, 155),
        HeroDataBase.UltiCatagory.BLUE => Color.FromBytes(0, 158, 234, 155),
        HeroDataBase.UltiCatagory.ORANGE => Color.FromBytes(255, 137, 20, 155),
        HeroDataBase.UltiCatagory.RED => Color.FromBytes(249, 59, 18, 155),
        _ => Color.White,
    };
}
