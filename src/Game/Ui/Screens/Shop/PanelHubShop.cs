using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The hub's page for the shop.</summary>
public class PanelHubShop : VhoBehaviour
{
    private const float BEAM = 92f;

    /// <summary>Hangs here while it is in the hub.</summary>
    public PanelShop? panelShop;

    public GameButton buttonBack;
    public Label header;
    public ScrollView scrollView;
    public MenuShowCurrency menuShowCurrencyCredits, menuShowCurrencyAeons;
    public Node headerParent;

    public PanelHubShop()
    {
        const float BEYOND = 120f;
        var wall = new Image(Drawn.Wall(Palette.ShopWall)) { Anchor = Anchor.Fill, OffsetMin = new(0f, -BEYOND), OffsetMax = new(0f, BEYOND), Stretches = true };
        scrollView = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(0f, -BEYOND), OffsetMax = new(0f, -BEAM) };
        scrollView.Behaviours.Add(new VhoScrollView());
        scrollView.Content = new Node("Content") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        buttonBack = new GameButton("screens/widgets#button-back");
        menuShowCurrencyCredits = new MenuShowCurrency(isLarge: true);
        menuShowCurrencyAeons = new MenuShowCurrency(isLarge: true);
        headerParent = UiManager.Beam();
        headerParent.Add(
            buttonBack.Node.FromTop(50f, 42f),
            header = new Label("", TextStyles.OnWood) { Size = new(190f, 46f), Align = Align.Left }.FromTop(190f, 42f),
            menuShowCurrencyAeons.Node.FromTop(420f, 42f),
            menuShowCurrencyCredits.Node.FromTop(682f, 42f));
        Node.Add(wall, scrollView, headerParent);
    }

    public void InitStrings() => header.Text = LM.Get("UI_TAB_SHOP");

    /// <summary>1 is the top.</summary>
    public void MoveScrollTo(float normalizedPosition) => scrollView.VerticalPosition = normalizedPosition;
}
