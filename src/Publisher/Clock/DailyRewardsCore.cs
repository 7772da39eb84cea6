namespace com.Qyx.Wexa;

/// <summary>For a behaviour of the product that gives something every day: it starts <see cref="InitializeDate"/> and decides what to give.</summary>
public abstract class DailyRewardsCore<T> : Behaviour where T : DailyRewardsCore<T>, new()
{
    private static T? _instance;

    /// <summary>Whether the time could be had, and why not.</summary>
    public static Action<bool, string>? onInitialize;

    /// <summary>Its node outlives the rest of the scene.</summary>
    public bool isSingleton = true;

    public readonly WorldClockReader clock = new();

    public static T instance
    {
        get
        {
            if (_instance is { IsDestroyed: false })
                return _instance;
            _instance = Library.Root.Stage?.Root.Find<T>();
            if (_instance == null)
                Library.Root.Add(new Node(typeof(T).Name) { Behaviours = { (_instance = new T()) } });
            return _instance;
        }
    }

    public IEnumerator InitializeDate() => clock.InitializeDate();

    protected override void OnAwake()
    {
        if (isSingleton)
            Node.SetParent(Library.Root);
        if (_instance is { IsDestroyed: false } && _instance != this)
            Node.Destroy();
        else
            _instance = (T)this;
    }
}
