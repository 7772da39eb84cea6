namespace Core;

/// <summary>Number helpers that everything shares: geometry, rounding and the device time.</summary>
public static partial class GameMath
{
    public static float PowFloat(float x, float p) => MathF.Pow(x, p);
    public static double PowDouble(double x, double p) => Math.Pow(x, p);

    /// <summary>A whole power by repeated squaring; 1 for every power below 1.</summary>
    public static double PowInt(double x, int p)
    {
        double result = 1;
        while (p > 0)
        {
            if ((p & 1) != 0)
                result *= x;
            x *= x;
            p >>= 1;
        }

        return result;
    }

    public static int GetMaxInt(int a, int b) => Math.Max(a, b);
    public static int GetMinInt(int a, int b) => Math.Min(a, b);
    public static float GetMaxFloat(float a, float b) => a > b ? a : b;
    public static float GetMinFloat(float a, float b) => a < b ? a : b;
    public static double GetMaxDouble(double a, double b) => a > b ? a : b;
    public static double GetMinDouble(double a, double b) => a < b ? a : b;
    public static float Sin(float rad) => MathF.Sin(rad);
    public static float Cos(float rad) => MathF.Cos(rad);
    public static double FloorDouble(double x) => Math.Floor(x);
    public static double Round(double x) => Math.Round(x);
    public static int RoundDoubleToInt(double x) => (int)Math.Floor(x);
    public static int CeilToInt(float f) => (int)MathF.Ceiling(f);
    public static int RoundToInt(float f) => (int)MathF.Round(f);
    public static int FloorToInt(double v) => (int)Math.Floor(v);
    public static int Clamp(int value, int min, int max) => value < min ? min : value > max ? max : value;
    public static float Clamp(float value, float min, float max) => value < min ? min : value > max ? max : value;
    public static double Clamp(double value, double min, double max) => value < min ? min : value > max ? max : value;
    public static float D2xy(Vector3 a, Vector3 b) => (a.X - b.X) * (a.X - b.X) + (a.Y - b.Y) * (a.Y - b.Y);
    public static float Dxy(Vector3 a, Vector3 b) => MathF.Sqrt(D2xy(a, b));
    public static bool AreInsideRangeXY(Vector3 a, Vector3 b, float r2) => D2xy(a, b) <= r2;
    public static float D2(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b);
    public static float D(Vector3 a, Vector3 b) => MathF.Sqrt(D2(a, b));
    public static Vector3 Lerp(Vector3 a, Vector3 b, float ratio) => a + (b - a) * ratio;
    public static float Lerp(float a, float b, float ratio) => a + (b - a) * Clamp(ratio, 0f, 1f);
    public static DateTime GetNow() => DateTime.UtcNow;
    public static TimeSpan DeltaTime(DateTime time0, DateTime time1) => time0 - time1;
    public static double DeltaTimeInSecs(DateTime time0, DateTime time1) => (time0 - time1).TotalSeconds;
    public static Vector3 ConvertToScreenSpace(Vector3 simPos) => new(simPos.X, simPos.Y, simPos.Y / 100f);
    public static float ConvertToScreenSpaceZ(float y) => y / 100f;

    /// <summary>From pixels of the view, y upwards, to the battle scene: 0 in the middle, 2.66 units high at 9:16.</summary>
    public static Vector3 ConvertPointerPosToGameSpace(Vector3 pointerPos)
    {
        Engine.Scene.Stage stage = Main.instance.stage;
        return stage.World.ToLocal(stage.ToWorld(new Vector2(pointerPos.X, pointerPos.Y)));
    }
}
