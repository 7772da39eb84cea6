using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The stone that carries an artifact's sign; its form tells the rarity.</summary>
public class ArtifactStone : VhoBehaviour
{
    private const int LEVELS = 6;
    private const float SIGN_SCALE = 0.76f;

    // Only the mythical stone has its face higher up.
    private static readonly float[] iconPosDeltaY = [0f, 0f, 0f, 0f, 0f, 15f];

    public Node canvasGroup;
    public Image imageStone, imageIcon, imageShadow;
    public Picture[] spriteLevels, spriteShadowLevels;
    public int levelOld = -1;
    public Vector2 iconPos;

    /// <summary>A stone that is shown large has finer outlines.</summary>
    public ArtifactStone(bool isLarge = false)
    {
        string name = isLarge ? "screens/items#stone-large-" : "screens/items#stone-";
        spriteLevels = [.. Enumerable.Range(0, LEVELS).Select(level => Pictures.Get(name + level))];
        spriteShadowLevels = [.. Enumerable.Repeat(Pictures.Get("screens/items#stone-shadow"), LEVELS)];
        canvasGroup = Node;
        Node.Add(
            imageShadow = new Image(spriteShadowLevels[0]) { Y = -42f, HitTarget = false },
            imageStone = new Image(spriteLevels[0]) { HitTarget = false });
        imageStone.Add(imageIcon = new Image((Picture?)null) { Y = 8f, Scale = new(SIGN_SCALE), HitTarget = false });
    }

    public override void Register() => AddToInits();

    public override void Init() => iconPos = imageIcon.At;

    public void PlaySpineAnim(int level)
    {
        if (level == levelOld)
            return;
        levelOld = level;
        imageStone.Picture = spriteLevels[level];
        imageStone.SetNativeSize();
        imageShadow.Picture = spriteShadowLevels[level];
        imageIcon.At = iconPos + new Vector2(0f, iconPosDeltaY[level]);
    }

    public void SetAlpha(float alpha) => canvasGroup.Alpha = alpha;
}
