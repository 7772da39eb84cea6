using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The ring at the lower left: its picture, its charge and its effects.</summary>
public partial class PanelRing : VhoBehaviour
{
    public Totem? totem;
    public int onCount, totalCount, shineCount, shineBackCount, onCountDuringAnim;
    public HorizontalLayout bgBarsLayout, barsLayout;
    public Image imageRing, imageBar, imagePercentage;
    public Image imageFillContinuous, imageFillContinuousOverheat, imageContinuousHead;
    public Label textPercentage;
    public TextEffect outlinePercentage;
    public RingSpine ringSpine;
    public Node canvasGroup;
    public Picture? spriteRingNormal, spriteRingShine;
    public float timer;
    public const float period = 0.6f;
    public Color colorTextLightning, colorOutlineLightning, colorTextFire, colorOutlineFire, colorTextIce, colorOutlineIce, colorTextEarth, colorOutlineEarth;
    public Picture spriteBarFire, spriteBarIce, spriteBarEarth;
    public Picture spriteBarFireShine, spriteBarIceShine, spriteBarEarthShine;
    public Picture spriteBarHeadFire, spriteBarHeadIce, spriteBarHeadEarth;
    public Sequence? tiltAnim;
    public float fillRatioLast;

    public void SetRingSprites(Picture? normal, Picture? shine) { }

    public void MakePanelVisible(bool visible) { }

    public void SetViewDiscrete(int totalCountSim, int onCountSim) { }

    public void SetViewContinuous(float fillRatio, bool overheated) { }

    public void SetBarContinuousSprites() { }

    public void TiltRing(float extraTilt) { }
}
