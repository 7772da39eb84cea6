namespace Simulation;

/// <summary>One hit on its way; every hook it passes may change it in place.</summary>
public class Damage(double amount, bool isCrit = false, bool isDodged = false, bool isMissed = false, bool isUltraCrit = false)
{
    public double amount = amount;
    public bool isCrit = isCrit;
    public bool isUltraCrit = isUltraCrit;
    public bool isDodged = isDodged;
    public bool isMissed = isMissed;
    public bool isExact;
    public bool isPure;
    public bool isMirrored;
    public bool dontShow;
    public bool showAsPer;
    public DamageType type;
    public double blockFactor;

    /// <summary>The hit itself; how it was shown or mirrored is not copied.</summary>
    public Damage GetCopy() => new(amount, isCrit, isDodged, isMissed, isUltraCrit)
    {
        isExact = isExact,
        isPure = isPure,
        blockFactor = blockFactor,
        type = type,
    };
}
