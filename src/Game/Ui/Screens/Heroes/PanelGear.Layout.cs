/*
 * Builds the widget tree of one gear row in the constructor and keeps the parts that SetLooted,
 * SetUnLooted and SetDetails later switch and fill. The name and the bonus columns hang under
 * infoParent, so one switch hides them together. The frames, the icon, the upgrade button and the
 * max badge are direct children of the row and are switched one by one.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelGear
{
    private static readonly Color better = Color.FromHex("4E9A12");

    private readonly Image missingFrame;

    public PanelGear()
    {
        var row = new Image("screens/widgets#panel-paper") { Size = new(788f, 140f) };
        row.Behaviours.Add(this);
        // The order is the index: SetDetails looks up gear.level here, so level 0 gives common and
        // level 5 mythical.
        spritesIconBg = [.. new[] { "common", "uncommon", "rare", "epic", "legendary", "mythical" }.Select(level => Pictures.Get("icons/gear#frame-gear-" + level))];
        TextStyle value = TextStyles.Value with { FontSize = 24f };
        // Lines divides 31 by the font's line height, so columns of different font size keep their
        // lines level: about 1.15 at size 23 and 1.10 at size 24.
        textBonus = Lines(value with { Weight = FontWeight.Bold, FontSize = 23f, Color = Palette.Description }, 250f, Align.Left);
        textBonusPercent = Lines(value, 130f, Align.Right);
        textBonusNextPercent = Lines(value with { Color = better }, 96f, Align.Left);
        infoParent = new Node("Info") { Anchor = Anchor.Fill };
        infoParent.Add(
            textGearName = new Label("", TextStyles.Name with { Outline = null, FontSize = 28f }) { Size = new(420f, 38f), Align = Align.Left }.FromTop(350f, 31f),
            textBonus.FromTop(265f, 84f), textBonusPercent.FromTop(359f, 84f), textBonusNextPercent.FromTop(508f, 84f));
        // The arrows sit at 15.5 and -15.5, 31 apart like the text lines. As children of the label
        // they vanish with it at the highest level.
        for (int i = 0; i < 2; i++)
            textBonusNextPercent.Add(new Image("screens/items#arrow-better") { At = new(-64f, 15.5f - 31f * i), HitTarget = false });
        buttonUpgrade = new ButtonUpgradeAnim(190f, 104f, 32f, 25f) { iconUpType = ButtonUpgradeAnim.IconType.SCRAPS };
        row.Add(
            infoParent,
            imageIconBg = new Image(spritesIconBg[0]) { HitTarget = false }.FromTop(70f, 66f),
            missingFrame = Placing.Decor("icons/gear#frame-gear-missing").FromTop(70f, 66f),
            imageIcon = new Image((Picture?)null) { Size = new(86f, 86f), HitTarget = false }.FromTop(70f, 65f),
            notLootedDescription = new Label("", TextStyles.Sentence with { Color = Palette.SecondLine }) { Size = new(560f, 90f), Wraps = true, Align = Align.Left }.FromTop(430f, 66f),
            buttonUpgrade.Node.FromTop(677f, 67f),
            badgeMaxLevel = Placing.MaxMark().FromTop(677f, 66f));
    }

    /// <summary>Two lines, as far apart in all columns.</summary>
    private static Label Lines(TextStyle style, float width, Align align) => new("", style) { Size = new(width, 64f), Align = align, LineSpacing = 31f / (style.FontSize * 1.172f) };
}
