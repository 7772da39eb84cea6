using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The hub's page of all rings and their runes.</summary>
public class PanelHubTotems : VhoBehaviour
{
    private const float RUNES_TOP = 407f;

    public GameButton buttonBack;
    public Label headerText;
    public ButtonSelectTotem[] buttonTotems;
    public PanelHeroesRunes panelRunes;
    public RingRow ringScroll;
    public MenuShowCurrency menuShowCurrency;
    public int selectedTotem;

    public PanelHubTotems()
    {
        var head = new HubHead();
        (headerText, buttonBack) = (head.Title, head.BackButton);
        ringScroll = new RingRow { Clips = false }.FromTop(412f, 306f);
        buttonTotems = ringScroll.Buttons;
        panelRunes = new PanelHeroesRunes();
        panelRunes.Node.Anchor = Anchor.Fill;
        panelRunes.Node.OffsetMax = new Vector2(0f, -RUNES_TOP);
        menuShowCurrency = new MenuShowCurrency(isLarge: true);
        Node.Add(HubHead.Wall(Palette.HeroesWall), panelRunes.Node, head, ringScroll, menuShowCurrency.Node.FromTop(HubHead.COUNTER, 42f));
        SetSelectedTotem(selectedTotem);
    }

    public void InitStrings() => headerText.Text = LM.Get("UI_RINGS");

    public void SetSelectedTotem(int index)
    {
        selectedTotem = index;
        ringScroll.ShowSelected(index);
    }
}
