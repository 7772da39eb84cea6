using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Darkens what lies behind a popup, up to the edges of the highest screen.</summary>
public class Backdrop : ColorBox
{
    private const float BEYOND = 120f;

    public Backdrop(float opacity = UiManager.popupBackgroundOpacity) : base(Color.FromHex("170826").WithAlpha(opacity))
    {
        Anchor = Anchor.Fill;
        OffsetMin = new Vector2(0f, -BEYOND);
        OffsetMax = new Vector2(0f, BEYOND);
    }
}
