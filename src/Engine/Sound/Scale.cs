namespace Engine.Sound;

/// <summary>The five notes that everything in this world is tuned to: C D E G A.</summary>
internal static class Scale
{
    private const float C0 = 16.351598f;

    private static readonly int[] semitones = [0, 2, 4, 7, 9];

    /// <summary>The note of the scale that lies so many steps above the one nearest to a pitch.</summary>
    public static float Step(float pitch, int steps)
    {
        float semitone = 12f * MathF.Log2(pitch / C0);
        int place = (int)MathF.Floor(semitone / 12f) * semitones.Length;
        while (MathF.Abs(Semitone(place + 1) - semitone) < MathF.Abs(Semitone(place) - semitone))
            place++;
        return C0 * MathF.Pow(2f, Semitone(place + steps) / 12f);
    }

    private static int Semitone(int place)
    {
        int octave = (int)Math.Floor(place / (double)semitones.Length);
        return 12 * octave + semitones[place - octave * semitones.Length];
    }
}
