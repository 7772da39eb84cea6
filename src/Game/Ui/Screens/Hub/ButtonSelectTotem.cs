using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One ring to choose from. Its owner says which; the widget keeps its pictures in step.</summary>
public class ButtonSelectTotem : VhoBehaviour
{
    public Image image, imageIcon;
    public GameButton gameButton;
    public Image imageModeFlag;
    public Picture spriteBgLocked, spriteBgUnlocked;
    public Picture? spriteIcon;
    public bool locked;
    public TotemDataBase? totem;

    /// <summary>The stage that brings a locked ring.</summary>
    public Label textStage;

    public ButtonSelectTotem(Picture unlocked, Picture locked, float iconSize)
    {
        (spriteBgUnlocked, spriteBgLocked) = (unlocked, locked);
        image = new Image(unlocked) { Name = "Ring" };
        image.Behaviours.Add(this);
        gameButton = new GameButton { raycastTarget = image, overrideDefaultNotInteractableColor = true, notInteractableColor = Color.FromHex("C4A8A4") };
        image.Behaviours.Add(gameButton);
        image.Add(
            imageIcon = new Image((Picture?)null) { Size = new(iconSize, iconSize), HitTarget = false },
            imageModeFlag = new Image((Picture?)null) { Size = new(58f, 58f), Anchor = Anchor.TopRight, At = new(-14f, -10f), HitTarget = false, Active = false },
            textStage = new Label("", TextStyles.Name) { Y = -48f, Size = new(120f, 38f) });
    }

    public override void Register() => AddToUpdates();

    public override void VhoUpdate(float dt)
    {
        imageIcon.Active = !locked;
        Picture ground = locked ? spriteBgLocked : spriteBgUnlocked;
        if (image.Picture != ground)
        {
            image.Picture = ground;
            image.SetNativeSize();
        }
        if (!locked)
            imageIcon.Picture = spriteIcon;
    }
}
