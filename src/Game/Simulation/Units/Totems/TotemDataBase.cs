/*
 * Holds the text keys and level costs that the element definitions share; subclasses set the keys
 * in their constructors and each call looks the text up anew.
 */
namespace Simulation;

/// <summary>The definition of one element.</summary>
public class TotemDataBase : UnitDataBase
{
    /// <summary>Upgrades needed to finish each level.</summary>
    public static int[] LEVEL_XPS = CreateLevelXps();

    public string id;
    public string nameKey;
    public string descKey;
    protected string specialKey;

    public string GetName() => LM.Get(nameKey);

    public virtual string GetDesc() => LM.Get(descKey);

    protected string GetDescWithSpecial() => string.Format(LM.culture, LM.Get(descKey), LM.Get(specialKey));

    private static int[] CreateLevelXps()
    {
        int[] xps = new int[Totem.LEVEL_CAP + 3];
        // Indices 0 to LEVEL_CAP get 11; the two slots after them are set apart below.
        Array.Fill(xps, 11, 0, Totem.LEVEL_CAP + 1);
        xps[^2] = 9999999;
        xps[^1] = -1;
        return xps;
    }
}
