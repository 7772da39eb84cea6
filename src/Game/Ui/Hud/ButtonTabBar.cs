using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One of the five tabs at the bottom: a wooden tile, paper when its page is open, a lock before its time.</summary>
public class ButtonTabBar : VhoBehaviour
{
    private const float CLOSED_HEIGHT = 122f;
    private const float OPEN_HEIGHT = 154f;
    private const float CLOSED_STANDS = 8f;
    private const float SYMBOL_OVER_CAPTION = -48f;

    public GameButton gameButton;
    public Image image;
    public Picture spriteDown, spriteUp, spriteLocked;
    public Image imageSymbol;
    public Picture spriteSymbolDown, spriteSymbolUp;
    public Label text;
    public Color colorTextDown = Color.FromHex("8A2C40"), colorTextUp = Palette.Text;

    /// <summary>How far the open tab goes on below the bar, on tall screens.</summary>
    public float below;

    /// <summary>This tab's page is open.</summary>
    public bool isDown;

    public NotificationBadge notificationBadge;
    public UiState uiState;

    public ButtonTabBar(UiState uiState, Picture symbol)
    {
        this.uiState = uiState;
        spriteUp = Pictures.Get("screens/widgets#tab-closed");
        spriteDown = Pictures.Get("screens/widgets#tab-open");
        spriteLocked = Pictures.Get("screens/widgets#tab-locked");
        spriteSymbolUp = spriteSymbolDown = symbol;
        gameButton = new GameButton(spriteUp) { dontTouchSprite = true, allowColorChangeInteractable = false, deltaScaleOnDown = 0f };
        image = gameButton.raycastTarget;
        image.Behaviours.Add(this);
        image.Add(
            imageSymbol = new Image(symbol) { Anchor = Anchor.Top, Y = SYMBOL_OVER_CAPTION, HitTarget = false },
            text = new Label("", TextStyles.Tab) { Anchor = Anchor.Top, Size = new(148f, 30f) },
            (notificationBadge = new NotificationBadge { Node = { Anchor = Anchor.TopRight, At = new(-20f, -8f) } }).Node);
    }

    public override void Register() => AddToUpdates();

    public void SetIconSprites(Picture up, Picture down) => (spriteSymbolUp, spriteSymbolDown) = (up, down);

    public override void VhoUpdate(float dt)
    {
        bool isLocked = !gameButton.interactable;
        bool isOpen = isDown && !isLocked;
        image.Picture = isLocked ? spriteLocked : isOpen ? spriteDown : spriteUp;
        image.Height = isOpen ? OPEN_HEIGHT + below : CLOSED_HEIGHT;
        image.Y = isOpen ? -below : CLOSED_STANDS;
        imageSymbol.Active = !isLocked;
        imageSymbol.Picture = isOpen ? spriteSymbolDown : spriteSymbolUp;
        bool hasCaption = text.Text.Length > 0;
        imageSymbol.Scale = new Vector3(isOpen ? 1.02f : hasCaption ? 0.84f : 1f);
        imageSymbol.Y = isOpen ? -62f : hasCaption ? SYMBOL_OVER_CAPTION : -56f;
        text.Y = isOpen ? -133f : -96f;
        text.FontSize = isOpen ? 23f : 21.5f;
        if (!isLocked)
            text.Color = isOpen ? colorTextDown : colorTextUp;
    }
}
