using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelRing
{
    private const float HEAD_FADE = 0.05f;

    /// <summary>Height of the console above the tabs.</summary>
    private const float HEIGHT = 241f;

    private const float BAR_WIDTH = 558f;
    private const float GAP = 2.4f;

    public PanelRing()
    {
        ReadPictures();
        colorTextLightning = Color.FromHex("7A4A00");
        colorOutlineLightning = Color.FromHex("7A5CFF");
        colorTextFire = Color.FromHex("C23A12");
        colorOutlineFire = Color.FromHex("A3231B");
        colorTextIce = Color.FromHex("1E5FA8");
        colorOutlineIce = Color.FromHex("1E5FA8");
        colorTextEarth = Color.FromHex("4E5A14");
        colorOutlineEarth = Color.FromHex("4E5A14");

        canvasGroup = Node;
        Node.Size = new Vector2(820f, HEIGHT);
        ringSpine = new RingSpine();
        Node.Add(
            LayOutBar().FromTop(511f, 174f),
            ringSpine.spineFireOverheat.FromTop(112f, 112f),
            imageRing = new Image((Picture?)null) { Size = new(200f, 200f), HitTarget = false }.FromTop(112f, 100f),
            ringSpine.Node.FromTop(112f, 100f),
            imagePercentage = Placing.Decor("screens/hud#plate-percent").FromTop(112f, 203f));
        imagePercentage.Add(textPercentage = new Label("", TextStyles.Value with { FontSize = 27f }) { At = new(0f, 3f), Size = new(84f, 34f) });
        outlinePercentage = textPercentage.Outline;
        outlinePercentage.Size = 0.24f;
    }

    private Image LayOutBar()
    {
        imageBar = Placing.Decor("screens/hud#charge-frame");
        barsLayout = new HorizontalLayout { childPrefab = RingBar.Make, scaleChildren = true, spacing = GAP };
        barsLayout.Node.Size = new Vector2(BAR_WIDTH, 34f);
        bgBarsLayout = new HorizontalLayout { childPrefab = () => Placing.Decor("screens/hud#charge-gap") };
        bgBarsLayout.Node.Size = new Vector2(BAR_WIDTH + 2f * GAP, 34f);
        imageBar.Add(
            barsLayout.Node, bgBarsLayout.Node,
            imageFillContinuous = new Image(spriteBarFire) { Fill = Fill.FromLeft, HitTarget = false },
            imageFillContinuousOverheat = new Image(spriteBarFireShine) { Fill = Fill.FromLeft, HitTarget = false });
        imageFillContinuous.Add(imageContinuousHead = new Image(spriteBarHeadFire) { Anchor = Anchor.Left, HitTarget = false });
        return imageBar;
    }

    private void ReadPictures()
    {
        spriteBarFire = Pictures.Get("screens/hud#charge-fire");
        spriteBarFireShine = Pictures.Get("screens/hud#charge-fire-shine");
        spriteBarHeadFire = Pictures.Get("screens/hud#charge-head-fire");
        spriteBarIce = Pictures.Get("screens/hud#charge-ice");
        spriteBarIceShine = Pictures.Get("screens/hud#charge-ice-shine");
        spriteBarHeadIce = Pictures.Get("screens/hud#charge-head-ice");
        spriteBarEarth = Pictures.Get("screens/hud#charge-earth");
        spriteBarEarthShine = Pictures.Get("screens/hud#charge-earth-shine");
        spriteBarHeadEarth = Pictures.Get("screens/hud#charge-head-earth");
    }
}
