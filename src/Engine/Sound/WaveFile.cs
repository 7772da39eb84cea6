/*
 * Moves sounds between wave files and memory. Read lets SDL load and convert a file to 16 bits, at
 * most two channels and the engine's rate, then Take copies each channel out of the interleaved
 * samples. Write puts down a plain 44 byte header and the samples, left and right in turn.
 */
using SDL;
using static SDL.SDL3;

namespace Engine.Sound;

/// <summary>Reads wave files of any kind and writes its own.</summary>
internal static unsafe class WaveFile
{
    private const int BYTES = sizeof(short);

    /// <summary>
    /// Decodes the whole file just to count its samples.
    /// </summary>
    public static float GetLength(string path) => Read(path).Count / (float)Samples.RATE;

    public static Samples Read(string path)
    {
        SDL_AudioSpec from, to;
        // Null from the start, so that the finally block can free them wherever reading stopped.
        byte* data = null, converted = null;
        uint size;
        int newSize = 0;
        try
        {
            if (!SDL_LoadWAV(path, &from, &data, &size))
                throw new InvalidDataException(path + " is no wave file: " + SDL_GetError());
            to = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = Math.Min(from.channels, 2), freq = Samples.RATE };
            if (!SDL_ConvertAudioSamples(&from, data, (int)size, &to, &converted, &newSize))
                throw new InvalidDataException(path + " cannot be converted: " + SDL_GetError());
            // This only looks at SDL's memory, which is freed on the way out, so the channels must
            // be copied before.
            var all = new ReadOnlySpan<short>(converted, newSize / BYTES);
            short[] left = Take(all, to.channels, 0);
            // One channel is shared as both sides; Write and Samples.Size recognise mono by that
            // same array.
            return new Samples(left, to.channels == 1 ? left : Take(all, to.channels, 1));
        }
        finally
        {
            SDL_free((nint)data);
            SDL_free((nint)converted);
        }
    }

    public static void Write(string path, Samples samples)
    {
        int channels = samples.Right == samples.Left ? 1 : 2;
        int size = samples.Count * channels * BYTES;
        using var writer = new BinaryWriter(File.Create(path));
        writer.Write("RIFF"u8);
        // The bytes that follow this field: 36 of header and the samples. A stereo second has
        // 32000 * 2 * 2 = 128000, so 128036.
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(Samples.RATE);
        writer.Write(Samples.RATE * channels * BYTES);
        writer.Write((short)(channels * BYTES));
        writer.Write((short)(8 * BYTES));
        writer.Write("data"u8);
        writer.Write(size);
        for (int i = 0; i < samples.Count; i++)
        {
            writer.Write(samples.Left[i]);
            if (channels == 2)
                writer.Write(samples.Right[i]);
        }
    }

    private static short[] Take(ReadOnlySpan<short> all, int channels, int channel)
    {
        short[] one = new short[all.Length / channels];
        for (int i = 0; i < one.Length; i++)
            one[i] = all[i * channels + channel];
        return one;
    }
}
