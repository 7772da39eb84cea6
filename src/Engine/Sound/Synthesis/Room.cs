namespace Engine.Sound;

/// <summary>The echo of a small kitchen.</summary>
internal static class Room
{
    private const float LIVELINESS = 0.74f;
    private const float DULLNESS = 0.45f;
    private static readonly int[] walls = [809, 911, 1039, 1171];
    private static readonly int[] corners = [163, 59];

    /// <summary>Seconds that the echo lasts.</summary>
    public const float TAIL = 0.5f;

    /// <param name="isLoop">The end then echoes into the start.</param>
    /// <param name="shift">Another number of samples for each ear.</param>
    public static void Add(float[] buffer, float share, bool isLoop, int shift)
    {
        float[] echo = new float[buffer.Length];
        foreach (int wall in walls)
            Reflect(buffer, echo, new float[wall + shift], isLoop);
        foreach (int corner in corners)
            Scatter(echo, new float[corner + shift]);
        for (int i = 0; i < buffer.Length; i++)
            buffer[i] += echo[i] * share * 0.5f;
    }

    private static void Reflect(float[] sound, float[] echo, float[] delay, bool isLoop)
    {
        float dull = 0f;
        int at = 0;
        for (int pass = isLoop ? 0 : 1; pass < 2; pass++)
        {
            for (int i = 0; i < sound.Length; i++)
            {
                float back = delay[at];
                dull = back + (dull - back) * DULLNESS;
                delay[at] = sound[i] + dull * LIVELINESS;
                at = at + 1 == delay.Length ? 0 : at + 1;
                if (pass == 1)
                    echo[i] += back;
            }
        }
    }

    private static void Scatter(float[] echo, float[] delay)
    {
        int at = 0;
        for (int i = 0; i < echo.Length; i++)
        {
            float back = delay[at];
            delay[at] = echo[i] + back * 0.5f;
            echo[i] = back - echo[i] * 0.5f;
            at = at + 1 == delay.Length ? 0 : at + 1;
        }
    }
}
