namespace Simulation;

/// <summary>One hit on its way; every hook it passes may change it in place.</summary>
public class Damage(double amount, bool isCrit = false, bool isDodged = false, bool isMissed = false, bool isUltraCrit = false)
{
    public double amount = amount;
    public bool isCrit = isCrit;
    public bool isUltraCrit = isUltraCrit;
    public bool isDodged = isDodged;
    public bool isMissed = isMissed;
    /// <summary>Not spread by chance.</summary>
    public bool isExact;
    /// <summary>Neither dodging nor invulnerability helps.</summary>
    public bool isPure;
    /// <summary>A share of it went on to somebody else, or it is that share: it is not shared again.</summary>
    public bool isMirrored;
    public bool dontShow;
    /// <summary>The amount is a share, and its number a percentage.</summary>
    public bool showAsPer;
    public DamageType type;
    /// <summary>The share that a block let through, or 0 without one.</summary>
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
