using System.Diagnostics;

namespace DevTools;

/// <summary>The build's version, and switches for developers.</summary>
public static class Cheats
{
    public static float[] DEBUG_TIME_SCALES = [0.1f, 0.5f, 1f, 5f, 10f, 50f, 100f, 1000f];

    public static float timePassed;
    public static float timeScale = 1f;

    /// <summary>Keeps the rift and charm tutorials open when the others are finished at once.</summary>
    public static bool doNotFinishRiftTutorials;

    public static string version = "2.2.3";

    /// <summary>Cloud saves of older versions are ignored.</summary>
    public static string lastVersionToClearSave = "0.9.0";

    /// <summary>Seconds from the start of loading to the first frame.</summary>
    public static float totalLoadTime;

    public static Stopwatch stopwatch = new();
}
