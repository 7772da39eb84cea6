namespace SaveLoad;

/// <summary>What is left of the merchant items running in a world.</summary>
public class WorldMerchantUseState
{
    public float timeWarpTimeLeft;
    public float timeWarpSpeed;
    public float autoTapTimeLeft;
    public float powerUpTimeLeft;
    public double powerUpDamageFactorAdd;
    public float refresherOrbTimeLeft;
    public float refresherOrbSkillCoolFactor;
    public float goldBoostTimeLeft;

    /// <summary>The whole factor, despite the name.</summary>
    public double goldBoostFactorAdd;
    public float shieldTimeLeft;
    public float catalystTimeLeft;
    public float catalystProgressPercentage;
    public int numCharmSelectionAdd;
}
