using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One hero's portrait to choose from.</summary>
public class ButtonNewHeroSelect : VhoBehaviour
{
    private const float PORTRAIT_SCALE = 1.34f;
    private const float SELECTED_SCALE = 1.1f;
    private const float BUSY_ALPHA = 0.6f;

    private static readonly Color busyFrame = Color.FromHex("B8A4B4");
    private static readonly Color busyShadow = Color.FromHex("6A5878");

    public HeroPortrait heroPortrait;
    public GameButton gameButton;
    public Image cornerIcon;
    public Picture spriteCornerNew, spriteLockedPortrait;
    public Picture? spriteHeroPortrait;
    public Label unlockLevelLabel;
    public Image lockIcon;
    public HeroDataBase? hero;

    private readonly Node body;

    /// <summary>Keeps the frame from shining through a busy hero.</summary>
    private readonly Image shadow = new((Picture?)null) { HitTarget = false, Color = busyShadow };

    public ButtonNewHeroSelect()
    {
        spriteCornerNew = Pictures.Get("icons/interface#spriteCornerNew");
        spriteLockedPortrait = Pictures.Get("icons/interface#spriteLockedPortrait");
        var touched = new Image((Picture?)null) { Name = "Hero", Size = new(146f, 160f) };
        touched.Behaviours.Add(this);
        touched.Add(body = new Node("Body") { Size = touched.Size });
        heroPortrait = new HeroPortrait { Node = { Scale = new(PORTRAIT_SCALE) } };
        heroPortrait.Node.Add(shadow);
        heroPortrait.hero.ToFront();
        gameButton = new GameButton
        {
            raycastTarget = touched,
            text = new Label("", TextStyles.Tab with { FontSize = 19f, Color = Color.White }) { Size = new(52f, 26f), Rotation = -8f }.FromTop(134f, 22f),
        };
        touched.Behaviours.Add(gameButton);
        body.Add(
            heroPortrait.Node,
            lockIcon = new Image("icons/interface#spriteLocked") { Size = new(48f, 48f), HitTarget = false }.FromTop(40f, 128f),
            unlockLevelLabel = new Label("", TextStyles.Name) { Size = new(80f, 40f) }.FromTop(98f, 132f),
            cornerIcon = new Image(spriteCornerNew) { Scale = new(0.74f), HitTarget = false }.FromTop(134f, 22f),
            gameButton.text);
    }

    public void SetSelected(bool isSelected) => body.Scale = new Vector3(isSelected ? SELECTED_SCALE : 1f);

    public void SetButtonState(bool exists, bool buyable, bool unlocked, bool everSelected, int evolveLevel, Picture? spriteModeFlag)
    {
        bool isKnown = exists && unlocked;
        // A locked hero can be tapped for the hint.
        gameButton.interactable = exists && (!unlocked || buyable);
        unlockLevelLabel.Active = lockIcon.Active = !isKnown;
        bool isBusy = isKnown && !buyable;
        shadow.Active = isBusy;
        heroPortrait.bg.Color = heroPortrait.frame.Color = isBusy ? busyFrame : Color.White;
        if (!isKnown)
        {
            heroPortrait.SetHero(spriteLockedPortrait, -1, true, -5f);
            heroPortrait.hero.Color = Color.White;
            cornerIcon.Active = gameButton.text!.Enabled = false;
            return;
        }
        heroPortrait.SetHero(spriteHeroPortrait, evolveLevel, true, -5f);
        bool isNew = buyable && !everSelected;
        cornerIcon.Picture = isNew ? spriteCornerNew : spriteModeFlag;
        cornerIcon.Active = isNew || spriteModeFlag != null;
        if (isNew)
            cornerIcon.SetNativeSize();
        gameButton.text!.Enabled = isNew;
        heroPortrait.hero.Color = Color.White.WithAlpha(isBusy ? BUSY_ALPHA : 1f);
        shadow.Picture = spriteHeroPortrait;
        shadow.Size = heroPortrait.hero.Size;
    }
}
