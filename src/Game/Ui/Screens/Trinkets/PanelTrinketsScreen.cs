using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero's trinket, or the collection to choose one from. Each page has its own parts of it.</summary>
public partial class PanelTrinketsScreen : VhoBehaviour
{
    private const float NORMAL_DECORATION_Y = 85f;

    public GameButton? buttonTab;

    /// <summary>Sits on the tab until there are trinkets.</summary>
    public Image? lockedTabIcon;

    public GameButton? buttonUnequip;

    // What every page tells of a trinket.
    public ButtonUpgradeAnim buttonUpgrade;
    public Image imageMax;
    public Label textUpgradeProgressDesc, textUpgradeProgress, textLevel;
    public Scaler barUpgradeProgress;
    public PanelTrinketEffect[] panelTrinketEffects;
    public TrinketUi trinketUiSelected;

    /// <summary>The trinket's quest, and its upgrade when that is done.</summary>
    public Node selectedTrinketStateParent;

    public Node parentNotSelected, parentSelected;
    public Label textNotSelected;

    /// <summary>Where nothing hangs: an empty hook, or the box with the first trinket.</summary>
    public Node decorationRect, trinketBoxIcon;

    // Putting it on.
    public GameButton? buttonEquip;
    public Vector2 posButtonEquip;

    /// <summary>Takes the button's place while the hero has to wait.</summary>
    public Node? buttonCannotEquip;

    public Label? textEquip, textEquipTime;

    // The collection.
    public ButtonUpgradeAnim? buttonDestroy;
    public Label? textDestroy;
    public ButtonSelectTrinket[]? buttonSelectTrinkets;
    public GameButton[]? buttonCloses;
    public Node? scrollviewContent, shelves, sheet;

    /// <summary>The place of the shown trinket among all; -1 for none.</summary>
    public int selected = -1;

    private Shown<int> shownEquipTime;
    private Shown<double> shownProgress;

    public override void Register() => AddToInits();

    public override void Init() => posButtonEquip = buttonEquip?.Node.At ?? default;

    public void InitStrings()
    {
        buttonTab?.text!.Text = LM.Get("UI_TAB_TRINKETS");
        buttonUpgrade.textDown.Text = LM.Get("UI_UPGRADE");
        buttonDestroy?.textDown.Text = LM.Get("UI_DESTROY");
        textEquip?.Text = LM.Get("UI_TRINKET_CHANGE");
        buttonEquip?.text!.Text = LM.Get("UI_TRINKET_CHANGE");
        buttonUnequip?.text!.Text = LM.Get("UI_UNEQUIP");
    }

    public void SetTabLocked(bool isLocked)
    {
        buttonTab!.text!.Enabled = !isLocked;
        lockedTabIcon!.Active = isLocked;
    }

    /// <summary>The hero could have a trinket, and has none.</summary>
    public void SetEmptyTextNormal()
    {
        SetEmptyText(LM.Get("TRINKET_DOESNOT_HAVE"), false);
        decorationRect.Y = NORMAL_DECORATION_Y;
    }

    /// <summary>Trinkets are still to come.</summary>
    public void SetEmptyTextHint(string hint, bool hasFreeSlot)
    {
        SetEmptyText(hint, hasFreeSlot);
        decorationRect.Y = 0f;
    }

    /// <param name="showsBox">The first trinket waits in its box, not on a hook.</param>
    public void SetEmptyText(string text, bool showsBox)
    {
        textNotSelected.Text = text;
        trinketBoxIcon.Active = showsBox;
        hook.Active = !showsBox;
    }

    /// <summary>The hero's page, with his trinket or without.</summary>
    public void SetWorn(bool isWorn)
    {
        parentSelected.Active = isWorn;
        parentNotSelected.Active = !isWorn;
        buttonEquip!.text!.Text = textEquip!.Text = LM.Get(isWorn ? "UI_TRINKET_CHANGE" : "UI_EQUIP");
        // Opposite the button that takes it off, or alone in the middle.
        Vector2 takesOff = buttonUnequip!.Node.At;
        buttonEquip.Node.At = buttonCannotEquip!.At = isWorn ? takesOff with { X = -takesOff.X } : posButtonEquip;
    }

    /// <summary>Who has just changed his trinket has to wait; the time that is left stands in the button's place.</summary>
    public void SetEquipTimer(HeroDataBase selectingFor)
    {
        bool waits = selectingFor.trinketEquipTimer > 0f;
        buttonCannotEquip!.Active = waits;
        buttonEquip!.Node.Active = !waits;
        if (waits && shownEquipTime.Changes((int)selectingFor.trinketEquipTimer))
            textEquipTime!.Text = GameMath.GetTimeString(selectingFor.trinketEquipTimer);
    }

    public void SetDetails(Simulator sim, Trinket trinket)
    {
        bool isCapped = sim.IsTrinketCapped(trinket);
        bool canUpgrade = sim.CanUpgradeTrinket(trinket);
        if (UiManager.stateJustChanged)
        {
            trinketUiSelected.Init(trinket);
            textLevel.Text = Wuxe.cs(LM.Get("UI_HEROES_LV"), Palette.Level) + " " + trinket.GetTotalLevel();
            buttonUpgrade.textUp.Text = GameMath.GetDoubleString(trinket.GetUpgradeCost(trinket.GetTotalLevel()));
            textUpgradeProgressDesc.Text = isCapped ? LM.Get("TRINKET_QUEST_COMPLETED") : LM.Get("TRINKET_QUEST") + " " + trinket.req.GetDesc();
        }
        TrinketEffect? next = canUpgrade ? trinket.GetTrinketEffectToUpgrade() : null;
        for (int i = 0; i < panelTrinketEffects.Length; i++)
        {
            panelTrinketEffects[i].Node.Active = i < trinket.effects.Count;
            if (i < trinket.effects.Count)
                panelTrinketEffects[i].SetDetails(trinket.effects[i], trinket.effects[i] == next);
        }
        imageMax.Active = isCapped;
        buttonUpgrade.Node.Active = !isCapped;
        buttonUpgrade.gameButton.interactable = canUpgrade;
        // While the quest is not done, the price is not to blame.
        buttonUpgrade.textCantAffordColorChange = !sim.scraps.CanAfford(trinket.GetUpgradeCost(trinket.GetTotalLevel()));
        barUpgradeProgress.SetScale(isCapped ? 1f : trinket.req.GetProgress());
        if (shownProgress.Changes(trinket.req.progress))
            textUpgradeProgress.Text = isCapped ? "" : trinket.req.GetProgressString();
    }
}
