using Engine.Rigs;
using Engine.Widgets;

namespace Render;

// Blows of enemies without a shot: a little of what they fight with flies over to the hero whom they hit.
public partial class RenderManager
{
    /// <summary>Canvas units that an enemy reaches by himself; a boss reaches farther.</summary>
    private const float ENEMY_ARM = 300f;
    private const float BOSS_ARM = 420f;

    private const float FLING = 4f;

    /// <summary>Where it leaves the figure, in canvas units from the feet, y down.</summary>
    private static readonly Vector2 flung = new(-110f, -70f);

    private static FigurePose Swing(Enemy enemy, Animation attack)
    {
        if (enemy.data.dataBase.projectile == null && enemy.attackTarget is { } target
            && (enemy.pos.X - target.pos.X) * Sprite.ART_PER_UNIT > (enemy.IsBoss() ? BOSS_ARM : ENEMY_ARM))
            return Hurry(attack, SinceBlow(enemy), FLING, 0f);
        return Stretch(attack, enemy.timeCounterAttackActive / enemy.data.durAttackActive);
    }

    private static float SinceBlow(Enemy enemy) => (enemy.timeCounterAttackActive - enemy.data.timeDamage) * FPS;

    private void PutFarBlow(Enemy enemy, SpineAnim view, float scale)
    {
        float time = SinceBlow(enemy);
        if (time < -FLING || time >= BOUNCE || enemy.attackTarget is not { } target)
            return;
        Vector3 pos = view.gameObject.LocalPosition;
        Vector3 way = target.pos + target.GetProjectileTargetOffset() - pos;
        var flight = new Flight(flung * scale, new Vector2(way.X + GetShift(target), -way.Y) * Sprite.ART_PER_UNIT, 40f);
        float depth = GameMath.ConvertToScreenSpaceZ(MathF.Min(enemy.pos.Y, target.pos.Y)) - 0.0002f;
        PutShot(depth, view, poolsFlung[GetFlung(enemy)], flight, time, FLING, time * 35f);
    }

    /// <summary>Position among <see cref="RenderArchieve.Flung"/>.</summary>
    private static int GetFlung(Enemy enemy) => enemy.GetName() switch
    {
        "BANDIT" => 0,
        "WOLF" => 1,
        "SPIDER" => 2,
        "SEMI CORRUPTED HUMAN" => 3,
        "SEMI CORRUPTED ELF" => 4,
        "SEMI CORRUPTED DWARF" => 5,
        _ => 6,
    };
}
