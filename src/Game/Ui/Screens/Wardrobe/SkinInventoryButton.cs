using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One of a hero's looks: his face in it, or a lock.</summary>
public class SkinInventoryButton : VhoBehaviour
{
    private const float SELECTED_SCALE = 1.2f;

    public Image skinIcon, lockIcon, frame, equippedCheckmark, priceTagIcon;
    public Node newBadge, priceTagParent;
    public Label newLabel;
    public GameButton gameButton;

    /// <summary>Holds everything that can be seen.</summary>
    public Node allRenderersParent;

    private readonly Image chosen;

    public SkinInventoryButton()
    {
        var touched = new Image((Picture?)null) { Name = "Skin", Size = new(150f, 156f) };
        touched.Behaviours.Add(this);
        gameButton = new GameButton { raycastTarget = touched };
        touched.Behaviours.Add(gameButton);
        allRenderersParent = new Node("Body");
        priceTagParent = PriceTag(out priceTagIcon);
        newBadge = Placing.Decor("icons/interface#spriteCornerNew");
        newBadge.Size = new Vector2(66f, 66f);
        newBadge.At = new Vector2(50f, 50f);
        newBadge.Add(newLabel = new Label("", TextStyles.Tab with { FontSize = 17f, Color = Color.White }) { Size = new(46f, 24f), Rotation = -8f });
        allRenderersParent.Add(
            chosen = Placing.Decor("screens/wardrobe#skin-chosen"),
            frame = new Image(UiData.inst.skinFramePassive) { HitTarget = false },
            lockIcon = new Image("icons/interface#spriteLocked") { Size = new(66f, 66f), HitTarget = false },
            skinIcon = new Image((Picture?)null) { Size = new(100f, 100f), Scale = new(1.28f), Y = -8f, HitTarget = false },
            equippedCheckmark = new Image("screens/wardrobe#skin-worn") { At = new(-46f, 46f), HitTarget = false },
            priceTagParent,
            newBadge);
        touched.Add(allRenderersParent);
        equippedCheckmark.Active = chosen.Active = false;
    }

    /// <summary>A tag on the lower right corner of a look, with the sign of what it costs.</summary>
    public static Node PriceTag(out Image sign)
    {
        var tag = new Node("PriceTag") { At = new(52f, -50f), Rotation = -8f };
        tag.Add(Placing.Decor("screens/wardrobe#skin-price"), sign = new Image((Picture?)null) { Size = new(31f, 31f), At = new(0f, -6f), HitTarget = false });
        return tag;
    }

    public void SetSelected(bool isSelected)
    {
        chosen.Active = isSelected;
        allRenderersParent.Scale = new Vector3(isSelected ? SELECTED_SCALE : 1f);
        if (isSelected)
            Node.ToFront();
    }

    /// <summary>A look that the hero is too simple for shows nothing but its lock.</summary>
    public void ShowSkin(SkinData skin, Picture face, bool isUnlocked)
    {
        lockIcon.Active = !isUnlocked;
        skinIcon.Active = isUnlocked;
        skinIcon.Picture = face;
        frame.Picture = isUnlocked ? UiData.inst.skinFrameActive : UiData.inst.skinFramePassive;
        priceTagIcon.Picture = UiData.inst.currencySprites[(int)skin.currency];
    }
}
