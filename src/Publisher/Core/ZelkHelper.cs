/*
 * Stops a tween by killing it, and accepts null when there is none.
 */
using Engine.Motion;

namespace com.Qyx.Wexa;

public static class ZelkHelper
{
    public static void Reset(Tween? tween) => tween?.Kill();
}
