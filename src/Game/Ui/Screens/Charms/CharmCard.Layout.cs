/*
 * Builds the node tree of a charm card and fills the fields that the Show and Set methods of the
 * class work on. The constructor lays icon, level tab and corner label over the background, and
 * LayOutProgress supplies the bar of copies. Texts start empty and the bar starts hidden, until
 * SetSoloCard or the owner of the card switches it on.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class CharmCard
{
    public const float WIDTH = 170f;
    public const float HEIGHT = 228f;

    private static readonly Vector2 barSize = new(150f, 26f);

    /// <param name="hasButton">Whether the card itself is touched, instead of what it lies on.</param>
    public CharmCard(bool hasButton = false)
    {
        Node.Size = new Vector2(WIDTH, HEIGHT);
        background = new Image(UiData.inst.spriteCharmBack) { HitTarget = hasButton };
        // The level tab and the label lie over the icon.
        background.Add(
            charmIcon = new Image((Picture?)null) { Size = new(128f), Y = 8f, HitTarget = false },
            levelParent = Placing.Decor("screens/rifts#level-tab"),
            newLabelParent = new Image("icons/interface#spriteCornerNew") { At = new(52f, 64f), Scale = new(0.84f), HitTarget = false, Active = false });
        levelParent.Y = -102f;
        levelParent.Add(levelText = new Label("", TextStyles.Price with { FontSize = 24f, Outline = null }) { Size = new(84f, 34f), Y = 2f });
        newLabelParent.Add(newLabel = new Label("", TextStyles.Name with { FontSize = 25f, Outline = Palette.Outline(Palette.Close) }) { Size = new(70f, 34f), Y = 1f });
        // The bar comes before the background, so that the card covers it when it slides up.
        var body = new Node("Body") { Anchor = Anchor.Fill, Children = { LayOutProgress(), background } };
        // Without this button the field stays null, so SetSoloCard and InitButton need a card
        // built with hasButton.
        if (hasButton)
            body.Behaviours.Add(button = new GameButton { raycastTarget = background, allowColorChangeInteractable = false });
        Node.Add(body);
    }

    // Hangs below the card and slides behind it.
    private Node LayOutProgress()
    {
        // The pivot is the top edge, so Y tells where the top lies against the card's lower edge.
        // At BAR_SHOWN it hangs 9.8 below; at BAR_HIDDEN it reaches from 13.6 to 50 above, wholly
        // behind the card.
        levelProgresBarParent = new Node("Copies") { Anchor = Anchor.Bottom, Pivot = new(0.5f, 1f), Y = BAR_SHOWN, Size = new(WIDTH, 36.4f), Active = false };
        var bar = new Bar(orangeSliderColor) { Size = barSize };
        levelProgresBar = new Scaler(bar);
        bar.Add(
            levelProgresBarText = new Label("", TextStyles.Bar with { FontSize = 21f }) { Size = new(130f, 30f), Y = 1f },
            levelupSpineAnim = new Figure("CharmLevelUp") { At = new(68f, 1f), Scale = new(0.5f), Active = false });
        levelupSpineAnim.Add(new UpgradeMarker());
        // Loops from the start, so ShowCopies only has to switch the figure on and off.
        levelupSpineAnim.Play("animation", loop: true);
        // Bar and maxedText share one place, and ShowCopies shows one or the other.
        levelProgresBarParent.Add(
            barPaper = new Image("screens/widgets#plate-gain") { Size = new(172f, 42f), HitTarget = false, Active = false },
            bar,
            maxedText = new Label("", TextStyles.Bar with { FontSize = 26f, Color = Color.FromHex("FFE15A") }) { Size = new(120f, 34f), Active = false });
        return levelProgresBarParent;
    }
}
