using System.Runtime.InteropServices;

namespace Engine.Host;

/// <summary>Catches the system's wishes that the program end, so that it can end in order.</summary>
internal sealed class QuitSignals : IDisposable
{
    private readonly PosixSignalRegistration[] signals;
    private volatile bool isWanted;

    public QuitSignals()
    {
        signals =
        [
            PosixSignalRegistration.Create(PosixSignal.SIGTERM, Catch),
            PosixSignalRegistration.Create(PosixSignal.SIGINT, Catch),
            PosixSignalRegistration.Create(PosixSignal.SIGHUP, Catch)
        ];
    }

    public bool IsWanted => isWanted;

    public void Dispose()
    {
        foreach (PosixSignalRegistration signal in signals)
            signal.Dispose();
    }

    private void Catch(PosixSignalContext context)
    {
        context.Cancel = true;
        isWanted = true;
    }
}
