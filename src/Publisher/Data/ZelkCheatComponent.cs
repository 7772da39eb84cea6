namespace com.Qyx.Wexa;

/// <summary>What the player's rewarded adverts have earned, and the share that is given back.</summary>
public class ZelkCheatComponent
{
    private const float SHARE_OF_USER = 0.15f;

    public int _countTotalGetReward;

    public float TotalMoneyReward { get; set; }
    public float TotalMoneyUserReceive { get; set; }

    public int CountTotalGetReward
    {
        get => _countTotalGetReward;
        set => _countTotalGetReward = value;
    }

    public void UpdateMoneyUserReceive(ERewardedAdNetwork adNetwork, string type, double amount)
    {
        _countTotalGetReward++;
        TotalMoneyReward += (float)amount;
        TotalMoneyUserReceive += SHARE_OF_USER * (float)amount;
    }
}
