/*
 * Puts health, shield and time bars over units, and markers for the effects that work on them. A
 * view taken from a pool counts for one frame only, so these methods have to be called again in
 * each frame, between the pools' `OnPreFrame` and `OnPostFrame`. The fields `away` and `lift` are
 * added to the positions and must be right for the unit before a call. Effects are driven by
 * counters: from zero up the marker appears and stays, below zero it fades out, and past the
 * fade-out time no view is taken.
 */
using Engine.Rigs;
using Engine.Scene;

namespace Render;

// Bars above the heads, and markers of what works on a unit.
public partial class RenderManager
{
    /// <summary>
    /// Fixed depths, not taken from the unit's own Z: bars of one kind share a layer whoever they
    /// belong to, and the three kinds don't meet.
    /// </summary>
    private const float HEALTH_BAR_DEPTH = -0.5f;
    private const float SHIELD_BAR_DEPTH = -0.45f;
    private const float TIME_BAR_DEPTH = -0.4f;

    /// <summary>Shield and weapon bar lie above and below the health bar.</summary>
    private const float BAR_DISTANCE = 0.0125f;
    private const float BAR_FILL_OFFSET = 0.003f;

    private const float BUFF_FADE_IN = 0.3f;
    private const float BUFF_FADE_OUT = 0.2f;
    private const float BUFF_DEPTH = -0.0001f;
    private const float TRINKET_SCALE = 0.2f;

    /// <summary>Seconds until a hero has fallen and his ghost rises.</summary>
    private const float GHOST = 0.7f;

    public void PutShieldBar(UnitHealthy unit)
    {
        if (!unit.HasZeroShield())
            PutPlate(unit, (float)unit.shieldRatio, 1f, SHIELD_BAR_DEPTH, Scaler.colorShield);
    }

    public void PutTimeBar(Unit unit, float timeScale)
    {
        // A negative `timeScale` means no bar. The health test stops only units that have health;
        // others pass it. The width is set after `PutPlate`, because taking the view resets its
        // scale to one.
        if (timeScale >= 0f && unit is not UnitHealthy { healthRatio: <= 0 })
            PutPlate(unit, timeScale, -1f, TIME_BAR_DEPTH, Scaler.colorTime).ScaleX = unit.GetScaleHealthBar();
    }

    public void PutHealthBar(UnitHealthy unit, bool showTrinketIcon, float additionalScale)
    {
        // Who falls from the sky has no head yet to put a bar on.
        if (!unit.IsAlive() || away.Y > SKY)
            return;
        Node view = poolHealthBar.GetInstance();
        HealthBar bar = view.Get<HealthBar>()!;
        // The view may have served another unit a frame ago, so side, fill, colour and icon are
        // all set anew, the icon also when it is to be off.
        bar.SetSide(unit is Hero);
        bar.SetScale((float)unit.healthRatio);
        // A white flash after a hit: alpha is 0.85 at the moment of damage, 0.45 after 0.1 seconds
        // and 0 from about 0.21 on. `Math.Max` keeps it from going negative.
        bar.SetColor(1f, 1f, 1f, unit.lastDamage == null ? 0f : Math.Max(0f, 0.85f - 4f * unit.lastDamage.time));
        bar.trinket.Active = showTrinketIcon;
        view.LocalPosition = new Vector3(unit.pos.X + away.X, unit.pos.Y + lift + unit.GetHeight() * additionalScale + GetHackyJimBarLiftAmount(unit), HEALTH_BAR_DEPTH);
        view.Scale = new Vector3(unit.GetScaleHealthBar() * additionalScale, 1f, 1f);
    }

    /// <summary>
    /// Shield and time bars share this pool and differ by `side`: 1 puts the plate above the health
    /// bar's line, -1 below it, with the fill turned over and shifted the same way.
    /// </summary>
    private Node PutPlate(Unit unit, float ratio, float side, float depth, Engine.Drawing.Color color)
    {
        Node view = poolTimeBar.GetInstance();
        Scaler bar = view.Get<Scaler>()!;
        bar.SetScale(ratio);
        bar.coloredBar.Color = color;
        // The part that shows is the light one.
        bar.scaled.ScaleY = side;
        bar.scaled.LocalPosition = new Vector3(BarParts.LEFT, BAR_FILL_OFFSET * side, 0f);
        view.LocalPosition = new Vector3(unit.pos.X + away.X, unit.pos.Y + lift + unit.GetHeight() + GetHackyJimBarLiftAmount(unit) + BAR_DISTANCE * side, depth);
        return view;
    }

