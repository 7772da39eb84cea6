using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A switch. Its owner decides when it is on.</summary>
public partial class ButtonOnOff : VhoBehaviour
{
    /// <summary>The captions that all switches share.</summary>
    public static string onString = "", offString = "";

    public bool isOn, wasOn;
    public GameButton gameButton;
    public Picture spriteOn, spriteOff;
    public float offTextYOffset, onTextPos;
    public Color offTextColor, onTextColor;
    public TextEffect? outline;
    public bool offOutlineOn = true, onOutlineOn;
    public Color offOutlineColor, onOutlineColor;

    // What changed while nobody saw the switch is not heard either.
    private bool hasJustAppeared;

    /// <summary>A switch with the shared captions.</summary>
    public ButtonOnOff()
    {
        spriteOn = Pictures.Get("screens/widgets#toggle-on");
        spriteOff = Pictures.Get("screens/widgets#toggle-off");
        gameButton = new GameButton(spriteOn);
        gameButton.raycastTarget.Behaviours.Add(this);
        gameButton.raycastTarget.Add(gameButton.text = new Label("", TextStyles.Tab with { Color = Color.White, Outline = Palette.BuyInk }) { Size = new(56f, 30f) });
        offTextColor = Color.FromHex("5B4A5E");
        offOutlineOn = false;
        outline = gameButton.text.Outline;
    }

    /// <summary>Where the caption stands: in the free half of the switch.</summary>
    public float onTextX = -23f, offTextX = 24f;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        if (gameButton.text is { } text)
        {
            onTextPos = text.Y;
            onTextColor = text.Color;
        }
        if (outline != null)
        {
            onOutlineOn = outline.Enabled;
            onOutlineColor = outline.Color;
        }
        wasOn = isOn;
    }

    public override void VhoUpdate(float dt)
    {
        gameButton.raycastTarget.Picture = isOn ? spriteOn : spriteOff;
        if (gameButton.text is { } text)
        {
            text.Text = isOn ? onString : offString;
            text.At = new Vector2(isOn ? onTextX : offTextX, isOn ? onTextPos : onTextPos + offTextYOffset);
            text.Color = isOn ? onTextColor : offTextColor;
            text.Shadow.Enabled = isOn ? onOutlineOn : offOutlineOn;
        }
        if (outline != null)
        {
            outline.Enabled = isOn ? onOutlineOn : offOutlineOn;
            outline.Color = isOn ? onOutlineColor : offOutlineColor;
        }
        if (isOn != wasOn && !hasJustAppeared)
            UiManager.AddUiSound(isOn ? SoundArchieve.inst.uiToggleOn : SoundArchieve.inst.uiToggleOff);
        wasOn = isOn;
        hasJustAppeared = false;
    }

    protected override void OnEnable() => hasJustAppeared = true;
}
