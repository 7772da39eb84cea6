using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The game's button: it shrinks while pressed, shows its states, and repeats while held.</summary>
public partial class GameButton : VhoBehaviour
{
    public delegate void VoidFunc();

    private const float ANIM_PERIOD = 0.05f;
    private const float HOLD_SWALLOWS_CLICK = 0.35f;
    private static readonly Color downTint = new(0.7f, 0.7f, 0.7f);
    private static readonly Color notInteractableTint = new(0.6f, 0.6f, 0.6f);

    public VoidFunc? onDown, onUp, onClick, onEnter, onExit, onLongPress;

    /// <summary>What is touched.</summary>
    public Image raycastTarget;

    /// <summary>What shows the state, if not <see cref="raycastTarget"/>.</summary>
    public Image? graphicTarget;

    public Label? text;
    public Image? icon;
    public bool interactable = true;
    public bool isDown, isJustPressed, wasLongPress, isLongPress, isHovering;

    /// <summary>The press is the second of a double click, or a later one of a longer row, which must not take back the first.</summary>
    public bool isSecondClick;

    /// <summary>Twice the change of the scale while pressed; 0 for none.</summary>
    public float deltaScaleOnDown = -0.1f;

    /// <summary>Somebody else may scale the button while it rests.</summary>
    public bool lessStrictScaling;

    public bool allowColorChangeDown = true, allowColorChangeInteractable = true;
    public bool overrideDefaultNotInteractableColor;
    public Color notInteractableColor;
    public bool allowColorChangeText;
    public Color colorTextInteractable, colorTextNotInteractable;
    public bool allowColorChangeTextEffectInteractable;
    public Color colorTextEffectInteractable, colorTextEffectNotInteractable;
    public bool allowTextSizeChange;
    public int textSizeInteractable, textSizeNotInteractable;
    public bool allowTextTextChange;
    public string textTextInteractable = "", textTextNotInteractable = "";
    public bool disableTextWhenNotInteractable;
    public bool allowTextPosChange;
    public float deltaTextPosY;
    public bool wasDown;
    public bool dontTouchSprite;
    public Picture? spriteDown, spriteNotInteractable;
    public bool disableIconWhenInteractable, disableIconWhenNotInteractable;
    public Picture? spriteIconNotInteractable;
    public float deltaTextPosYOnDown;
    public float longPressTimer, longPressPeriod = 0.6f, longPressRapidPeriod = 0.1f;

    // One click counts in a frame: the page shows only at its end what the next one would mean.
    private static int frameOfClick = -1;

    private Picture? spriteUp, spriteIconInteractable;
    private float animTimer;
    private Vector3 animScaleFirst, animScaleGoal, firstScale = Vector3.One;
    private Vector2 textDefaultPos, iconDefaultPos;
    private double updateTime;

    /// <summary>A button that sits on an image of its owner's.</summary>
    public GameButton()
    {
    }

    public GameButton(string picture) : this(Pictures.Get(picture))
    {
    }

    /// <summary>A button with a face of its own (or none), in the picture's size or another, and a caption in its middle if it has a style.</summary>
    public GameButton(Picture? face, float width = 0f, float height = 0f, TextStyle? caption = null)
    {
        raycastTarget = new Image(face) { Name = "Button" };
        if (width > 0f)
            raycastTarget.Size = new Vector2(width, height);
        raycastTarget.Behaviours.Add(this);
        if (caption != null)
            raycastTarget.Add(text = new Label("", caption) { Anchor = Anchor.Fill, OffsetMin = new(14f, 16f), OffsetMax = new(-14f, -6f) });
    }

