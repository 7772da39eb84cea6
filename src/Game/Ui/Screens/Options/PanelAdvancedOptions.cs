using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The rarer wishes: frame rate, sleep, notifications, numbers.</summary>
public partial class PanelAdvancedOptions : VhoBehaviour
{
    private const float ROW = 210f;
    private const float SWITCH = 96f;

    public Label headerText;
    public ChildrenContentSizeFitter csf;
    public GameButton closeButton;
    public OptionWidget compassWidget, lowPowerWidget, appSleepWidget, notificationsWidget, cooldownUiWidget, notationWidget;
    public Node childTogglesParent;
    public ToggleWidget minesToggle, specialOffersToggle, freeChestsToggle, sideQuestsToggle;
    public Label timeSinceLastSave, timeSinceLastSaveAmount;

    /// <summary>All rows from top to bottom.</summary>
    public List<OptionWidget> widgets = [];

    public Node widgetsParent;

    public override void Register() => AddToInits();

    public override void Init() => csf.SetSize(10f, false);

    public void InitStrings()
    {
        headerText.Text = LM.Get("OPTIONS_ADVANCED");
        SetTexts(compassWidget, "UI_OFFLINE_COMPASS");
        SetTexts(lowPowerWidget, "UI_OPTIONS_LOW_POWER");
        SetTexts(appSleepWidget, "UI_OPTIONS_APP_SLEEP");
        SetTexts(notationWidget, "UI_OPTIONS_NOTATION");
        SetTexts(notificationsWidget, "NOTIFICATIONS");
        SetTexts(cooldownUiWidget, "UI_OPTIONS_SECONDARY_CDS");
        minesToggle.headerText.Text = LM.Get("UI_MINES");
        specialOffersToggle.headerText.Text = LM.Get("UI_SPECIAL_OFFERS");
        freeChestsToggle.headerText.Text = LM.Get("UI_SHOP_CHEST_0_L");
        sideQuestsToggle.headerText.Text = LM.Get("UI_SIDE_QUEST_NOT");
        timeSinceLastSave.Text = LM.Get("UI_TIME_SINCE_LAST_SAVE");
    }

    private static void SetTexts(OptionWidget widget, string key)
    {
        widget.headerText.Text = LM.Get(key);
        widget.descriptionText.Text = LM.Get(key + "_DESC");
    }

    /// <summary>Stacks the rows that are shown; the switches below the notifications need room for so many.</summary>
    public void OrderWidgetPositions(int childCount)
    {
        float y = -10f;
        foreach (OptionWidget widget in widgets)
        {
            if (!widget.Node.Active)
                continue;
            widget.Node.Y = y;
            if (widget == notificationsWidget && widget.toggleButton.isOn)
                y -= childCount * SWITCH - 30f;
            y -= ROW;
        }
        csf.SetSize(10f, false);
    }

    public OptionWidget CreateWidget(float yPos)
    {
        var widget = new OptionWidget { Node = { Y = yPos } };
        widgetsParent.Add(widget.Node);
        widgets.Add(widget);
        return widget;
    }
}
