/*
 * Draws pickups while they fall, lie and fly to their counters, and provides the ground shadow
 * that falling chests use too. Render picks a pool by the kind of drop, and for gold also by game
 * mode, then sets parent, place, scale and tail on the view. For power-ups PutPowerup also works
 * out the flight, since their goal is a timer of the interface. A drop that is neither flying nor
 * shown over a screen goes on to get its tumble and, through AddShadow, an entry in groundShadows.
 */
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

public partial class RenderManager
{
    private const float OVER_SCREENS_DEPTH = -120f;

    /// <summary>How much of its way to a counter the tail of a pickup covers.</summary>
    private const float TAIL_TIME = 0.09f;

    // Canvas units.
    private const float PICKUP_RADIUS = 17f;
    private const float SHADOW_HALVED_AT = 60f;

    /// <summary>Degrees for each unit above the ground.</summary>
    private const float TUMBLE = 900f;

    public void Render(Drop drop, GameMode mode)
    {
        if (drop.state is Drop.State.NON_EXISTENCE or Drop.State.COLLECTED)
            return;
        bool isFlying = drop.state == Drop.State.FLY_TO_INV;
        Vector3 pos = GameMath.ConvertToScreenSpace(drop.pos);
        // On its way to the counter it leaves the edge where it lay.
        pos.X = GameMath.Lerp(Squeeze(pos.X), pos.X, isFlying ? Math.Min(1f, drop.stateTime / drop.durFlyToInv) : 0f);
        // A flying drop brings its own depth offset; the others share the depth of falling things
        // with the blots of dead enemies.
        pos.Z += isFlying ? drop.zOffsetInventory : GetDepthOfFall();
        Node view;
        // Currencies keep this goal; the power-up cases overwrite it through the out argument. The
        // tail below depends on it.
        Vector3 target = drop.invPos;
        switch (drop)
        {
            case DropCurrency currency:
                RenderPoolGameObject[] pools = GetPools(currency.currencyType, mode);
                // The remainder fits the variation to however many looks there are: 7 among 3
                // pools takes pool 1.
                view = pools[drop.variation % pools.Length].GetInstance();
                break;
            case DropPowerupNonCritDamage:
                view = PutPowerup(poolDropPowerupCritChance, drop, UiManager.POS_POWERUP_CRIT_CHANCE_FLY, out target, ref pos);
                break;
            case Simulation.DropPowerupCooldown:
                view = PutPowerup(poolDropPowerupCooldown, drop, UiManager.POS_POWERUP_COOLDOWN_FLY, out target, ref pos);
                break;
            case Simulation.DropPowerupRevive:
                view = PutPowerup(poolDropPowerupRevive, drop, UiManager.POS_POWERUP_REVIVE_FLY, out target, ref pos);
                break;
            default:
                throw new NotImplementedException("No view for a " + drop.GetType().Name);
        }

        bool isOverScreen = drop.uiState != UiState.NONE;
        // Set on both branches, because a view reused from the pool may last have hung under the
        // other parent.
        view.Parent = isOverScreen ? _uiSceneRenderers : _sceneRenderers;
        view.LocalPosition = isOverScreen ? pos with { Z = OVER_SCREENS_DEPTH } : pos;
        view.Scale = new Vector3(drop.scale, drop.scale, 1f);
        // Points from the goal back to the start, so the tail trails behind. A flight of 0.9 would
        // give a tail of a tenth of the way.
        Vector3 way = (drop.startPos - target) * (TAIL_TIME / Drop.DUR_FLY_TO_INV);
        ((Pickup)view).Tail = isFlying ? new Vector2(way.X, way.Y) : Vector2.Zero;
        if (isFlying || isOverScreen)
            return;
        // Where it will land; a pickup tumbles on its way there and back up with every bounce.
        float height = drop.moveType == Drop.MoveType.VELOCITY ? Math.Max(0f, drop.pos.Y - drop.endPosY) : 0f;
        // The turn depends on height alone, so it is zero on landing: 0.1 above the ground is 90
        // degrees. The sign makes a pickup roll the way it moves, and one without sideways speed
        // does not turn.
        view.Rotation = height * TUMBLE * Math.Sign(-drop.vel.X);
        // Pickups are drawn around their middle.
        float radius = PICKUP_RADIUS * drop.scale;
        AddShadow(pos with { Y = pos.Y - radius / Sprite.ART_PER_UNIT }, height, radius);
    }

    /// <summary>
    /// Turns the timer's place into the scene's coordinates and, in flight, moves pos along a
    /// straight line towards it. The target is set in the other states as well, and pos must be
    /// changed before Render places the view.
    /// </summary>
    private Node PutPowerup(RenderPoolGameObject pool, Drop drop, Vector3 timer, out Vector3 target, ref Vector3 pos)
    {
        target = _scene.ToLocal(timer);
        if (drop.state == Drop.State.FLY_TO_INV)
            pos = GameMath.Lerp(pos, target, drop.stateTime / Drop.DUR_FLY_TO_INV);
        return pool.GetInstance();
    }

    /// <summary>
    /// The caller takes a remainder by the array's length, so an array returned here must not be
    /// empty.
    /// </summary>
    private RenderPoolGameObject[] GetPools(CurrencyType type, GameMode mode) => type switch
    {
        CurrencyType.GOLD => mode switch
        {
            GameMode.RIFT => poolsDropGoldSqr,
            GameMode.CRUSADE => poolsDropGoldTri,
            _ => poolsDropGold,
        },
        CurrencyType.SCRAPS => poolsDropScrap,
        CurrencyType.MYTHSTONES => poolsDropMythtone,
        CurrencyType.CREDITS => poolsDropCredit,
        CurrencyType.TOKENS => poolsDropToken,
        CurrencyType.AEONS => poolsDropAeon,
        CurrencyType.CANDY => poolsDropCandy,
        CurrencyType.TRINKET_BOX => poolsDropTrinketBox,
        _ => throw new NotImplementedException("No view for " + type),
    };

    /// <summary>On the ground below something that falls, smaller and fainter the higher it is.</summary>
    private void AddShadow(Vector3 pos, float height, float radius)
    {
        // At 60 canvas units up the shadow has half its size and strength, at 180 a quarter.
        // Height arrives in scene units, radius in canvas units, hence the conversion of the
        // former. It must not be negative.
        float share = 1f / (1f + height * Sprite.ART_PER_UNIT / SHADOW_HALVED_AT);
        radius *= share;
        groundShadows.Add(pos with { Y = pos.Y - height }, new SKRect(-radius, radius * -0.25f, radius, radius * 0.25f), share);
    }
}
