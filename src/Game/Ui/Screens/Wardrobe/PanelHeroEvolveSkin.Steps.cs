using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// From the laid table to the last outfit.
public partial class PanelHeroEvolveSkin
{
    private const string START = "evolve_start", END = "evolve_end", IDLE = "idle_1", EFFECT = "animation4";

    private static readonly Color dim = new(0.8f, 0.8f, 0.8f);

    private void SetTable()
    {
        currentTween?.Kill();
        Tweens.Kill(Node);
        Node.At = Vector2.Zero;
        state = State.APPEAR;
        isAnimating = true;
        spineEvolveEffect.Active = skinRevealAnimator.Node.Active = beginHand.Active = leaveHand.Active = false;
        heroAnimation.skeletonGraphic.Glow = Color.Black;
        heroTurntable.Scale = warningTextNewSkinParent.Scale = Vector3.Zero;
        heroTurntableShadow.Scale = new Vector3(1f, 8f, 1f);
        backgroundGlow.Alpha = 0f;
        backgroundTile.Color = dim;
        Play(new Sequence()
            .Insert(0f, heroTurntable.ScaleTo(1f, 0.3f).Ease(Ease.OutCubic))
            .Insert(0.1f, backgroundGlow.FadeTo(1f, 0.5f).Ease(Ease.OutCubic))
            .Insert(0.1f, backgroundTile.ColorTo(Color.White, 0.5f).Ease(Ease.OutCubic))
            .Insert(0.1f, heroTurntableShadow.ScaleTo(1f, 0.2f).Ease(Ease.OutCubic))
            .Insert(0.6f, evolveInfosParent.ScaleTo(1f, 0.2f))
            .OnComplete(() =>
            {
                isAnimating = false;
                state = State.WAITING_EVOLVE;
                beginHand.Begin();
            }));
    }

    /// <summary>The hero gathers himself, flashes, and leaps.</summary>
    public void DoSkinTransform()
    {
        isAnimating = true;
        beginHand.Active = false;
        state = State.EVOLVING;
        Figure hero = heroAnimation.skeletonGraphic;
        float effect = GetLength(spineEvolveEffect, EFFECT), start = GetLength(hero, START), end = GetLength(hero, END);
        float ahead = 0.57f * effect - start;
        float begin = MathF.Max(ahead, 0f);
        float leap = MathF.Max(begin + start, begin + 0.9f);
        float done = MathF.Max(leap + 0.4552812f + end - 0.2f, effect);
        Play(new Sequence()
            .Call(MathF.Max(-ahead, 0f), () =>
            {
                spineEvolveEffect.Active = true;
                spineEvolveEffect.SetToSetupPose();
                spineEvolveEffect.Play(EFFECT);
            })
            .Call(begin, () => hero.Play(START))
            .Insert(begin + 0.6f, heroAnimation.GlowTo(Color.White, 0.3f))
            .Call(begin + start, Celebrate)
            .Call(leap, () =>
            {
                hero.Play(END);
                hero.Queue(IDLE, loop: true);
                PlayGreenmanVO(currentLevel);
            })
            .Insert(leap + 0.2f, heroAnimation.GlowTo(Color.Black, 0.2552812f))
            .Call(effect, () => spineEvolveEffect.Active = false)
            .Call(done, () => isAnimating = false)
            .Call(done + 0.4f, () => DoStep(0)));
    }

    private void Celebrate()
    {
        DoAnimatePercentage();
        warningTextHeroEvolvedParent.ScaleTo(1f, 0.3f).Ease(Ease.OutCirc).OnComplete(() =>
            evolveStars.SetNumberOfStarsAnimatedFancy(currentLevel + 1, STARS, LandNewestStar));
        UiManager.AddUiSound(SoundArchieve.inst.heroEvolveMain);
    }

