using Engine.Rigs;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

// Blows at somebody out of reach: the heroes keep their places, what they strike with does not.
// All times are frames since the blow fell, negative before; what flies has to arrive at 0.
public partial class RenderManager
{
    private const float FPS = Animation.FRAMES_PER_SECOND;

    /// <summary>Canvas units between a hero and whom his own arm still reaches.</summary>
    private const float ARM = 260f;

    /// <summary>How much of its speed an arm keeps while it waits for its weapon.</summary>
    private const float CREEP = 0.15f;

    private const float TONGS_OUT = 4f;
    private const float TONGS_TURN = 2f;
    private const float TONGS_HOME = 8f;

    /// <summary>From the hilt to where the blade touches.</summary>
    private const float BLADE = 116f;

    private const float THROW = 5f;
    private const float CAUGHT = 11f;
    private const float KETTLE_OUT = 4f;
    private const float KETTLE_HOME = 11f;

    /// <summary>From the end of its chain to its middle.</summary>
    private const float KETTLE = 60f;

    private const float TOSS = 5f;
    private const float SPLAT = 3f;
    private const float SHOT = 3f;
    private const float BOUNCE = 9f;

    private readonly System.Runtime.CompilerServices.ConditionalWeakTable<Hero, Aim> aims = [];

    private FigurePose Strike(Hero hero, Animation blow, float lead, float wait) => Strike(hero, blow, blow, lead, wait);

    /// <summary>A plain blow, or one whose arm is done some frames ahead, waits until some frames after the blow for what flies and ends in time.</summary>
    private FigurePose Strike(Hero hero, Animation near, Animation far, float lead, float wait)
    {
        if (!IsOutOfReach(hero, far, lead))
            return Attack(hero, near);
        return Hurry(far, SinceBlow(hero, far), lead, wait);
    }

    private static FigurePose Hurry(Animation blow, float frame, float lead, float wait)
    {
        float hit = blow.HitTime * FPS;
        float end = blow.Duration * FPS;
        float held = hit + (wait + lead) * CREEP;
        if (frame < -lead)
            frame = (hit + frame) * hit / (hit - lead);
        else if (frame < wait)
            frame = hit + (frame + lead) * CREEP;
        else
            frame = held + (frame - wait) * (end - held) / (end - hit - wait);
        return new FigurePose(blow, frame / FPS) { isFar = true };
    }

    /// <summary>Forward until the weapon leaves the hand, then backward: the arm is up again when the weapon returns.</summary>
    private FigurePose ThrowAndCatch(Hero hero, Animation blow)
    {
        if (!IsOutOfReach(hero, blow, THROW))
            return Attack(hero, blow);
        const float RAISED = 6f;
        float hit = blow.HitTime * FPS;
        float frame = SinceBlow(hero, blow);
        if (frame < -THROW)
            frame = (hit + frame) * hit / (hit - THROW);
        else if (frame < 1f)
            frame = hit;
        else if (frame < CAUGHT)
            frame = hit - RAISED * (frame - 1f) / (CAUGHT - 1f);
        else
            frame = (hit - RAISED) * MathF.Max(0f, 1f - (frame - CAUGHT) / (blow.Duration * FPS - hit - CAUGHT));
        return new FigurePose(blow, frame / FPS) { isFar = true };
    }

    private bool IsOutOfReach(Hero hero, Animation blow, float lead)
    {
        Vector2? way = null;
        if (hero.weapon.target is { } target)
        {
            Vector3 there = target.pos + target.GetProjectileTargetOffset() - hero.pos;
            // Who is hit outside the view falls at its edge.
            there.X = Math.Min(there.X + GetShift(target), Edge - hero.pos.X) - GetShift(hero);
            way = new Vector2(there.X, -there.Y) * Sprite.ART_PER_UNIT;
        }

        Aim aim = aims.GetOrCreateValue(hero);
        float leaveTime = blow.HitTime - lead / FPS;
        aim.Follow(way, hero.weapon.attackTime, leaveTime, ARM);
        if (hero.weapon.attackTime >= leaveTime && hero.weapon.target != null)
            Expose(hero.weapon.target);
        return aim.isFar;
    }

    private Vector2 GetAim(Hero hero) => aims.GetOrCreateValue(hero).way;

    private static float SinceBlow(Hero hero, Animation blow) => (hero.weapon.attackTime - blow.HitTime) * FPS;