    private Image Face => graphicTarget ?? raycastTarget;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        raycastTarget ??= Node.Get<Image>()!;
        if (raycastTarget == null)
        {
            Log.Error(Node.Name + " GameButton doesn't have a raycast target. Add an Image component on it or set raycastTarget");
            return;
        }
        GameButtonHandler? handler = raycastTarget.Get<GameButtonHandler>();
        if (handler == null)
            raycastTarget.Behaviours.Add(handler = new GameButtonHandler());
        handler.gameButton = this;
        textDefaultPos = text?.At ?? default;
        iconDefaultPos = icon?.At ?? default;
        firstScale = animScaleFirst = Node.Scale;
        animTimer = ANIM_PERIOD;
        animScaleGoal = Vector3.Zero;
        if (spriteDown != null || spriteNotInteractable != null)
            spriteUp = Face.Picture;
        if (spriteIconNotInteractable != null)
            spriteIconInteractable = icon?.Picture;
        updateTime = Clock.UnscaledTime;
    }

    public void OnPointerDown()
    {
        if (!interactable)
        {
            UiManager.AddUiSound(SoundArchieve.inst.uiDefaultFailClick);
            return;
        }
        isDown = true;
        onDown?.Invoke();
        AnimPullIn();
    }

    public void OnPointerUp()
    {
        isDown = false;
        if (interactable)
            onUp?.Invoke();
    }

    public void OnPointerEnter()
    {
        if (!interactable)
            return;
        isHovering = true;
        onEnter?.Invoke();
        if (isDown)
            AnimPullIn();
    }

    public void OnPointerExit()
    {
        if (!interactable)
            return;
        isHovering = false;
        onExit?.Invoke();
        AnimPullOut();
    }

    public void OnPointerClick()
    {
        if (!interactable || wasLongPress)
            return;
        if (onClick != null && frameOfClick != Clock.FrameCount)
        {
            frameOfClick = Clock.FrameCount;
            onClick();
        }
        AnimPullOut();
    }

    public void AnimPullIn() => Animate(firstScale + new Vector3(0.5f * deltaScaleOnDown));

    public void AnimPullOut() => Animate(firstScale);

    /// <summary>How often a press of so many seconds has called <see cref="onLongPress"/>: ever faster.</summary>
    public int LongPressCount(float time)
    {
        if (time - longPressPeriod <= 0f)
            return 0;
        float rest = time - longPressPeriod - longPressRapidPeriod;
        int count = 1;
        while (rest > 0f)
        {
            count++;
            rest -= count < 16 ? longPressRapidPeriod : count < 31 ? longPressRapidPeriod / 2f : longPressRapidPeriod / 4f;
        }
        return count;
    }

    public override void VhoUpdate(float dt)
    {
        if (raycastTarget == null)
            return;
        UpdatePress(dt);
        if (deltaScaleOnDown != 0f)
            UpdateScale(dt);
        UpdateFace();
        if (text != null)
            UpdateText(text);
        if (icon != null)
            UpdateIcon(icon);
        if (!isLongPress)
            wasLongPress = false;
        isLongPress = false;
    }

    protected override void OnDisable()
    {
        // Nobody tells it any more that the finger leaves.
        if (isDown)
            AnimPullOut();
        isDown = false;
        longPressTimer = 0f;
    }

    private void UpdatePress(float dt)
    {
        if (UiManager.resetButtonStates)
        {
            isDown = isJustPressed = false;
            longPressTimer = 0f;
        }
        else
        {
            isJustPressed = isDown && !wasDown;
            if (onLongPress != null)
                UpdateLongPress(dt);
        }
        wasDown = isDown;
    }

    private void UpdateLongPress(float dt)
    {
        if (!isDown || !interactable)
        {
            longPressTimer = 0f;
            return;
        }
        if (longPressTimer > HOLD_SWALLOWS_CLICK)
            wasLongPress = isLongPress = true;
        if (LongPressCount(longPressTimer) < LongPressCount(longPressTimer + dt))
            onLongPress!();
        longPressTimer += dt;
    }

    private void Animate(Vector3 scale)
    {
        if (deltaScaleOnDown == 0f)
            return;
        animTimer = 0f;
        animScaleFirst = Node.Scale;
        animScaleGoal = scale - animScaleFirst;
    }

    private void UpdateScale(float dt)
    {
        double now = Clock.UnscaledTime;
        if (now - updateTime > 10.0 * dt)
        {
            Rest();
        }
        else if (animTimer <= ANIM_PERIOD - dt)
        {
            animTimer += dt;
            Node.Scale = animScaleFirst + animScaleGoal * (1f - MathF.Cos(animTimer / ANIM_PERIOD * MathF.PI / 2f));
        }
        else if (!interactable)
        {
            // Nor does it hear then that the finger leaves.
            Rest();
        }
        else if (!lessStrictScaling)
        {
            Node.Scale = animScaleFirst + animScaleGoal;
        }
        updateTime = now;
    }

    private void Rest()
    {
        Node.Scale = animScaleFirst = firstScale;
        animTimer = ANIM_PERIOD;
        animScaleGoal = Vector3.Zero;
    }

    private void UpdateFace()
    {
        if (allowColorChangeDown || allowColorChangeInteractable)
        {
            Face.Color = !interactable && allowColorChangeInteractable
                ? overrideDefaultNotInteractableColor ? notInteractableColor : notInteractableTint
                : isDown && allowColorChangeDown ? downTint : Color.White;
        }
        if (!dontTouchSprite && spriteUp != null)
            Face.Picture = (interactable ? isDown ? spriteDown : null : spriteNotInteractable) ?? spriteUp;
    }

    private void UpdateText(Label text)
    {
        if (allowColorChangeText)
            text.Color = interactable ? colorTextInteractable : colorTextNotInteractable;
        if (allowTextSizeChange)
            text.FontSize = interactable ? textSizeInteractable : textSizeNotInteractable;
        if (allowTextTextChange)
            text.Text = interactable ? textTextInteractable : textTextNotInteractable;
        if (disableTextWhenNotInteractable)
            text.Enabled = interactable;
        if (allowColorChangeTextEffectInteractable)
        {
            Color color = interactable ? colorTextEffectInteractable : colorTextEffectNotInteractable;
            text.Outline.Color = color;
            text.Shadow.Color = color;
        }
        if (text.Parent != Node)
            return;
        if (allowTextPosChange && deltaTextPosY != 0f)
            text.At = textDefaultPos + new Vector2(0f, interactable ? 0f : deltaTextPosY);
        if (deltaTextPosYOnDown != 0f)
            text.At = textDefaultPos + new Vector2(0f, isDown ? deltaTextPosYOnDown : 0f);
    }

    private void UpdateIcon(Image icon)
    {
        icon.Enabled = interactable ? !disableIconWhenInteractable : !disableIconWhenNotInteractable;
        if (spriteIconNotInteractable != null)
            icon.Picture = interactable ? spriteIconInteractable : spriteIconNotInteractable;
        if (icon.Parent != Node)
            return;
        if (allowTextPosChange && deltaTextPosY != 0f)
            icon.At = iconDefaultPos + new Vector2(0f, interactable || disableIconWhenInteractable ? 0f : deltaTextPosY);
        if (deltaTextPosYOnDown != 0f)
            icon.At = iconDefaultPos + new Vector2(0f, isDown || !interactable ? deltaTextPosYOnDown : 0f);
    }
}
