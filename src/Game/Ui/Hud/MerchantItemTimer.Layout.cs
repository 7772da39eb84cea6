using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class MerchantItemTimer
{
    private const float WIDTH = 163f;
    private const float HEIGHT = 47f;
    private const float ICON_X = -7.5f;
    private const float ICON_SCALE = 0.56f;
    private const float GOLD_BOOST_SHIFT = -8.5f;

    public MerchantItemTimer()
    {
        Node.Size = new Vector2(WIDTH, HEIGHT);
        Node.Pivot = new Vector2(1f, 0.5f);
        // The plate leaves the screen to the right; its ink and shadow need some room in the mask.
        rectMask = new Node("Mask") { Size = new(WIDTH + 20f, HEIGHT + 28f), Clips = true };
        rectMask.Add(image = Placing.Decor("screens/hud#plate-item"));
        Node iconPlace = new Node("IconPlace") { Scale = new(ICON_SCALE) }.FromTop(36f, HEIGHT / 2f);
        iconPlace.Add(imageIcon = new Image((Picture?)null) { HitTarget = false });
        Node.Add(rectMask, iconPlace, text = new Label("", TextStyles.Value with { FontSize = 26f }) { Size = new(94f, 36f) }.FromTop(106f, 22f));
    }

    /// <summary>Lays the clock out for the kind of effect that it shows.</summary>
    public void SetItemType(Type itemType)
    {
        this.itemType = itemType;
        bgDeltaX = itemType == typeof(MerchantItemGoldBoost) ? GOLD_BOOST_SHIFT : 0f;
        bool standsHigher = itemType == typeof(MerchantItemTimeWarp) || itemType == typeof(MerchantItemRefresherOrb)
            || itemType.IsSubclassOf(typeof(DropPowerup));
        imageIcon.At = new Vector2(ICON_X, standsHigher ? 8f : 0f);
        rectMask.At = new Vector2(bgDeltaX, 0f);
        image.At = new Vector2(-bgDeltaX, 0f);
        image.Size = new Vector2(WIDTH + 2f * bgDeltaX, HEIGHT);
    }
}