    private void PutFarBlow(Hero hero, SpineAnim view, Animation blow)
    {
        float time = SinceBlow(hero, blow);
        switch (hero.GetId())
        {
            case HeroIds.HORATIO: PutTongs(hero, view, time); break;
            case HeroIds.THOUR when hero.IsUsingTempWeapon(): PutKettle(hero, view, time); break;
            case HeroIds.THOUR: PutMallet(hero, view, time); break;
            case HeroIds.VEXX: PutEmbers(hero, view, time); break;
            case HeroIds.JIM: PutNote(hero, view, time); break;
            case HeroIds.TAM: PutPepper(hero, view, time); break;
            default: throw new NotImplementedException("No far blow for " + hero.GetId());
        }
    }

    /// <summary>Horatio's blade rides on lazy tongs to the enemy and back.</summary>
    private void PutTongs(Hero hero, SpineAnim view, float time)
    {
        float share = time < 0f ? MathF.Pow(MathF.Max(0f, 1f + time / TONGS_OUT), 1.6f)
            : time < TONGS_TURN ? 1f
            : 1f - MathF.Pow(MathF.Min(1f, (time - TONGS_TURN) / (TONGS_HOME - TONGS_TURN)), 0.8f);
        if (share <= 0f)
            return;
        SKPoint hand = view.skeleton.PointOf(SpineAnimHoratio.hand);
        var from = new Vector2(hand.X + 10f, hand.Y);
        Vector2 way = GetAim(hero) - from;
        float reach = MathF.Max(0f, way.Length() - BLADE);
        float degrees = MathF.Atan2(way.Y, way.X) * DEGREES;
        var tongs = (Tongs)poolTongs.GetInstance();
        tongs.Set(from, degrees, reach * share, reach);
        Vector3 pos = view.gameObject.LocalPosition;
        tongs.LocalPosition = pos with { Z = pos.Z - 0.0001f };
        Vector2 end = from + Vector2.Normalize(way) * reach * share;
        if (time < 1f)
            PutSwoosh(hero, view, new Flight(from, end, 0f), 0f, 1f, 44f * share).LocalPosition = pos;
        Release(hero, view, poolHoratio, SpineAnimHoratio.weapon, end, degrees);
    }

    /// <summary>Thour's mallet flies there and returns to his hand.</summary>
    private void PutMallet(Hero hero, SpineAnim view, float time)
    {
        if (time < -THROW || time >= CAUGHT)
            return;
        SKPoint hand = view.skeleton.PointOf(SpineAnimThour.weapon);
        float held = view.skeleton.DegreesOf(SpineAnimThour.weapon);
        bool isComing = time > 1f;
        var flight = new Flight(new Vector2(hand.X, hand.Y) + GetMiddle(held), GetAim(hero) - new Vector2(20f, 6f), isComing ? 130f : 60f);
        float share = isComing ? 1f - (time - 1f) / (CAUGHT - 1f) : MathF.Min(1f, 1f + time / THROW);
        float tail = isComing ? MathF.Min(1f, share + 0.2f) : MathF.Max(0f, share - 0.4f);
        PutSwoosh(hero, view, flight, tail, share, 46f);
        float degrees = held + share * (isComing ? 450f : 360f);
        Release(hero, view, poolThour, SpineAnimThour.weapon, flight.At(share) - GetMiddle(degrees), degrees);
    }

    /// <summary>From the mallet's grip to the point about which it turns.</summary>
    private static Vector2 GetMiddle(float degrees)
    {
        const float GRIP = 48f;
        (float sin, float cos) = MathF.SinCos(degrees / DEGREES);
        return new Vector2(cos, sin) * GRIP;
    }

    /// <summary>In his rage the kettle leaves on a chain that has no end.</summary>
    private void PutKettle(Hero hero, SpineAnim view, float time)
    {
        if (time < -KETTLE_OUT || time >= KETTLE_HOME)
            return;
        float share = time < 0f ? 1f + time / KETTLE_OUT : time < 2f ? 1f : 1f - (time - 2f) / (KETTLE_HOME - 2f);
        if (time > 2f - KETTLE_OUT)
            view.skeleton.DropTrail();
        SKPoint held = view.skeleton.PointOf(SpineAnimThour.kettle);
        Vector2 from = new(held.X, held.Y);
        Vector2 way = GetAim(hero) - from;
        way -= Vector2.Normalize(way) * KETTLE;
        Vector2 at = from + way * share;
        var chain = (Chain)poolChain.GetInstance();
        // Slack on the way back.
        chain.Set(new Flight(from, at, time < 2f ? 0f : -40f * share));
        chain.LocalPosition = view.gameObject.LocalPosition with { Z = GetFlightDepth(hero) };
        float degrees = view.skeleton.DegreesOf(SpineAnimThour.kettle);
        Release(hero, view, poolThour, SpineAnimThour.kettle, at, degrees + (MathF.Atan2(way.Y, way.X) * DEGREES - degrees) * share);
    }

