using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Somebody speaks to the player: a bubble, an arrow, a curtain with what is to be touched above it.</summary>
public partial class PanelTutorial : VhoBehaviour
{
    public const float animPeriodOpen = 0.5f;
    public const float animPeriodClose = 0.14f;
    public const float animOkayPeriod = 0.2f;
    public const float DefaultBgWidth = 620f;
    public const float DefaultBgPos = 0f;
    public const float DefaultTextWidth = 400f;
    public const float DefaultXPosition = 64f;

    /// <summary>What opens, closes and moves: everything but the arrow and the curtain.</summary>
    public Node rectTransform;

    public Label text;
    public Image imageCharacter;
    public float characterSize = 1f;
    public Node messageParent;

    /// <summary>The ring on offer, under its dome.</summary>
    public Node imageRingBg;

    public Image imageRing;
    public Node canvasGroupRingBg, canvasGroupRing;
    public GameButton buttonRingOffer;

    /// <summary>Whoever taps on the ring itself means the button.</summary>
    public Node ringOfferArea;

    public Image imageArrow;
    public ColorBox imageBlackCurtain;

    /// <summary>Rays behind what is lifted above the curtain.</summary>
    public Image imageSpotlight;

    public float animTimer;
    public float animPeriod = animPeriodOpen;
    public float animMoveTimer, animMovePeriod = 0.4f;
    public bool isActive, isOkayActive;
    public float yBegin, xBegin, yGoal, xGoal;
    public Vector3 positionRingFirstLocal;
    public Picture spriteTutoCharGreenMan, spriteTutoCharAlchemist, spriteTutoSerpent;

    /// <summary>Grows and shrinks with the okay button on it.</summary>
    public Node imageOkayBg;

    public GameButton buttonOkay;
    public Vector3 imageOkayScale;
    public float animOkayTimer;

    private string said = "";
    private float timeSinceWord, tilt, breath;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        animTimer = animPeriod;
        animMoveTimer = animMovePeriod;
        rectTransform.Active = false;
        isActive = false;
        positionRingFirstLocal = imageRing.LocalPosition;
        imageOkayScale = imageOkayBg.Scale;
        animOkayTimer = animOkayPeriod;
        isOkayActive = false;
    }

    public void InitStrings()
    {
        buttonOkay.text!.Text = LM.Get("UI_OKAY");
        buttonRingOffer.text!.Text = LM.Get("UI_ACCEPT");
    }

    public void OpenClose(bool isActive)
    {
        if (this.isActive == isActive)
            return;
        this.isActive = isActive;
        animTimer = 0f;
        animPeriod = isActive ? animPeriodOpen : animPeriodClose;
        rectTransform.Scale = isActive ? Vector3.Zero : Vector3.One;
        if (isActive)
            rectTransform.Active = true;
    }

    public void OpenCloseOkay(bool isOkayActive)
    {
        if (this.isOkayActive == isOkayActive)
            return;
        this.isOkayActive = isOkayActive;
        animOkayTimer = 0f;
        imageOkayBg.Scale = isOkayActive ? Vector3.Zero : imageOkayScale;
        if (isOkayActive)
            imageOkayBg.Active = true;
    }

    public void Move(float y, float x = DefaultXPosition, float bgWidth = DefaultBgWidth, float bgPos = DefaultBgPos, float textWidth = DefaultTextWidth)
    {
        if (y != yGoal || x != xGoal)
        {
            // Who isn't there yet doesn't come across the fighters.
            animMoveTimer = rectTransform.Active ? 0f : animMovePeriod;
            (xBegin, yBegin) = (rectTransform.X, rectTransform.Y);
            (xGoal, yGoal) = (x, y);
        }
        bool isAtRight = bgPos != DefaultBgPos;
        messageParent.ScaleX = isAtRight ? -1f : 1f;
        messageParent.X = bgPos;
        messageParent.Width = bgWidth;
        imageOkayBg.X = isAtRight ? OKAY_X_AT_RIGHT : OKAY_X;
        text.Width = textWidth;
    }

    public override void VhoUpdate(float dt)
    {
        UpdatePlace(dt);
        UpdateScale(dt);
        UpdateOkay(dt);
        if (isActive)
            UpdateCharacter(dt);
    }

    // Nods while the words come, then only breathes.
    private void UpdateCharacter(float dt)
    {
        const float PAUSE = 0.2f, SETTLING = 6f;
        if (!ReferenceEquals(text.Text, said))
            (said, timeSinceWord) = (text.Text, 0f);
        timeSinceWord += dt;
        bool isTalking = timeSinceWord < PAUSE;
        tilt += ((isTalking ? 2.5f : 0.9f) - tilt) * MathF.Min(1f, SETTLING * dt);
        breath = (breath + dt * (isTalking ? 15f : 2.8f)) % MathF.Tau;
        float swing = tilt * MathF.Sin(breath);
        imageCharacter.Rotation = swing;
        imageCharacter.Scale = characterSize * new Vector3(1f - 0.006f * swing, 1f + 0.009f * swing, 1f);
    }

    private void UpdatePlace(float dt)
    {
        if (animMoveTimer >= animMovePeriod)
        {
            rectTransform.At = new Vector2(xGoal, yGoal);
            return;
        }
        animMoveTimer += dt;
        rectTransform.At = new Vector2(
            Easing.SineEaseOut(animMoveTimer, xBegin, xGoal - xBegin, animMovePeriod),
            Easing.SineEaseOut(animMoveTimer, yBegin, yGoal - yBegin, animMovePeriod));
    }

    private void UpdateScale(float dt)
    {
        if (animTimer > animPeriod - dt)
        {
            rectTransform.Active = isActive;
            if (isActive)
                rectTransform.Scale = Vector3.One;
            return;
        }
        animTimer += dt;
        float part = animTimer / animPeriod;
        rectTransform.Scale = isActive
            ? new Vector3(Easing.CubicEaseOut(part, 0f, 1f, 1f), Easing.BackEaseInOut(part, 0f, 1f, 1f), 1f)
            : new Vector3(Easing.CubicEaseOut(part, 1f, -0.5f, 1f), Easing.CubicEaseOut(part, 1f, -1f, 1f), 1f);
    }

    private void UpdateOkay(float dt)
    {
        if (animOkayTimer > animOkayPeriod - dt)
        {
            imageOkayBg.Active = isOkayActive;
            if (isOkayActive)
                imageOkayBg.Scale = imageOkayScale;
            return;
        }
        animOkayTimer += dt;
        float part = animOkayTimer / animOkayPeriod;
        if (!isOkayActive)
            part = 1f - part;
        imageOkayBg.Scale = new Vector3((1.1f - 0.1f * part) * imageOkayScale.X, MathF.Sin(part * MathF.PI / 2f) * imageOkayScale.Y, 1f);
    }
}
