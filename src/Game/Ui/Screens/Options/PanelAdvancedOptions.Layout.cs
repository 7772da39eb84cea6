using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelAdvancedOptions
{
    private const float WIDTH = 776f;
    private const float HEIGHT = 1290f;

    public PanelAdvancedOptions()
    {
        Node.Anchor = Anchor.Fill;
        Node.Active = false;
        var frame = new PopupFrame(WIDTH, HEIGHT) { Y = -6f };
        (headerText, closeButton) = (frame.Title, frame.CloseButton!);
        widgetsParent = new Node("Options") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f) };
        widgetsParent.Behaviours.Add(csf = new ChildrenContentSizeFitter { yOffset = 0f });
        var scroll = new ScrollView { Anchor = Anchor.Fill, OffsetMin = new(40f, 126f), OffsetMax = new(-40f, -56f), Content = widgetsParent };
        compassWidget = CreateWidget(0f);
        lowPowerWidget = CreateWidget(0f);
        notificationsWidget = CreateWidget(0f);
        appSleepWidget = CreateWidget(0f);
        cooldownUiWidget = CreateWidget(0f);
        notationWidget = CreateWidget(0f);
        LayOutSwitches();
        Image clock = Placing.Decor("screens/hud#clock").FromTop(78f, HEIGHT - 94f);
        clock.Scale = new Vector3(0.62f);
        frame.Add(
            scroll,
            new ColorBox(Color.FromHex("E9D0A0")) { Size = new(WIDTH - 90f, 3f), HitTarget = false }.FromTop(WIDTH / 2f, HEIGHT - 126f),
            clock,
            timeSinceLastSave = new Label("", TextStyles.Caption with { FontSize = 23f }) { Size = new(390f, 34f), Align = Align.Left }.FromTop(300f, HEIGHT - 94f),
            timeSinceLastSaveAmount = new Label("", TextStyles.Value with { FontSize = 26f }) { Size = new(226f, 38f), Align = Align.Right }.FromTop(612f, HEIGHT - 94f));
        Node.Add(new Backdrop(), frame);
    }

    private void LayOutSwitches()
    {
        childTogglesParent = new Node("Switches") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Width = 626f, Layout = new Column { Spacing = 10f }, FitHeight = Fit.Preferred };
        var lowered = new Node("Gap") { Size = new(626f, 14f) };
        childTogglesParent.Add(
            lowered,
            (minesToggle = new ToggleWidget()).Node,
            (specialOffersToggle = new ToggleWidget()).Node,
            (freeChestsToggle = new ToggleWidget()).Node,
            (sideQuestsToggle = new ToggleWidget()).Node);
        widgetsParent.Add(childTogglesParent);
    }
}
