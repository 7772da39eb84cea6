using Core;
using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;
using Simulation;
using Ui;

namespace Workbench.Shots;

/// <summary>The widgets that the screens share, in every state.</summary>
internal static class WidgetSheet
{
    public static void Build(Stage stage)
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        UiData data = UiData.inst = new UiData();
        (UiManager.spriteGoldIcon, UiManager.spriteGoldIconDisabled) = (data.spriteGold, data.spriteGoldDisabled);
        (ButtonOnOff.onString, ButtonOnOff.offString) = (LM.Get("UI_OPTIONS_ON"), LM.Get("UI_OPTIONS_OFF"));
        var page = new Node("Widgets") { Anchor = Anchor.Fill };
        stage.Canvas.Add(new ColorBox(Palette.Paper) { Anchor = Anchor.Fill }, page);

        float y = -90f;
        Prices(page, ref y);
        Small(page, ref y);
        var frame = new PopupFrame(640f, 330f) { Anchor = Anchor.Top, At = new(0f, y - 290f) };
        frame.Title.Text = "A popup";
        page.Add(frame);

        UiManager.RegisterObjects(page);
        UiManager.CallToInits();
        page.Find<NotificationBadge>()!.numNotifications = 3;
        for (int i = 0; i < 40; i++)
        {
            Clock.Advance(1 / 30f);
            UiManager.CallToUpdates(1 / 30f);
            stage.ArrangeLayouts();
        }
    }

    private static void Prices(Node page, ref float y)
    {
        ButtonUpgradeAnim[] buttons =
        [
            Price("12.4K", "+310", _ => { }),
            Price("9.6K", "LEVEL UP!", button => (button.isLevelUp, button.iconDownType) = (true, ButtonUpgradeAnim.IconType.NONE)),
            Price("18.3K", "+960", button => button.gameButton.interactable = false),
            Price("120", "Reroll", button => (button.iconUpType, button.iconDownType, button.fakeDisabled) = (ButtonUpgradeAnim.IconType.MYTHSTONES, ButtonUpgradeAnim.IconType.NONE, true)),
            Price("50", "A much longer caption", button => (button.iconUpType, button.iconDownType) = (ButtonUpgradeAnim.IconType.CREDITS, ButtonUpgradeAnim.IconType.NONE)),
            Price("7", "Buy", button => (button.iconUpType, button.iconDownType, button.textCantAffordColorChangeManual) = (ButtonUpgradeAnim.IconType.TOKENS, ButtonUpgradeAnim.IconType.NONE, true)),
            Price("30", "Evolve", button => (button.iconUpType, button.iconDownType) = (ButtonUpgradeAnim.IconType.SCRAPS, ButtonUpgradeAnim.IconType.NONE)),
            Price("300", "Open", button => (button.iconUpType, button.iconDownType) = (ButtonUpgradeAnim.IconType.AEONS, ButtonUpgradeAnim.IconType.NONE)),
        ];
        for (int i = 0; i < buttons.Length; i++)
            Put(page, buttons[i], 112f + i % 4 * 199f, y - i / 4 * 140f);
        y -= 280f;
    }

    private static void Small(Node page, ref float y)
    {
        Put(page, new ButtonOnOff { isOn = true }, 90f, y);
        Put(page, new ButtonOnOff(), 220f, y);
        var badge = new NotificationBadge();
        Put(page, badge, 320f, y);
        var purse = new MenuShowCurrency();
        purse.SetCurrency(CurrencyType.CREDITS, "285", true, GameMode.STANDARD);
        Put(page, purse, 450f, y);
        var plate = new MenuShowCurrency(isLarge: true);
        plate.SetCurrency(CurrencyType.MYTHSTONES, "1.25K", true, GameMode.STANDARD);
        Put(page, plate, 680f, y);
        y -= 120f;
        Color[] faces = [Palette.Buy, Palette.Info, Palette.Close, Palette.Tile];
        for (int i = 0; i < faces.Length; i++)
        {
            var button = new GameButton(Drawn.Button(faces[i]), 180f, 90f, TextStyles.Price with { Outline = Palette.Outline(faces[i]) });
            button.text!.Text = i == 3 ? "Disabled" : "Button";
            button.interactable = i != 3;
            Put(page, button, 112f + i * 199f, y);
        }
    }

    private static ButtonUpgradeAnim Price(string up, string down, Action<ButtonUpgradeAnim> change)
    {
        var button = new ButtonUpgradeAnim { iconUpType = ButtonUpgradeAnim.IconType.GOLD, iconDownType = ButtonUpgradeAnim.IconType.UPGRADE_ARROW };
        (button.textUp.Text, button.textDown.Text) = (up, down);
        change(button);
        return button;
    }

    private static void Put(Node page, Behaviour widget, float x, float y)
    {
        widget.Node.Anchor = Anchor.TopLeft;
        widget.Node.At = new(x, y);
        page.Children.Add(widget);
    }
}
