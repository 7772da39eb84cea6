using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class ButtonSkillAnim
{
    private const float BADGE_SIZE = 108f;
    private const float ICON_SIZE = 86f;

    public ButtonSkillAnim()
    {
        spriteActive = Pictures.Get("screens/hud#skill-active");
        spriteCooldown = Pictures.Get("screens/hud#skill-cooldown");
        spriteHeroDead = Pictures.Get("screens/hud#skill-dead");
        spriteLocked = Pictures.Get("screens/hud#skill-locked");
        spritesBadge = [.. new[] { "green", "blue", "orange", "red" }.Select(color => Pictures.Get("icons/skills-1#frame-ultimate-" + color))];
        textColorCooldown = Color.FromHex("FFE08A");
        textColorDead = Color.FromHex("FF9A8A");
        pulseCurve = new Curve((0f, 1f), (0.35f, 1.16f), (0.7f, 1f), (1f, 1f)) { Wrap = Wrap.Loop };
        prefabRechargeBuff = static () =>
        {
            var figure = new Figure("SkillBoost");
            figure.Play("animation", loop: true);
            return figure;
        };

        Image socket = Placing.Decor("screens/hud#skill-socket");
        var touched = new Image((Picture?)null) { Name = "Skill", Size = new(112f, 112f) };
        touched.Behaviours.Add(this);
        touched.Behaviours.Add(new GameButton { raycastTarget = touched, graphicTarget = socket, allowColorChangeInteractable = false });
        touched.Add(
            imageShadow = Placing.Decor("screens/hud#skill-shadow"),
            socket,
            imageBadge = new Image(spritesBadge[0]) { Size = new(BADGE_SIZE, BADGE_SIZE), HitTarget = false },
            imageSkillIcon = new Image((Picture?)null) { Size = new(ICON_SIZE, ICON_SIZE), HitTarget = false },
            imageCooldownCircle = new Image(spriteCooldown) { HitTarget = false },
            autoActive1Parent = HalfRing(Fill.Clockwise, out spriteHalfAutoActive1),
            autoActive2Parent = HalfRing(Fill.CounterClockwise, out spriteHalfAutoActive2),
            imageLocked = new Image(spriteLocked) { HitTarget = false },
            imageCooldownAnimatedCircle = new Image("screens/hud#skill-progress") { Fill = Fill.Clockwise, HitTarget = false },
            imageToggleOffCross = new Image("icons/interface#imageToggleOffCross") { Size = new(74f, 74f), HitTarget = false },
            imageActiveSkill = Placing.Decor("screens/hud#skill-flash"),
            text = new Label("", TextStyles.Price with { FontSize = 36f }) { Size = new(64f, 44f) },
            spineUse = new Figure("SkillPress") { Scale = Vector3.Zero });
    }

    // Both halves fill from below.
    private static Node HalfRing(Fill fill, out Image ring)
    {
        Image groove = Placing.Decor("screens/hud#skill-auto-groove");
        groove.Scale = new Vector3(fill == Fill.Clockwise ? 1f : -1f, 1f, 1f);
        ring = new Image("screens/hud#skill-auto") { Fill = fill, Rotation = 180f, HitTarget = false };
        return new Node("HalfRing") { Children = { groove, ring } };
    }
}
