/*
 * Draws the short-lived effects of the battle, the fire and lightning stretched between two
 * points, and the gathering of ice. For a VisualEffect the switch chooses pool, animation and
 * depth; the short form of Show fits the animation to the effect's duration, while Loop lets it
 * run at its own pace. Both lead to the long form of Show, which places and scales the view and
 * returns it, so that skin, tint or a further shift can be applied afterwards. Lined effects and
 * ice go to Place directly because they work out position and time themselves. An effect type
 * without a case throws.
 */
using Engine.Drawing;
using Engine.Rigs;

namespace Render;

public partial class RenderManager
{
    /// <summary>
    /// Puts an effect just in front of what stands at the same spot, as a smaller Z is nearer.
    /// NEARER or FARTHER comes on top of it and outweighs it.
    /// </summary>
    private const float EFFECT_DEPTH = -0.001f;
    private const float NEARER = -0.1f;
    private const float FARTHER = 0.1f;
    private const float LINE_DEPTH = -2f;
    private const float ICE_DEPTH = -10f;

    /// <summary>Squared; fire on something closer than this is a burst of its own.</summary>
    private const float FIRE_REACH = 0.05f;

    /// <summary>The blot swallows a body that lies on the ground; the figures' last poses vanish into its middle.</summary>
    private const float BLOT_HEIGHT = 0.15f;

    private const float SHORT_BOLT = 0.4f;
    private const float SHORTEST_BOLT = 0.24f;

    // The gathering of ice: an intro, a loop and an outro of a third of a second, at 30 frames a second.
    private const float ICE_INTRO = 1.1666666f;
    private const float ICE_LOOP = 1.1f;
    private const float ICE_OUTRO = 2.2666667f;
    private const float ICE_OUTRO_SHOWN = 1f / 3f;

    /// <summary>
    /// Full red with a fifth of green and blue, used to tell the second kind of thunderbolt from
    /// the first on the same rig.
    /// </summary>
    private static readonly Color purple = new(1f, 0.2f, 0.2f);

    public void Render(VisualEffect effect)
    {
        switch (effect.type)
        {
            case VisualEffect.Type.REVERSED_EXCALIBUR_MUD: Show(effect, poolSmoke, SpineAnimSmoke.anim); break;
            case VisualEffect.Type.BOMBERMAN_DINAMIT:
                // Skin indices 0 and 1 both give the first skin, 3 gives the third.
                Show(effect, poolBombermanExplosion, SpineAnimBombermanExplosion.anim, NEARER).SetSkin(Math.Max(effect.skinIndex - 1, 0));
                break;
            case VisualEffect.Type.DEREK_BOOK: Show(effect, poolDerekBookExplosion, SpineAnimDerekBookExplosion.anim, NEARER).SetSkin(0); break;
            case VisualEffect.Type.TOTEM_THUNDERBOLT: Show(effect, poolTotemThunderbolt, SpineAnimTotemThunderbolt.anim); break;
            case VisualEffect.Type.TOTEM_THUNDERBOLT_PURPLE: Show(effect, poolTotemThunderbolt, SpineAnimTotemThunderbolt.anim).SetColor(purple); break;
            case VisualEffect.Type.TOTEM_FIRE_SMOKE: Show(effect, poolTotemSmoke, SpineAnimTotemSmoke.anim); break;
            case VisualEffect.Type.MAGOLIES_PROJECTILE_EXPLOSION:
                Show(effect, poolMagoliesProjectileExplosion, SpineAnimMagoliesProjectileExplosion.anim);
                break;
            case VisualEffect.Type.GREEN_APPLE_EXPLOSION:
                // The index counts from 1 here, so 1 is the first skin; unlike the dynamite above
                // there is no lower bound, and the same goes for the bottle.
                Show(effect, poolGreenAppleExplosion, SpineAnimGreenAppleExplosion.anim, NEARER).SetSkin(effect.skinIndex - 1);
                break;
            case VisualEffect.Type.SAM_BOTTLE_EXPLOSION:
                Show(effect, poolSamBottleExplosion, SpineAnimSamBottleExplosion.anim, NEARER).SetSkin(effect.skinIndex - 1);
                break;
            case VisualEffect.Type.DUCK:
            case VisualEffect.Type.DUCK_CHARM:
                Show(effect, poolDuck, SpineAnimDuck.anim);
                break;
            case VisualEffect.Type.HIT: Show(effect, poolHitAnimation, SpineAnimHit.anim); break;
            case VisualEffect.Type.ENEMY_DEATH:
                SpineAnim blot = Show(effect, poolEnemyDeath, SpineAnimEnemyDeath.anim);
                // Here the index counts from 0 and picks a name, so it has to lie within
                // skinNames.
                blot.SetSkin(SpineAnimEnemyDeath.skinNames[effect.skinIndex]);
                // Added to the place that Show has already set, so it has to come after it. The
                // lift grows with the blot: 0.3 at a scale of 2.
                blot.gameObject.LocalPosition += new Vector3(0f, BLOT_HEIGHT * effect.scale, GetDepthOfFall());
                break;
            case VisualEffect.Type.TOTEM_EARTH_IMPACT: Show(effect, poolProjectileTotemEarthImpact, SpineAnimTotemEarthImpact.anim, FARTHER); break;
            case VisualEffect.Type.TOTEM_EARTH_TAP: Show(effect, poolProjectileTotemEarthTap, SpineAnimTotemEarthTap.anim, NEARER); break;
            case VisualEffect.Type.TOTEM_EARTH_TAP_DISABLE:
                Show(effect, poolProjectileTotemEarthTapDisable, SpineAnimTotemEarthTapDisable.anim, NEARER);
                break;
            case VisualEffect.Type.TOTEM_EARTH_STAR_IMPACT:
                Show(effect, poolProjectileTotemEarthStarfall, SpineAnimTotemEarthStarfall.animImpact, NEARER);
                break;
            case VisualEffect.Type.TAM_FLARE: Loop(effect, poolProjectileTamFlare, SpineAnimTamFlare.animLoop, FARTHER); break;
            // The animation changes in the course of the effect, and its depth brings it further
            // forward than NEARER does.
            case VisualEffect.Type.GOBLIN_SMOKE: Loop(effect, poolProjectileGoblinSmoke, GetGoblinSmoke(effect), -1f); break;
            case VisualEffect.Type.WARLOCK_SWARM: Show(effect, poolProjectileWarlockSwarm, SpineAnimWarlockSwarm.end, NEARER); break;
            default: throw new NotImplementedException("No view for the effect " + effect.type);
        }
    }

