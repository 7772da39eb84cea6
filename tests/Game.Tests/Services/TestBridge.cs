namespace Tests;

/// <summary>Always has a film, and counts how often it is shown.</summary>
internal sealed class TestBridge : IAdBridge
{
    public int shows;

    public void Init() { }
    public bool IsAdReady() => true;
    public void LoadAd() { }
    public void ShowAd() => shows++;
    public void Update() { }
    public void EnableCallbacks() { }
    public void DisableCallbacks() { }
}
