namespace com.Qyx.Wexa;

/// <summary>A behaviour that there is one of: found in the scene, or made when somebody asks for it.</summary>
public abstract class SingletonMono<T> : Behaviour where T : SingletonMono<T>, new()
{
    private static T? singleton;

    public static T Instance
    {
        get
        {
            if (IsInstanceValid())
                return singleton!;
            singleton = Library.Root.Stage?.Root.Find<T>();
            if (singleton == null)
                Library.Root.Add(new Node("[@" + typeof(T).Name + "]") { Behaviours = { (singleton = new T()) } });
            return singleton;
        }
    }

    public static bool IsInstanceValid() => singleton is { IsDestroyed: false };
}
