namespace com.Qyx.Wexa;

/// <summary>A behaviour that registers itself and lives until the program ends; later copies remove themselves.</summary>
public abstract class SingletonMonoDontDestroy<T> : Behaviour where T : SingletonMonoDontDestroy<T>
{
    private static T? registered;

    public static T? Instance
    {
        get => registered is { IsDestroyed: false } ? registered : null;
        set => registered = value;
    }

    protected abstract void Initialization();

    protected override void OnAwake()
    {
        if (Instance != null)
        {
            Node.Destroy();
            return;
        }

        Instance = (T)this;
        Node.SetParent(Library.Root);
        Initialization();
    }
}
