using Engine.Rigs;

namespace Render;

// Where things are drawn. The model's places reach beyond the view; whoever is hit or falls there, and what that leaves, is shown within it.
public partial class RenderManager
{
    /// <summary>Between the edge of the view and who stands or lies beside it, in units of the battle.</summary>
    private const float MARGIN = 0.23f;

    /// <summary>Heroes stand closer to it, but lie longer than they stand wide.</summary>
    private const float HERO_MARGIN = 0.2f;
    private const float FALLEN_MARGIN = 0.07f;
    private const float FALL = 0.4f;

    /// <summary>Seconds in which somebody who is hit outside stumbles into the view.</summary>
    private const float STUMBLE = 0.12f;

    /// <summary>Pickups beyond this share of the view are pressed together towards its edge.</summary>
    private const float FREE_SHARE = 0.7f;

    /// <summary>Seconds after a boss's fall in which what he dropped still shines before the dark.</summary>
    private const double BOSS_SHINES = 2.5;

    private double now;
    private double bossFallTime = double.NegativeInfinity;

    /// <summary>When a falling boss hits the ground.</summary>
    private double thudTime = double.NegativeInfinity;

    private float HalfView => mainCam.Canvas.Width / 2f / mainCam.CanvasPerUnit;

    private float Edge => HalfView - MARGIN;

    /// <summary>Heroes cast at nobody when a boss falls, so the dark would hide the best moment.</summary>
    private float GetDepthOfFall() => now - bossFallTime is >= 0.0 and < BOSS_SHINES ? BLACK_CURTAIN_HERO_Z_ADD : 0f;

    private void FollowTime(World world)
    {
        now = world.timeSinceStartup;
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsBoss() && enemies[i].state == Enemy.State.DEAD)
                bossFallTime = now;
        }
    }

    /// <summary>How far beside his place a unit is drawn.</summary>
    private float GetShift(Unit? unit) => unit switch
    {
        Hero hero => Math.Max(0f, HERO_MARGIN + FALLEN_MARGIN * GetFallenShare(hero) - HalfView - hero.pos.X),
        Enemy enemy when !enemy.IsBoss() => GetShownX(enemy) - enemy.pos.X,
        _ => 0f,
    };

    /// <summary>Grows with the fall and goes again with the rise.</summary>
    private static float GetFallenShare(Hero hero) => hero.state == Hero.State.DEAD
        ? GameMath.Clamp(MathF.Min(hero.inStateTimeCounter, hero.GetTillReviveTime()) / FALL, 0f, 1f)
        : 0f;

    private float GetShownX(Enemy enemy)
    {
        float x = enemy.pos.X - Math.Max(0f, enemy.posSpawnEnd.X - Edge);
        if (x <= Edge)
            return x;
        FigureMemory memory = memories.GetOrCreateValue(enemy);
        if (!enemy.IsAlive() || enemy.lastDamage != null)
            Expose(enemy);
        if (memory.struckTime == null)
            return x;
        float share = GameMath.Clamp((float)(now - memory.struckTime.Value) / STUMBLE, 0f, 1f);
        // Half of him is there at once.
        return Edge + (Math.Min(x, HalfView) - Edge) * (1f - share) * (1f - share);
    }

    /// <summary>Some are thrown far when they fall, and lie longer than they stood wide.</summary>
    private float GetLyingX(Enemy fallen, Rig figure, float x, float scale)
    {
        x = Math.Min(x, Edge - figure.Shadow.MidX * scale);
        // Not more, for what flies away from them has to leave.
        float outside = Math.Clamp(x + figure.Measure().Right * scale - HalfView, 0f, FALLEN_MARGIN);
        return x - outside * Math.Min(1f, fallen.inStateTimeCounter / FALL);
    }

    /// <summary>Brings somebody into the view who is hit outside, or will be when what flies at him arrives.</summary>
    private void Expose(UnitHealthy unit) => memories.GetOrCreateValue(unit).struckTime ??= now;

    /// <summary>What hits somebody is seen where he is drawn.</summary>
    private float KeepInside(float x) => Math.Clamp(x, HERO_MARGIN - HalfView, Edge);

    private float Squeeze(float x)
    {
        float free = HalfView * FREE_SHARE;
        float rest = HalfView * (0.95f - FREE_SHARE);
        float over = MathF.Abs(x) - free;
        return over <= 0f ? x : MathF.CopySign(free + rest * (1f - MathF.Exp(-over / rest)), x);
    }
}
