using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Host;
using SDL;
using static SDL.SDL3;

namespace Engine.Sound;

/// <summary>
/// Mixes all voices for the sound device, on the device's own thread. Without a device the host moves its clock, so
/// that sounds end all the same.
/// </summary>
internal static unsafe class Mixer
{
    private const int BLOCK_FRAMES = 256;
    private const float CEILING = 0.97f;
    private const float RECOVERY = 0.02f;

    /// <summary>Seconds between two searches for a sound server, each of which takes some frames' time.</summary>
    private const double REST = 5;

    /// <summary>Seconds of silence until the device is let go.</summary>
    private const double LONGEST_SILENCE = 60;

    /// <summary>Milliseconds that a sound server may take. SDL waits minutes for one that hangs, and at the end for ever.</summary>
    private const int PATIENCE = 1000;

    private static readonly Lock gate = new();
    private static readonly List<Voice> voices = [];
    private static readonly float[] block = new float[BLOCK_FRAMES * 2];
    private static SDL_AudioStream* stream;
    private static Thread? server;
    private static double lastSearch;
    private static double silence;
    private static bool isResting;
    private static bool hasToldSilence;
    private static float master;
    private static float limit = 1f;

    /// <summary>Silence while nobody sees the game, apart from the listener's volume.</summary>
    public static bool IsMuted { get; set; }

    public static bool HasDevice => stream != null;

    /// <summary>Without a device, but somebody takes what is mixed, and wants it complete.</summary>
    public static bool IsRecording { get; set; }

    /// <summary>What the sounds of a recording took to make.</summary>
    public static TimeSpan TimeOfMaking { get; private set; }

    /// <summary>Seconds that were played.</summary>
    public static double Time { get; private set; }

    public static void Open()
    {
        // SDL's own 1024 let the music crackle while other programs keep the processors busy.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
        lastSearch = Time;
        CallServer(static () =>
        {
            if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
                OpenStream();
            if (stream != null || hasToldSilence)
                return;
            hasToldSilence = true;
            Log.Message("There is no sound device (" + SDL_GetError() + "); playing without sound.");
        });
    }

    /// <summary>Sounds begin where there was no device until now.</summary>
    public static void TakeNewDevice()
    {
        if (stream == null && !isResting)
            CallServer(OpenStream);
    }

    /// <summary>Sounds begin or go on where the sound server was started after the game, or anew. SDL by itself stays silent for good.</summary>
    public static void SearchServer()
    {
        // Other systems have no device only until one is plugged in, and SDL tells of that.
        if (!OperatingSystem.IsLinux() || isResting || (stream == null && Time < lastSearch + REST))
            return;
        int left;
        SDL_free(SDL_GetAudioPlaybackDevices(&left));
        if ((left > 0 && stream != null) || !Close())
            return;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        Open();
    }

    /// <summary>False where the sound server hangs: SDL can't be closed then.</summary>
    public static bool Close() => CallServer(static () =>
    {
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        stream = null;
    });

    /// <summary>Moves the clock of a mixer without a device. Who plays without sound gets one that rests: held open, it drains headphones and battery.</summary>
    public static void Advance(double seconds)
    {
        bool isSilent;
        lock (gate)
            isSilent = IsMuted || voices.Count == 0;
        silence = isSilent ? silence + seconds : 0;
        if (isResting && !isSilent && server?.IsAlive != true)
        {
            isResting = false;
            TakeNewDevice();

            // The server may have been started anew meanwhile.
            if (stream == null)
                SearchServer();
        }
        else if (stream != null && silence > LONGEST_SILENCE)
        {
            isResting = true;
            silence = 0;
            Close();
        }

        if (stream != null)
            return;
        lock (gate)
        {
            foreach (Voice voice in voices)
                voice.Skip(seconds);
            voices.RemoveAll(static voice => voice.HasEnded || voice.IsStopping);
            Time += seconds;
        }
    }

    public static void Start(Voice voice)
    {
        if (IsRecording)
        {
            long start = Stopwatch.GetTimestamp();
            voice.Sound.Prepare();
            TimeOfMaking += Stopwatch.GetElapsedTime(start);
        }
        else if (stream != null)
        {
            voice.Sound.Request();
        }

        lock (gate)
            voices.Add(voice);
    }

    /// <summary>Runs the change or question while no sound is being mixed.</summary>
    public static Lock.Scope Pause() => gate.EnterScope();

    /// <summary>Mixes the next samples, left and right in turn.</summary>
    public static void Mix(Span<float> sound)
    {
        lock (gate)
        {
            sound.Clear();
            foreach (Voice voice in voices)
                MixOrEnd(voice, sound);
            voices.RemoveAll(static voice => voice.HasEnded);
            Time += sound.Length / 2 / (double)Samples.RATE;
        }

        float goal = IsMuted ? 0f : AudioListener.Volume;
        float peak = 0f;
        foreach (float sample in sound)
            peak = MathF.Max(peak, MathF.Abs(sample));
        peak *= MathF.Max(goal, master);

        // Many sounds at once press all of them down together for a moment, which nobody hears, instead of distorting.
        limit = MathF.Min(peak * limit > CEILING ? CEILING / peak : 1f, limit + RECOVERY);
        float step = (goal - master) / sound.Length;
        for (int i = 0; i < sound.Length; i++)
            sound[i] = Math.Clamp(sound[i] * (master + step * i) * limit, -1f, 1f);
        master = goal;
    }

    private static void OpenStream()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Samples.RATE };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0);
        if (stream == null)
            return;
        hasToldSilence = false;
        SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Runs what may wait for the sound server. False when it takes too long: the game goes on, and so does the call.</summary>
    private static bool CallServer(ThreadStart call)
    {
        // Other systems have none.
        if (!OperatingSystem.IsLinux())
        {
            call();
            return true;
        }

        if (server?.IsAlive == true)
            return false;
        server = new Thread(call) { IsBackground = true, Name = "Sound server" };
        server.Start();
        return server.Join(PATIENCE);
    }

    /// <summary>A broken sound costs only itself. The device knows no errors of ours: the process would end.</summary>
    private static void MixOrEnd(Voice voice, Span<float> sound)
    {
        try
        {
            voice.Mix(sound);
        }
        catch (Exception e)
        {
            Log.Error(e);
            voice.HasEnded = true;
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint data, SDL_AudioStream* to, int wanted, int total)
    {
        fixed (float* start = block)
        {
            for (int bytes = block.Length * sizeof(float); wanted > 0; wanted -= bytes)
            {
                Mix(block);
                SDL_PutAudioStreamData(to, (nint)start, bytes);
            }
        }
    }
}
