namespace com.Qyx.Wexa;

/// <summary>A plain object that there is one of, made with its class.</summary>
public abstract class Singleton<T> where T : class, new()
{
    private static readonly T singleton = new();

    public static T instance => singleton;
}