    /// <summary>Fire and lightning of the ring, drawn one unit long and stretched from the ring's spark to what it strikes.</summary>
    public void Render(VisualLinedEffect effect)
    {
        // These defaults suit fire that burns on the spot; lightning replaces the pool and is
        // stretched at any distance.
        RenderPoolSpineAnim pool = poolTotemFire;
        Animation animation;
        bool isStretched = false;
        switch (effect.type)
        {
            case VisualLinedEffect.Type.TOTEM_FIRE when effect.isWithoutEnemies:
                animation = SpineAnimTotemFire.animAttackNone;
                break;
            case VisualLinedEffect.Type.TOTEM_FIRE:
                // Compared as a square, so the limit is a distance of about 0.22.
                isStretched = GameMath.D2xy(effect.posStart, effect.posEnd) > FIRE_REACH;
                animation = isStretched ? SpineAnimTotemFire.animAttack : SpineAnimTotemFire.animAttackClose;
                break;
            case VisualLinedEffect.Type.TOTEM_LIGHTNING:
                pool = poolTotemLightning;
                isStretched = true;
                animation = SpineAnimTotemLightning.anim;
                break;
            default:
                throw new NotImplementedException("No view for the effect " + effect.type);
        }

        Vector3 start = GameMath.ConvertToScreenSpace(effect.posStart);
        // Both ends are capped at Edge, so that a line to something beyond it still ends there.
        // This has to happen before length and angle are measured.
        start.X = Math.Min(start.X, Edge);
        SpineAnim view = Place(pool, start with { Z = start.Z + LINE_DEPTH }, animation, animation.Duration * effect.time / effect.dur, false);
        if (!isStretched)
            return;
        // Aims a little above the struck point.
        Vector3 end = effect.posEnd + new Vector3(0f, 0.1f, 0f);
        end.X = Math.Min(end.X, Edge);
        // The art is one unit long, so the distance serves directly as the X scale: ends 3 apart
        // in X and 4 in Y give 5.
        float length = GameMath.Dxy(start, end);
        float height = 1f;
        if (effect.type == VisualLinedEffect.Type.TOTEM_LIGHTNING)
        {
            // A pressed bolt looks like a spring: short ones have a form of their own, and what is tapped itself is struck from above.
            bool isShort = length < SHORT_BOLT;
            view.SetSkin(SpineAnimTotemLightning.skins[isShort ? 1 : 0]);
            // The start is moved to 0.096 right of and 0.24 above the end, which makes the length
            // about 0.26 and the angle about -112 degrees. The view was placed at the old start
            // and must be moved too; start.Z is still without LINE_DEPTH, so the depth is not
            // added twice.
            if (length < SHORTEST_BOLT)
            {
                start = new Vector3(end.X + SHORTEST_BOLT * 0.4f, end.Y + SHORTEST_BOLT, start.Z);
                length = GameMath.Dxy(start, end);
                view.gameObject.LocalPosition = start with { Z = start.Z + LINE_DEPTH };
            }

            // Short bolts shrink evenly in both directions; from SHORT_BOLT on, length changes
            // while thickness stays.
            height = isShort ? length : 1f;
        }

        // The view sits at the start and turns about it towards the end; an end straight below
        // gives -90.
        view.gameObject.Rotation = MathF.Atan2(end.Y - start.Y, end.X - start.X) * DEGREES;
        view.gameObject.Scale = new Vector3(length, height, 1f);
    }