    /// <summary>Jim rises from his chair while he plays his ultimate, and his bars with him.</summary>
    public float GetHackyJimBarLiftAmount(Unit unit)
    {
        const float LIFT = 0.12f;
        // The lift follows the skill by fixed times: nothing for 0.4 seconds, up within 0.15,
        // held, then down while the time left goes from 0.9 to 0.75. At 0.475 seconds it is half
        // of `LIFT`, 0.06, and again with 0.825 left. The rise is tested first, so a skill shorter
        // than 1.45 seconds would jump from one slope to the other.
        if (unit.GetId() != HeroIds.JIM || unit is not Hero hero || !hero.IsUsingSkill() || hero.GetRunningSkillDataBase() is not SkillDataBaseBittersweet)
            return 0f;
        float time = hero.GetRunningSkillTime();
        float timeLeft = hero.GetActiveSkillDuration() - time;
        if (time < 0.4f)
            return 0f;
        if (time < 0.55f)
            return LIFT * (time - 0.4f) / 0.15f;
        if (timeLeft > 0.9f)
            return LIFT;
        return timeLeft > 0.75f ? LIFT * (timeLeft - 0.75f) / (0.9f - 0.75f) : 0f;
    }

    /// <summary>
    /// Grows from 0 to full over `durFadeIn`, and below zero shrinks back to 0 at `-durFadeOut`.
    /// With scale 1 and fades of 0.3 and 0.2, a time of 0.15 gives 0.5 and -0.05 gives 0.75. Times
    /// under `-durFadeOut` would turn the scale negative, so the callers here drop them first.
    /// </summary>
    public static float GetBuffScale(float unitScale, float time, float durFadeIn, float durFadeOut)
    {
        if (time < 0f)
            return unitScale * (time + durFadeOut) / durFadeOut;
        return time < durFadeIn ? unitScale * time / durFadeIn : unitScale;
    }

    public void RenderBuffs(UnitHealthy unit, float zOffset, float additionalScale)
    {
        float scale = unit.GetScaleBuffVisual() * additionalScale;
        float height = unit.GetHeight() * additionalScale;
        Vector3 pos = GameMath.ConvertToScreenSpace(unit.pos);
        pos.X += away.X;
        pos.Y += lift;
        Vector3 front = pos with { Z = pos.Z + zOffset + BUFF_DEPTH };
        // The dead get none of the markers further down, even if their counters still run. A hero
        // who is not reviving may get the ghost and the faster-revival marker; other units get
        // nothing.
        if (!unit.IsAlive())
        {
            if (unit is Hero hero && !hero.IsReviving())
            {
                // Time since the ghost began to rise, also used as its animation time. Dead for
                // 0.85 seconds gives 0.15, so the ghost stands at half size; it is full from 1
                // second on.
                float risen = hero.state == Hero.State.DEAD ? hero.inStateTimeCounter - GHOST : 0f;
                if (risen > 0f)
                {
                    SpineAnim ghost = Place(poolBuffDeath, pos with { Z = pos.Z + BUFF_DEPTH }, SpineAnimBuffDeath.anim, risen, true);
                    ghost.gameObject.Scale = new Vector3(Math.Min(1f, risen / BUFF_FADE_IN));
                }

                PutBuff(unit.buffTimeCounterReduceRevive, poolBuffReduceRevive, SpineAnimBuffReduceRevive.anim, front, 0.75f * height, scale);
            }

            return;
        }

        // Subtracting the negative `BUFF_DEPTH` puts this marker on the other side of the unit's
        // depth from those at `front`.
        PutBuff(unit.buffTimeCounterAttackFast, poolBuffAttackFast, SpineAnimBuffAttackFast.anim, pos with { Z = pos.Z + zOffset - BUFF_DEPTH }, 0f, scale);
        PutBuff(
            unit.buffTimeCounterAttackSlow, poolBuffAttackSlow, SpineAnimBuffAttackSlow.start, SpineAnimBuffAttackSlow.loop, SpineAnimBuffAttackSlow.end,
            SpineAnimBuffAttackSlow.DUR_FADE_IN, SpineAnimBuffAttackSlow.DUR_FADE_OUT, front, scale);
        // `PutBuff` returns null while the marker is off, hence the `?.`.
        PutBuff(unit.buffTimeCounterCritChance, poolBuffCritChance, SpineAnimBuffCritChance.anim, front, 0.6f * height, scale)?.SetAlpha(0.8f);
        PutBuff(unit.buffTimeCounterDamageAdd, poolBuffDamageAdd, SpineAnimBuffDamageAdd.anim, front, 0f, scale);
        PutBuff(unit.buffTimeCounterDamageDec, poolBuffDamageDec, SpineAnimBuffDamageDec.anim, front, 0f, scale);
        PutBuff(
            unit.buffTimeCounterDefenseless, poolBuffDefenseless, SpineAnimBuffDefenseless.start, SpineAnimBuffDefenseless.loop, SpineAnimBuffDefenseless.end,
            SpineAnimBuffDefenseless.DUR_FADE_IN, SpineAnimBuffDefenseless.DUR_FADE_OUT, front, scale);
        PutBuff(unit.buffTimeCounterHeathRegen, poolBuffHealthRegen, SpineAnimBuffHealthRegen.anim, front, 0f, scale);
        PutBuff(unit.buffTimeCounterImmunity, poolBuffImmunity, SpineAnimBuffImmunity.anim, front, 0f, scale);
        PutBuff(unit.buffTimeCounterShield, poolBuffShield, SpineAnimBuffShield.anim, front, 0f, scale);
        PutBuff(unit.buffTimeCounterStun, poolBuffStun, SpineAnimBuffStun.anim, front, 0.85f * height, scale);
        PutBuff(unit.buffTimeCounterMiss, poolBuffMiss, SpineAnimBuffMiss.anim, front, 0.7f * height, scale);
        PutBuff(unit.buffTimeCounterMark, poolBuffMark, SpineAnimBuffMark.anim, front, 0.85f * height, scale);
        PutBuff(unit.buffTimeCounterCritDamage, poolBuffCritDamage, SpineAnimBuffCritDamage.anim, front, 0.75f * height, scale);
        PutBuff(unit.buffTimeCounterDodgeChance, poolBuffDodgeChance, SpineAnimBuffDodgeChance.anim, front, 0f, scale);
        PutTrinket(unit, front, 1.2f * height, scale);
    }

