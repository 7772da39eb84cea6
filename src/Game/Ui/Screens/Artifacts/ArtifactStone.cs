using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The stone that carries an artifact's sign.</summary>
public partial class ArtifactStone : VhoBehaviour
{
    private static readonly float[] iconPosDeltaY = [0f, 0f, 0f, 0f, 0f, 15f];

    public Node canvasGroup;
    public Image imageStone, imageIcon, imageShadow;
    public Picture[] spriteLevels, spriteShadowLevels;
    public int levelOld = -1;
    public Vector2 iconPos;

    public void PlaySpineAnim(int level) { }

    public void SetAlpha(float alpha) { }
}
