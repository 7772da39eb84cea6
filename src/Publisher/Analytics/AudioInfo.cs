using Engine.Drawing;
using Engine.Sound;

namespace com.Qyx.Wexa;

/// <summary>A clip under a key.</summary>
public class AudioInfo
{
    public string KeyAudio = "";
    public AudioClip? Source;
}

/// <summary>The icons of a switch for sound or music.</summary>
public class AudioReachedEventArgs : EventArgs
{
    public Picture? spriteOn, spriteOff;
}
