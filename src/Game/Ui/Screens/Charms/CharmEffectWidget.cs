/*
 * Draws one running charm as two copies of the same icon, the upper one filled from the bottom to
 * show the charge. CharmEffectsPanel creates the widgets, then scales, numbers and places them; an
 * icon has to be set before anything but the frame can be seen.
 */
using Engine.Drawing;
using Engine.Particles;
using Engine.Widgets;

namespace Ui;

/// <summary>A running charm in the row over the battle: it fills up, and glows when it goes off.</summary>
public class CharmEffectWidget : VhoBehaviour
{
    private const float ICON = 80f;

    public ParticleSystem ps;
    public Image baseIcon, fillIcon, glowImage;

    /// <summary>Its place in the row.</summary>
    public int index;

    public CharmEffectWidget()
    {
        Node.Size = new Vector2(ICON, ICON);
        // Children are listed from back to front: glow, frame, pale icon, filling icon, sparks.
        // Glow and sparks start switched off.
        Node.Add(
            glowImage = new Image("screens/rifts#running-lit") { HitTarget = false, Active = false },
            Placing.Decor("screens/rifts#running"),
            baseIcon = new Image((Picture?)null) { Size = new(ICON), HitTarget = false },
            fillIcon = new Image((Picture?)null) { Size = new(ICON), Fill = Fill.FromBottom, HitTarget = false },
            ps = new ParticleSystem(Drawn.Spark(Color.White))
            {
                Size = new(70f, 40f),
                Emits = false,
                Rate = 14f,
                Direction = (60f, 120f),
                Speed = (60f, 150f),
                Lifetime = (0.4f, 0.8f),
                ParticleSize = (0.3f, 0.7f),
                Spin = (-120f, 120f),
                Palette = [Color.White, Color.FromHex("FFE15A"), Color.FromHex("FFF6B0")],
            });
    }

    /// <summary>
    /// Both layers need the same picture, or the filled part would not match what lies under it.
    /// </summary>
    public void SetIcon(Picture sprite) => baseIcon.Picture = fillIcon.Picture = sprite;

    /// <summary>
    /// Passes the value on as it is, without limiting it here.
    /// </summary>
    public void SetFill(float value) => fillIcon.FillAmount = value;

    public void EnableEmitter() => ps.Emits = true;

    public void DisableEmitter() => ps.Emits = false;
}