    /// <summary>Ida flings what glows in her pan.</summary>
    private void PutEmbers(Hero hero, SpineAnim view, float time)
    {
        if (time < -TOSS || time >= SPLAT)
            return;
        SKPoint pan = view.skeleton.PointOf(SpineAnimIda.embers);
        var flight = new Flight(new Vector2(pan.X, pan.Y), GetAim(hero), 50f);
        float share = MathF.Min(1f, 1f + time / TOSS);
        PutSwoosh(hero, view, flight, MathF.Max(0f, share - 0.5f), share, 50f * (1f - MathF.Max(0f, time) / SPLAT));
        Release(hero, view, poolIda, SpineAnimIda.embers, flight.At(share), share * 300f, time < 0f ? 1.2f : 1.2f + time * 0.25f);
    }

    /// <summary>Beau's notes hurt. They bounce off and fade.</summary>
    private void PutNote(Hero hero, SpineAnim view, float time)
    {
        if (time < -TOSS || time >= BOUNCE)
            return;
        SKPoint guitar = view.skeleton.PointOf(SpineAnimJim.weapon);
        var flight = new Flight(new Vector2(guitar.X, guitar.Y), GetAim(hero), 70f);
        PutShot(GetFlightDepth(hero), view, poolNote, flight, time, TOSS, 14f * MathF.Sin(time));
    }

    /// <summary>Salty's mill shoots pepper.</summary>
    private void PutPepper(Hero hero, SpineAnim view, float time)
    {
        if (time < -SHOT || time >= BOUNCE)
            return;
        SKPoint mill = view.skeleton.PointOf(SpineAnimTam.pepper);
        var flight = new Flight(new Vector2(mill.X, mill.Y), GetAim(hero), 0f);
        PutShot(GetFlightDepth(hero), view, poolPepper, flight, time, SHOT, time * 20f);
    }

    private void PutShot(float depth, SpineAnim view, RenderPoolGameObject pool, in Flight flight, float time, float lead, float degrees)
    {
        float share = MathF.Min(1f, 1f + time / lead);
        Vector2 at = flight.At(share);
        float gone = MathF.Max(0f, time) / BOUNCE;
        // Off whom it hit, up and back.
        at += new Vector2(MathF.CopySign(70f * gone, flight.From.X - flight.To.X), -110f * gone * (1.4f - gone));
        if (time < 1f)
            PutSwoosh(depth, view, flight, MathF.Max(0f, share - 0.5f), share, 34f);
        var shot = (Sprite)pool.GetInstance();
        shot.Color = Engine.Drawing.Color.White.WithAlpha(1f - gone * gone);
        Vector3 pos = view.gameObject.LocalPosition;
        shot.LocalPosition = new Vector3(pos.X + at.X / Sprite.ART_PER_UNIT, pos.Y - at.Y / Sprite.ART_PER_UNIT, depth - 0.0001f);
        shot.Rotation = degrees;
    }

    private Swoosh PutSwoosh(Hero hero, SpineAnim view, in Flight flight, float tail, float head, float width) =>
        PutSwoosh(GetFlightDepth(hero), view, flight, tail, head, width);

    private Swoosh PutSwoosh(float depth, SpineAnim view, in Flight flight, float tail, float head, float width)
    {
        var swoosh = (Swoosh)poolSwoosh.GetInstance();
        swoosh.Set(flight, tail, head, width);
        swoosh.LocalPosition = view.gameObject.LocalPosition with { Z = depth };
        return swoosh;
    }

    private static float GetFlightDepth(Hero hero) => GetFlightDepth(hero, hero.weapon.target ?? hero);

    /// <summary>Before whom it hits, and before comrades who stand farther away.</summary>
    private static float GetFlightDepth(Unit by, Unit target) => GameMath.ConvertToScreenSpaceZ(MathF.Min(by.pos.Y, target.pos.Y)) - 0.0002f;

    /// <summary>Takes a part out of a figure: a second view of the same one shows nothing else, so that all looks fit.</summary>
    private void Release(Hero hero, SpineAnim view, RenderPoolSpineAnim pool, in Part part, Vector2 at, float degrees, float size = 1f)
    {
        SpineAnim thing = pool.GetInstance();
        thing.SetAlpha(view.gameObject.Color.A);
        thing.SetSkin(hero.GetEquippedSkinIndex());
        thing.skeleton.Take(part, view.skeleton, at.X, at.Y, degrees, size);
        thing.gameObject.LocalPosition = view.gameObject.LocalPosition with { Z = GetFlightDepth(hero) - 0.0001f };
    }
}
