using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Everything that came out of a pack.</summary>
public class ShopLootpackSummary : VhoBehaviour
{
    private const float WIDTH = 704f;
    private const float FIRST_Y = -108f;
    private const float SMALL_STEP = 76f;
    private const float BIG_STEP = 126f;
    private const float ROOM_FOR_BUTTON = 172f;
    private const float LEAST_HEIGHT = 340f;

    public Label textBanner;
    public List<PanelLootItem> panelLootItems = [], panelLootItemsBig = [];
    public GameButton buttonDone;
    public ChestSpine chestSpine;
    public float timer;

    private readonly Node sheet;

    public ShopLootpackSummary()
    {
        var popup = new PopupFrame(WIDTH, 900f, 400f, closes: false) { Anchor = Anchor.Fill };
        textBanner = popup.Title;
        chestSpine = new ChestSpine();
        var place = new Node("Chest") { Size = Vector2.Zero, Anchor = Anchor.Top, Y = 70f, Scale = new(0.84f) };
        place.Add(chestSpine.Node);
        buttonDone = new GameButton(Drawn.Button(Palette.Buy), 300f, 96f, TextStyles.Price with { FontSize = 38f, Outline = Palette.Outline(Palette.Buy) });
        buttonDone.Node.Anchor = Anchor.Bottom;
        buttonDone.Node.Y = 98f;
        for (int i = 0; i < 2; i++)
        {
            panelLootItems.Add(new PanelLootItem(isBig: false) { Node = { Y = FIRST_Y - i * SMALL_STEP } });
            panelLootItemsBig.Add(new PanelLootItem(isBig: true) { Node = { Y = FIRST_Y - i * BIG_STEP } });
            popup.Add(panelLootItems[i].Node, panelLootItemsBig[i].Node);
        }
        popup.Add(buttonDone.Node);
        sheet = new Node("Sheet") { Size = new(WIDTH, 900f), Y = -40f };
        sheet.Add(place, popup);
        Node.Add(new Backdrop(), sheet);
    }

    public void InitStrings() => buttonDone.text!.Text = LM.Get("UI_OKAY");

    public void SetPack(ShopPack pack) => textBanner.Text = pack.GetName();

    /// <summary>Makes the sheet end below its last row.</summary>
    public void Fit()
    {
        float lowest = 0f;
        foreach (PanelLootItem row in (IEnumerable<PanelLootItem>)[.. panelLootItems, .. panelLootItemsBig])
        {
            if (row.Node.Active)
                lowest = MathF.Min(lowest, row.Node.Y - row.Node.Height / 2f);
        }
        sheet.Height = MathF.Max(LEAST_HEIGHT, ROOM_FOR_BUTTON - lowest);
    }
}