    private void LandNewestStar()
    {
        Node.ShakePosition(10f, 0.3f, vibrato: 20);
        Node star = evolveStars.stars[currentLevel];
        starFlash.Active = true;
        starFlash.X = star.X;
        starFlash.Scale = Vector3.Zero;
        starFlash.ScaleTo(0.37f, 0.4f).Ease(Ease.OutBack);
        // It has swung out by then.
        star.ScaleTo(1.28f, 0.2f).Delay(0.55f);
    }

    private void ForgetNewestStar()
    {
        starFlash.Active = false;
        foreach (Image star in evolveStars.stars)
            star.Scale = Vector3.One;
    }

    private void DoAnimatePercentage()
    {
        double bonus = GetBonus(currentLevel), goal = GetBonus(currentLevel + 1);
        new Sequence()
            .Append(Tweens.To(() => bonus, value => SetPercentageTexts(bonus = value), goal, (float)Math.Clamp(goal - bonus, 1.0, 3.0)))
            .Append(infoTextExtraHealthAmount.ScaleTo(1.2f, 0.2f).Ease(Ease.OutCubic))
            .Join(infoTextExtraDamageAmount.ScaleTo(1.2f, 0.2f).Ease(Ease.OutCubic))
            .Wait(0.2f)
            .Append(infoTextExtraHealthAmount.ScaleTo(1f, 0.2f))
            .Join(infoTextExtraDamageAmount.ScaleTo(1f, 0.2f))
            .Start();
    }

    /// <summary>Brings in one outfit after the other.</summary>
    private void DoStep(int index)
    {
        state = State.REVEALING_SKINS;
        UiManager.AddUiSound(SoundArchieve.inst.heroEvolveFinish);
        Play(PutSkinButton(index).OnComplete(() =>
        {
            if (index + 1 < skinsToBeShowed.Count)
                DoStep(index + 1);
            else
                WaitForLeave();
        }));
    }

    private void WaitForLeave()
    {
        state = State.END;
        leaveHand.Begin();
        leaveHand.LeaveAlone();
    }

    // It slides in locked, the others make room, and a burst unwraps it.
    private Sequence PutSkinButton(int index)
    {
        const float SLIDES = 0.6f;
        SkinInventoryButton button = newSkinButtons[index];
        bool isPriced = skinsToBeShowed[index].unlockType == SkinData.UnlockType.CURRENCY;
        button.Node.Active = true;
        button.Node.X = 900f;
        button.priceTagParent.Active = button.newBadge.Active = false;
        skinRevealAnimator.Node.Parent = button.Node;
        skinRevealAnimator.Node.At = Vector2.Zero;
        skinRevealAnimator.Setup(isPriced, button.priceTagIcon.Picture!);
        skinRevealAnimator.Node.Active = true;
        Sequence sequence = new Sequence().Append(button.Node.MoveXTo(gapBetweenSkins * index * 0.5f, SLIDES).Ease(Ease.OutBack, 0.7f));
        for (int i = 0; i < index; i++)
            sequence.Join(newSkinButtons[i].Node.MoveXTo(gapBetweenSkins * (i - index * 0.5f), SLIDES).Ease(Ease.InOutQuart));
        if (index == 0)
            sequence.Append(warningTextNewSkinParent.ScaleTo(1f, 0.6f).Ease(Ease.OutElastic, 1.1f, 0.6f));
        return sequence
            .Wait(0.2f)
            .Call(() =>
            {
                button.allRenderersParent.Active = false;
                skinRevealAnimator.Play();
                ShowSkin(index, isRevealed: true);
            })
            .Wait(0.45f)
            .Call(() => button.allRenderersParent.Active = true)
            .Wait(0.45f)
            .Call(() =>
            {
                skinRevealAnimator.Node.Active = false;
                button.priceTagParent.Active = isPriced;
            })
            .Wait(isPriced ? 0f : 0.4f);
    }

    private void Play(Sequence sequence) => currentTween = sequence.Start();

    private static float GetLength(Figure figure, string animation) => figure.Data!.FindAnimation(animation)!.Duration;
}