    public void RenderIceManaGather(World world)
    {
        // Another kind of totem, or none, draws nothing.
        if (world.totem is not TotemIce totem)
            return;
        // Counts up while ice is gathered. After the release it is read as negative, with its size
        // as the time gone by since.
        float time = totem.timeManaGather;
        // At the very release the time is 0, as it was at the start.
        if (!totem.isGatheringMana)
        {
            if (-time >= ICE_OUTRO_SHOWN)
                return;
            // Subtracting the negative time runs forward from the outro: -0.1 becomes about 2.37.
            // ICE_OUTRO equals intro plus loop, so the outro begins where the loop ends.
            time = ICE_OUTRO - time;
        }
        else if (time > ICE_INTRO)
        {
            // Past the intro the time wraps within the loop part: 3 becomes 1.1667 + 1.8333 % 1.1,
            // which is 1.9.
            time = ICE_INTRO + (time - ICE_INTRO) % ICE_LOOP;
        }

        // Not looped, since the time has already been folded into the right part of the one
        // animation.
        Place(poolIceManaGather, totem.posManaGather with { Z = ICE_DEPTH }, SpineAnimIceManaGather.anim, time, false);
    }

    /// <summary>
    /// Stretches or squeezes the animation to last exactly effect.dur: at 0.25 of 0.5, an animation
    /// of length 1 stands at 0.5. The duration must be above zero.
    /// </summary>
    private SpineAnim Show(VisualEffect effect, RenderPoolSpineAnim pool, Animation animation, float depth = 0f) =>
        Show(effect, pool, animation, animation.Duration * effect.time / effect.dur, false, depth);

    private void Loop(VisualEffect effect, RenderPoolSpineAnim pool, Animation animation, float depth) =>
        Show(effect, pool, animation, effect.time, true, depth);

    /// <summary>
    /// KeepInside alters X alone, so an effect near the border stays visible at its own height. A
    /// dirX of -1 mirrors the art, and the scale is set after Place so that it is the one that
    /// lasts.
    /// </summary>
    private SpineAnim Show(VisualEffect effect, RenderPoolSpineAnim pool, Animation animation, float time, bool loop, float depth)
    {
        Vector3 pos = GameMath.ConvertToScreenSpace(effect.pos);
        pos.X = KeepInside(pos.X);
        SpineAnim view = Place(pool, pos with { Z = pos.Z + EFFECT_DEPTH + depth }, animation, time, loop);
        view.gameObject.Scale = new Vector3(effect.scale * effect.dirX, effect.scale, 1f);
        return view;
    }

    /// <summary>
    /// The beginning is tested first and so wins when an effect is too short for both ends. With
    /// start and end 0.3 long and a duration of 1, the loop shows from just after 0.3 until 0.7.
    /// </summary>
    private static Animation GetGoblinSmoke(VisualEffect effect)
    {
        if (effect.time <= SpineAnimGoblinSmoke.start.Duration)
            return SpineAnimGoblinSmoke.start;
        return effect.dur - effect.time <= SpineAnimGoblinSmoke.end.Duration ? SpineAnimGoblinSmoke.end : SpineAnimGoblinSmoke.loop;
    }
}
