namespace com.Qyx.Wexa;

/// <summary>A behaviour that the scene must hold; the first one counts, and copies are left alone.</summary>
public abstract class ManualSingletonMono<T> : Behaviour where T : ManualSingletonMono<T>
{
    public static T? Instance { get; set; }

    protected abstract void Initialization();

    protected override void OnAwake()
    {
        if (Instance != null)
            return;
        Instance = (T)this;
        Initialization();
    }

    protected override void OnDestroy()
    {
        if (Instance == this)
            Instance = null;
    }
}
