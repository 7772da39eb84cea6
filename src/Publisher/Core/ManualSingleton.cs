namespace com.Qyx.Wexa;

/// <summary>A plain object that there is one of, made when it is first asked for.</summary>
public abstract class ManualSingleton<T> where T : class, new()
{
    private static T? singleton;

    public static T instance => singleton ??= new T();
}
