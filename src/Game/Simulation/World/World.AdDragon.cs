namespace Simulation;

public partial class World
{
    public enum AdDragonState
    {
        NONEXISTANCE = 0,
        IDLE = 1,
        WAIT_UI = 2,
        ACTIVATE = 3,
        ESCAPE = 4,
    }

    public const float AD_DRAGON_MAX_X = 0.7f;
    public const float AD_DRAGON_MIN_X = -0.7f;
    public const float AD_DRAGON_SPEED = 0.3f;
    public const float AD_DRAGON_TAP_R2 = 0.1f;
    public const float AD_DRAGON_TAP_R2_QUART = 0.033333335f;

    public AdDragonState adDragonState;
    public int adDragonReqMaxStage;
    public float adDragonWaitMin;
    public float adDragonWaitMax;
    public float adDragonWait;
    public float adDragonIdleDur;
    public float adDragonTimeCounter;
    public Vector3 adDragonPos;
    /// <summary>1 flying right, -1 flying left.</summary>
    public float adDragonDir;
    public bool hasJustActivatedAdDragon;
    public bool hasJustActivatedCurencyDragon;
    public bool showAdOffer;
    public CurrencyType adRewardCurrencyType;
    public double adRewardAmount;
}
