namespace Core;

public partial class Main
{
    public void EarnOffline(DateTime lastOfflineEarnedTime) => throw new NotImplementedException();
    public void EarnOffline(Simulator simReal, Simulator simHeadless, float dur) => throw new NotImplementedException();
}
