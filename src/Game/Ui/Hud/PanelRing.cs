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

    private Shown<(int Total, int On, int Shine, int ShineBack, Totem? Ring)> shownBars;
    private Shown<(int Thousandths, Totem? Ring)> shownPercentage;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => timer = period;

    public override void VhoUpdate(float dt)
    {
        if (timer >= period)
            return;
        timer += dt;
        float ratio = Easing.SineEaseOut(MathF.Max(0f, period - timer), 0f, 1f, period);
        onCount = shineCount = (int)MathF.Ceiling(ratio * totalCount);
        if (onCountDuringAnim >= onCount)
        {
            shineCount = 0;
            timer = period;
        }
        SetViewDiscrete();
    }

    public void SetRingSprites(Picture? normal, Picture? shine)
    {
        spriteRingNormal = normal;
        spriteRingShine = shine;
    }

    public void MakePanelVisible(bool visible)
    {
        imageRing.Enabled = imageBar.Enabled = imagePercentage.Active = visible;
        if (visible)
            imageRing.Picture = shineCount > 0 || imageFillContinuousOverheat.Enabled ? spriteRingShine : spriteRingNormal;
    }

    /// <summary>Charges in pieces; the last one is the shot itself.</summary>
    public void SetViewDiscrete(int totalCountSim, int onCountSim)
    {
        int count = totalCountSim - 1;
        int on = Math.Min(count, onCountSim);
        if (timer < period)
        {
            onCountDuringAnim = on;
            return;
        }
        bool isFull = onCountSim >= count;
        shineCount = isFull ? on : 0;
        shineBackCount = isFull ? 0 : 1;
        if (totem is TotemLightning)
            ColorPercentage(isFull, colorTextLightning, colorOutlineLightning);
        if (totalCountSim != 0 && on < onCount)
        {
            timer = 0f;
            onCountDuringAnim = 0;
        }
        else
        {
            onCount = on;
        }
        totalCount = count;
        SetViewDiscrete();
    }

    public void SetViewDiscrete()
    {
        if (!shownBars.Changes((totalCount, onCount, shineCount, shineBackCount, totem)))
            return;
        barsLayout.childCount = Math.Max(0, totalCount);
        if (totalCount > 0)
        {
            bgBarsLayout.spacing = barsLayout.children[0].Width * barsLayout.scaleX;
            SetNumSlots(totalCount + 1);
        }
        else
        {
            bgBarsLayout.childCount = 0;
        }
        for (int i = 0; i < totalCount; i++)
            barsLayout.children[i].Get<RingBar>()!.SetOnOff(i < onCount, i < shineCount || i >= onCount - shineBackCount);
        if (totem is TotemLightning && totalCount > 0)
            textPercentage.Text = GameMath.GetPercentString(onCount / (float)totalCount, true);
    }

    public void SetViewContinuous(float fillRatio, bool overheated)
    {
        fillRatio = MathF.Min(fillRatio, 1f);
        imageFillContinuous.FillAmount = imageFillContinuousOverheat.FillAmount = fillRatio;
        imageFillContinuous.Enabled = !overheated;
        imageFillContinuousOverheat.Enabled = overheated;
        imageContinuousHead.Enabled = false;
        if (totem is TotemFire or TotemIce or TotemEarth)
        {
            if (shownPercentage.Changes(((int)(fillRatio * 1000f), totem)))
                textPercentage.Text = GameMath.GetPercentString(fillRatio, true);
            (Color text, Color outline) = totem switch
            {
                TotemFire => (colorTextFire, colorOutlineFire),
                TotemIce => (colorTextIce, colorOutlineIce),
                _ => (colorTextEarth, colorOutlineEarth),
            };
            ColorPercentage(overheated, text, outline);
            if (!overheated && fillRatio > 0f)
            {
                imageContinuousHead.Enabled = true;
                imageContinuousHead.X = fillRatio * imageFillContinuous.Width;
                imageContinuousHead.Color = Color.White.WithAlpha(MathF.Min(1f, fillRatio / HEAD_FADE));
            }
        }
        fillRatioLast = fillRatio;
    }

    public void SetBarContinuousSprites() =>
        (imageFillContinuous.Picture, imageFillContinuousOverheat.Picture, imageContinuousHead.Picture) = totem switch
        {
            TotemFire => (spriteBarFire, spriteBarFireShine, spriteBarHeadFire),
            TotemIce => (spriteBarIce, spriteBarIceShine, spriteBarHeadIce),
            TotemEarth => (spriteBarEarth, spriteBarEarthShine, spriteBarHeadEarth),
            _ => throw new NotImplementedException(),
        };

    public void TiltRing(float extraTilt)
    {
        if (tiltAnim is { IsPlaying: true })
        {
            tiltAnim.Complete();
            tiltAnim.Rewind();
            return;
        }
        tiltAnim = new Sequence()
            .Append(imageRing.PunchRotation(8f * extraTilt, 0.2f, vibrato: 25, elasticity: 1f))
            .Join(imageRing.PunchScale(new Vector3(0.05f * extraTilt, 0.05f * extraTilt, extraTilt), 0.2f, vibrato: 10, elasticity: 1f))
            .Start();
    }

    // As many separators as there are ends of charges; those at the frame are not seen.
    private void SetNumSlots(int count)
    {
        bgBarsLayout.childCount = count;
        for (int i = 0; i < count; i++)
            bgBarsLayout.children[i].Enabled = i > 0 && i < count - 1;
    }

    // A full ring calls out: white, in the element's dark.
    private void ColorPercentage(bool isFull, Color charging, Color outline)
    {
        textPercentage.Color = isFull ? Color.White : charging;
        outlinePercentage.Enabled = isFull;
        outlinePercentage.Color = outline;
    }
}
