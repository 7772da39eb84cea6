using System.Collections;
using Engine.Host;

namespace Core;

/// <summary>
/// An asset that is loaded by its path when it is needed and let go when it was not used for a while. The owner
/// calls <see cref="CheckLifetime"/> from time to time. Nothing uses it.
/// </summary>
public abstract class DynamicLoadObject<T>(string path) where T : class
{
    private const float LIFETIME_AFTER_REQUEST = 5f;

    public readonly string path = path;

    /// <summary>Seconds without use until the asset is let go.</summary>
    public float lifetime = 60f;

    private T? obj;
    private double lastUseTime;

    public bool isReady { get; private set; }
    public bool isLoading { get; private set; }

    /// <summary>Reads the asset, wherever its kind is kept; none when there is none. May run on any thread.</summary>
    protected abstract T? Read(string pathWithoutExtension);

    protected virtual void Release(T asset) => (asset as IDisposable)?.Dispose();

    public void LoadObject()
    {
        if (!isReady)
            SetLoaded(Read(Path.ChangeExtension(path, null)));
    }

    /// <summary>Loads in the background, when that is not already happening.</summary>
    public FrameTask LoadAsync() => FrameTasks.Run(LoadInBackground());

    private IEnumerator LoadInBackground()
    {
        if (isReady || isLoading)
            yield break;
        isLoading = true;
        Task<T?> loading = Task.Run(() => Read(Path.ChangeExtension(path, null)));
        yield return Wait.For(loading);
        SetLoaded(loading.IsCompletedSuccessfully ? loading.Result : null);
    }

    private void SetLoaded(T? asset)
    {
        obj = asset;
        isReady = asset != null;
        isLoading = false;
    }

    public T? GetObject()
    {
        if (!isReady)
        {
            Log.Error("The object is not ready returning null");
            return null;
        }

        lastUseTime = Clock.UnscaledTime;
        return obj;
    }

    public T? LoadAndGetObject()
    {
        LoadObject();
        lastUseTime = Clock.UnscaledTime;
        return obj;
    }

    public void CheckLifetime()
    {
        if (Clock.UnscaledTime - lastUseTime > lifetime)
            Unload();
    }

    public void Unload()
    {
        if (obj != null)
            Release(obj);
        obj = null;
        isReady = false;
    }

    /// <summary>Lets the asset go soon after its last use.</summary>
    public void RequestUnloading() => lifetime = Math.Min(lifetime, LIFETIME_AFTER_REQUEST);
}
