using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One ring to choose from. Its owner says which, and whether it is locked.</summary>
public partial class ButtonSelectTotem : VhoBehaviour
{
    public Image image, imageIcon;
    public GameButton gameButton;

    /// <summary>The mode whose world uses this ring.</summary>
    public Image imageModeFlag;

    public Picture spriteBgLocked, spriteBgUnlocked;
    public Picture? spriteIcon;
    public bool locked;
    public TotemDataBase? totem;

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
