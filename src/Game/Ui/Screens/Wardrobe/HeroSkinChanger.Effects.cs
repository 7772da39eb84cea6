using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// What bangs and glitters when a look is unwrapped or bought.
public partial class HeroSkinChanger
{
    private const float SHOWN = 1.6f;

    public Figure buyFx, revealFX, buyFxGlow;

    /// <summary>Carries the price tag off the look that was bought.</summary>
    public Figure frameAnimator;

    public Node frameAnimatorCurrencyParent;
    public Image frameAnimatorCurrency;

    private string tagHangsOn = "etiqueta";
    private Sequence? effects;

    /// <summary>They belong to one look, and end when another is chosen.</summary>
    private void StopEffects()
    {
        effects?.Kill();
        buyFx.Active = revealFX.Active = buyFxGlow.Active = frameAnimator.Active = false;
        heroAnimation.skeletonGraphic.Glow = Color.Black;
    }

    public void PlayBuyFX(Picture price)
    {
        const float TAG_FALLS = 1.2f;
        StopEffects();
        tagHangsOn = "etiqueta";
        frameAnimatorCurrency.Picture = price;
        frameAnimatorCurrencyParent.Active = frameAnimator.Active = true;
        frameAnimatorCurrencyParent.Alpha = 1f;
        revealFX.ToFront();
        frameAnimator.Play("animation");
        effects = new Sequence()
            .Call(0f, () => Show(buyFx))
            .Insert(0.5f, heroAnimation.GlowTo(Color.White, 0.16f).Ease(Ease.InCubic))
            .Call(0.6f, () => Show(buyFxGlow))
            .Call(0.75f, () => Show(revealFX))
            .Insert(0.76f, heroAnimation.GlowTo(Color.Black, 0.1f).Ease(Ease.OutCubic))
            .Call(TAG_FALLS, () => tagHangsOn = "etiqueta2")
            .Insert(TAG_FALLS, frameAnimatorCurrencyParent.FadeTo(0f, SHOWN - TAG_FALLS))
            .Call(SHOWN, () => frameAnimatorCurrencyParent.Active = buyFx.Active = false)
            .Call(2f, () => frameAnimator.Active = false)
            .Call(2.35f, () => revealFX.Active = false)
            .Call(2.7f, () => buyFxGlow.Active = false)
            .Start();
    }

    public void PlayRevealFX()
    {
        StopEffects();
        revealFX.ToBack();
        Show(revealFX, "animation_reveal");
        effects = new Sequence().Call(SHOWN, () => revealFX.Active = false).Start();
        skinNameParent.ScaleX = 0f;
        skinNameParent.ScaleXTo(1f, 0.6f).Ease(Ease.OutElastic, 1.3f, 0.3f);
    }

    private static void Show(Figure effect, string animation = "animation")
    {
        effect.Active = true;
        effect.Play(animation);
    }

    private void MovePriceTag()
    {
        if (!frameAnimator.Active)
            return;
        frameAnimator.Position = GetSelectedButton().Node.Position;
        frameAnimatorCurrencyParent.Position = frameAnimator.PositionOf(tagHangsOn);
    }
}
