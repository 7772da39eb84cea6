using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// The page of all trinkets: shelves and a sheet as in a run, without a hero to dress.
public partial class PanelHubDatabase
{
    private const float TOP = 128f, SHELVES_TOP = 349f, BELOW_SHELVES = 575f, BELOW_TEXT = 224f;

    public PanelTrinketsScreen panelTrinkets;

    /// <summary>The shelves, and the sheet below them.</summary>
    public Node trinketTabScrollParent, trinketEmptyDecorationRect;

    public Label trinketsLabel, trinketsDesc;

    /// <summary>Nothing but how to get the first trinket.</summary>
    public void SetTrinketTabHintOnly() => ShowShelves(false, BELOW_TEXT);

    public void SetTrinketTabNormal() => ShowShelves(true, BELOW_SHELVES);

    private void ShowShelves(bool isShown, float sheetTop)
    {
        trinketTabScrollParent.Active = isShown;
        Utility.SetTopDelta(trinketEmptyDecorationRect, TOP + sheetTop);
    }

    private void LayOutTrinkets()
    {
        trinketTabScrollParent = panelTrinkets.shelves!;
        trinketTabScrollParent.Y = -SHELVES_TOP;
        trinketEmptyDecorationRect = panelTrinkets.sheet!;
        trinketEmptyDecorationRect.Anchor = Anchor.Fill;
        trinketEmptyDecorationRect.OffsetMin = new Vector2(16f, 6f);
        trinketEmptyDecorationRect.OffsetMax = new Vector2(-16f, -TOP - BELOW_SHELVES);
        panelTrinkets.Node.Add(
            trinketsLabel = new Label("", TextStyles.OnWood with { FontSize = 30f }) { Size = new(200f, 40f) }.FromTop(120f, 311f),
            trinketsDesc = new Label("", TextStyles.Sentence with { Weight = FontWeight.Bold, Color = Palette.WoodText }) { Size = new(560f, 60f), Align = Align.Left, Wraps = true }.FromTop(510f, 311f));
    }
}
