using System.Numerics;
using System.Runtime.ExceptionServices;
using Engine.Drawing;
using Engine.Scene;

namespace Engine.Motion;

/// <summary>All tweens that play, and tweens of any value. The game moves them on by hand, once a frame.</summary>
public static class Tweens
{
    private static readonly List<Tween> playing = [];

    /// <summary>Moves everything on, by the game's time or, where a tween wants it, by the real one.</summary>
    public static void Advance(float dt, float unscaledDt)
    {
        Exception? error = null;
        // Tweens that callbacks start begin in the next frame.
        for (int i = 0, count = playing.Count; i < count; i++)
        {
            Tween tween = playing[i];
            if (tween.Target is Node { IsDestroyed: true } or Behaviour { IsDestroyed: true })
                tween.Kill();
            if (!tween.IsPlaying)
                continue;
            try
            {
                tween.Advance(tween.Unscaled ? unscaledDt : dt);
            }
            catch (Exception e)
            {
                // It may fail anew in every frame, and must not hold up those behind it.
                error ??= e;
            }
        }
        playing.RemoveAll(static tween => !tween.IsPlaying);
        if (error != null)
            ExceptionDispatchInfo.Throw(error);
    }

    public static EasedTween To(Func<float> get, Action<float> set, float end, float duration) =>
        Begin(new ValueTween<float>(get, set, end, float.Lerp, static (a, b) => MathF.Abs(b - a)), duration);

    public static EasedTween To(Func<double> get, Action<double> set, double end, float duration) =>
        Begin(new ValueTween<double>(get, set, end, static (a, b, t) => a + (b - a) * t, static (a, b) => (float)Math.Abs(b - a)), duration);

    public static EasedTween To(Func<int> get, Action<int> set, int end, float duration) =>
        Begin(new ValueTween<int>(get, set, end, static (a, b, t) => (int)MathF.Round(a + (b - a) * t), static (a, b) => Math.Abs(b - a)), duration);

    public static EasedTween To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float duration) =>
        Begin(new ValueTween<Vector2>(get, set, end, Vector2.Lerp, Vector2.Distance), duration);

    public static EasedTween To(Func<Vector3> get, Action<Vector3> set, Vector3 end, float duration) =>
        Begin(new ValueTween<Vector3>(get, set, end, Vector3.Lerp, Vector3.Distance), duration);

    public static EasedTween To(Func<Color> get, Action<Color> set, Color end, float duration) =>
        Begin(new ValueTween<Color>(get, set, end, Color.Lerp), duration);

    /// <summary>Out by the strength, back beyond the start (by a share of it, the elasticity), and so on, ever weaker.</summary>
    /// <param name="vibrato">Swings a second.</param>
    public static EasedTween Punch(Func<Vector3> get, Action<Vector3> set, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1)
    {
        var knots = new Vector3[Knots(duration, vibrato) + 1];
        for (int i = 1; i < knots.Length - 1; i++)
            knots[i] = strength * ((i % 2 == 1 ? 1 : -elasticity) * (knots.Length - i) / (knots.Length - 1f));
        return Begin(new SwingTween(get, set, (start, t) => start + Between(knots, t)), duration);
    }

    /// <summary>To and fro in changing directions.</summary>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="randomness">How far a swing may turn from the opposite direction, in degrees.</param>
    public static EasedTween Shake(Func<Vector3> get, Action<Vector3> set, Vector3 strength, float duration, int vibrato = 10, float randomness = 90, bool fadeOut = true)
    {
        var knots = new Vector3[Knots(duration, vibrato) + 1];
        float angle = Random.Shared.NextSingle() * 360;
        for (int i = 1; i < knots.Length - 1; i++)
        {
            (float sin, float cos) = MathF.SinCos(angle * (MathF.PI / 180));
            knots[i] = strength * new Vector3(cos, sin, 0) * (fadeOut ? (knots.Length - i) / (knots.Length - 1f) : 1);
            angle += 180 + (Random.Shared.NextSingle() * 2 - 1) * randomness;
        }
        return Begin(new SwingTween(get, set, (start, t) => start + Between(knots, t)), duration);
    }

    /// <summary>To the end in one or more leaps.</summary>
    public static EasedTween Jump(Func<Vector3> get, Action<Vector3> set, Vector3 end, float height, int jumps, float duration) =>
        Begin(new SwingTween(get, set, (start, t) =>
        {
            float leap = t >= 1 ? 1 : t * jumps % 1;
            return Vector3.Lerp(start, end, t) + Vector3.UnitY * (height * 4 * leap * (1 - leap));
        }), duration);

    /// <summary>Kills everything that plays for this target or under this id; answers how many.</summary>
    public static int Kill(object targetOrId, bool complete = false)
    {
        int killed = 0;
        for (int i = 0, count = playing.Count; i < count; i++)
        {
            if (!playing[i].IsPlaying || !Fits(playing[i], targetOrId))
                continue;
            playing[i].Kill(complete);
            killed++;
        }
        return killed;
    }

    /// <summary>Sends what plays for this target or under this id back to its start; answers whether there was any.</summary>
    public static bool Restart(object targetOrId)
    {
        bool any = false;
        for (int i = 0, count = playing.Count; i < count; i++)
        {
            if (!playing[i].IsPlaying || !Fits(playing[i], targetOrId))
                continue;
            playing[i].Restart();
            any = true;
        }
        return any;
    }

    public static bool IsPlaying(object targetOrId)
    {
        foreach (Tween tween in playing)
            if (tween.IsPlaying && Fits(tween, targetOrId))
                return true;
        return false;
    }

    internal static void List(Tween tween)
    {
        if (!playing.Contains(tween))
            playing.Add(tween);
    }

    private static EasedTween Begin(EasedTween tween, float duration)
    {
        tween.Duration = duration;
        tween.Play();
        return tween;
    }

    private static bool Fits(Tween tween, object targetOrId) => ReferenceEquals(tween.Target, targetOrId) || targetOrId.Equals(tween.Id);

    private static int Knots(float duration, int vibrato) => Math.Max(2, (int)MathF.Round(vibrato * duration));

    private static Vector3 Between(Vector3[] knots, float t)
    {
        float place = Math.Clamp(t, 0, 1) * (knots.Length - 1);
        int index = Math.Min((int)place, knots.Length - 2);
        float part = place - index;
        return Vector3.Lerp(knots[index], knots[index + 1], part * part * (3 - 2 * part));
    }
}