    /// <summary>
    /// `lift` here is the height of the marker over `pos`, which already contains the field of that
    /// name.
    /// </summary>
    private static SpineAnim? PutBuff(float counter, RenderPoolSpineAnim pool, Animation animation, Vector3 pos, float lift, float scale)
    {
        if (counter <= -BUFF_FADE_OUT)
            return null;
        // The shift by the fade-out time keeps the animation time above zero while the marker
        // fades: a counter of -0.05 plays at 0.15.
        SpineAnim view = Place(pool, pos with { Y = pos.Y + lift }, animation, counter + BUFF_FADE_OUT, true);
        view.gameObject.Scale = new Vector3(GetBuffScale(scale, counter, BUFF_FADE_IN, BUFF_FADE_OUT));
        return view;
    }

    /// <summary>Markers that come and go with an animation of their own.</summary>
    private static void PutBuff(
        float counter, RenderPoolSpineAnim pool, Animation start, Animation loop, Animation end, float durFadeIn, float durFadeOut, Vector3 pos, float scale)
    {
        if (counter <= -durFadeOut)
            return;
        // Below zero the end clip plays, up to `durFadeIn` the start clip, and at exactly zero or
        // later the loop. The loop is not set back to its beginning: it takes over at the
        // counter's own value. The scale stays constant, as these clips do the fading.
        Animation animation = counter < 0f ? end : counter > 0f && counter < durFadeIn ? start : loop;
        Place(pool, pos, animation, MathF.Abs(counter), true).gameObject.Scale = new Vector3(scale);
    }

    private void PutTrinket(UnitHealthy unit, Vector3 pos, float lift, float scale)
    {
        float counter = unit.buffTimeCounterTrinket;
        // All is checked before a view is taken: the counter, that the unit is a hero with a
        // trinket, and that the trinket has a sprite. Leaving here uses up no container.
        if (counter <= -BUFF_FADE_OUT || unit is not Hero { trinket: { } trinket } || trinket.GetRenderSprite() is not { } sprite)
            return;
        SpriteRendererContainer view = poolBuffTrinketEffect.GetInstance();
        view.spriteRenderer.Picture = UiData.inst.Get(sprite);
        view.gameObject.LocalPosition = pos with { Y = pos.Y + lift };
        view.gameObject.Scale = new Vector3(GetBuffScale(scale, counter, BUFF_FADE_IN, BUFF_FADE_OUT) * TRINKET_SCALE);
    }
}
