using Engine.Rigs;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

// Blows of enemies without a shot: a little of what they fight with flies over to the hero whom they hit. Bosses and bats go there themselves.
public partial class RenderManager
{
    /// <summary>Canvas units that an enemy reaches by himself.</summary>
    private const float ENEMY_ARM = 300f;

    private const float FLING = 4f;

    // Frames of a leap: off, there, and home again; and home for whom something has stopped.
    private const float LEAP = 4f;
    private const float STAY = 2f;
    private const float HOME = 14f;
    private const float HURRY = 7f;

    /// <summary>Where it leaves the figure, in canvas units from the feet, y down.</summary>
    private static readonly Vector2 flung = new(-110f, -70f);

    /// <summary>From a hero's middle to where he is struck by hand.</summary>
    private static readonly Vector2 skin = new(50f, 0f);

    private static FigurePose Swing(Enemy enemy, Animation attack)
    {
        if (enemy.data.dataBase.projectile == null && enemy.attackTarget is { } target)
        {
            if (GetFlung(enemy) < 0)
                return Stretch(attack, enemy.timeCounterAttackActive / enemy.data.durAttackActive) with { isFar = true };
            if ((enemy.pos.X - target.pos.X) * Sprite.ART_PER_UNIT > ENEMY_ARM)
                return Hurry(attack, SinceBlow(enemy), FLING, -FLING);
        }

        return Stretch(attack, enemy.timeCounterAttackActive / enemy.data.durAttackActive);
    }

    private static float SinceBlow(Enemy enemy) => (enemy.timeCounterAttackActive - enemy.data.timeDamage) * FPS;

    private void PutFarBlow(Enemy enemy, SpineAnim view, float scale)
    {
        float time = SinceBlow(enemy);
        if (time < -FLING || time >= BOUNCE || enemy.attackTarget is not { } target)
            return;
        var flight = new Flight(flung * scale, GetWay(view.gameObject.LocalPosition, target), 40f);
        PutShot(GetFlightDepth(enemy, target), view, poolsFlung[GetFlung(enemy)], flight, time, FLING, time * 35f);
    }

    /// <summary>Takes a figure along until its weapon is where it hits; gives the share of the way.</summary>
    private float Leap(Enemy enemy, SpineAnim view, in FigurePose pose, float scale, ref Vector3 pos)
    {
        FigureMemory memory = memories.GetOrCreateValue(enemy);
        float leap = 0f;
        if (pose.isFar && enemy.attackTarget is { } target)
        {
            leap = GetLeap(SinceBlow(enemy));
            SKPoint reach = view.skeleton.Data.ReachOf(pose.animation!);
            Vector2 way = (GetWay(pos, target) + skin - new Vector2(reach.X, reach.Y) * scale) / Sprite.ART_PER_UNIT;
            memory.leapWay = new Vector3(way.X, -way.Y, GameMath.ConvertToScreenSpaceZ(target.pos.Y) - 0.0002f - pos.Z);
        }

        // Who falls or is stunned over there comes home all the same.
        leap = MathF.Max(leap, memory.leap - (float)(now - memory.leapTime) * FPS / HURRY);
        if (leap <= 0f)
            return 0f;
        (memory.leap, memory.leapTime) = (leap, now);
        pos += memory.leapWay * leap;
        return leap;
    }

    private static float GetLeap(float time)
    {
        if (time is < -LEAP or >= STAY + HOME)
            return 0f;
        float leap = time < 0f ? 1f + time / LEAP : 1f - Math.Clamp((time - STAY) / HOME, 0f, 1f);
        return leap * (time < 0f ? leap : leap * (3f - 2f * leap));
    }

    /// <summary>To the middle of a hero as he is drawn, in canvas units, y down.</summary>
    private Vector2 GetWay(Vector3 from, UnitHealthy target)
    {
        Vector3 way = target.pos + target.GetProjectileTargetOffset() - from;
        return new Vector2(way.X + GetShift(target), -way.Y) * Sprite.ART_PER_UNIT;
    }

    /// <summary>Position among <see cref="RenderArchieve.Flung"/>, or -1 for who goes there himself.</summary>
    private static int GetFlung(Enemy enemy) => enemy.GetName() switch
    {
        "BANDIT" => 0,
        "WOLF" => 1,
        "SPIDER" => 2,
        "SEMI CORRUPTED HUMAN" => 3,
        "SEMI CORRUPTED ELF" => 4,
        "SEMI CORRUPTED DWARF" => 5,
        _ => -1,
    };
}
