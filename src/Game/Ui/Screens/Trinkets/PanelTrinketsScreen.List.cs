using Engine.Drawing;
using Engine.Scene;

namespace Ui;

// The shelves with everything the player owns, and the trinket that was taken from them.
public partial class PanelTrinketsScreen
{
    public const float X_PADDING = 24f, X_BUTTON_SELECT = 65f, X_DELTA_BUTTON_SELECT = 130f, Y0_BUTTON_SELECT = 79f, Y1_BUTTON_SELECT = -79f;

    private const int ROWS = 2;

    /// <summary>Hangs up one hook for each trinket that there is room for, in columns from the left.</summary>
    public void InitButtonSelectTrinkets(int numSlots)
    {
        int columns = (numSlots + ROWS - 1) / ROWS;
        scrollviewContent!.Width = 2f * X_PADDING + X_DELTA_BUTTON_SELECT * columns;
        foreach (ButtonSelectTrinket button in buttonSelectTrinkets!)
            button.Node.Destroy();
        buttonSelectTrinkets = new ButtonSelectTrinket[numSlots];
        for (int i = numSlots - 1; i >= 0; i--)
        {
            float x = X_PADDING + X_BUTTON_SELECT + X_DELTA_BUTTON_SELECT * (i / ROWS);
            buttonSelectTrinkets[i] = new ButtonSelectTrinket { Node = { Anchor = Anchor.Left, At = new(x, i % ROWS == 0 ? Y0_BUTTON_SELECT : Y1_BUTTON_SELECT) } };
            scrollviewContent.Add(buttonSelectTrinkets[i].Node);
        }
    }

    /// <param name="selectingFor">Who could put the trinket on; nobody in the hub.</param>
    public void UpdateSelected(Simulator sim, HeroDataBase? selectingFor, Dictionary<string, Picture> spritesHeroPortrait)
    {
        if (UiManager.stateJustChanged)
            UpdateList(sim, spritesHeroPortrait);
        if (selected < 0)
            return;
        Trinket trinket = sim.allTrinkets[selected];
        if (UiManager.stateJustChanged)
        {
            buttonDestroy!.textUp.Text = GameMath.GetDoubleString(trinket.GetDestroyCostCredits());
            textDestroy!.Text = Wuxe.cs("+" + GameMath.GetDoubleString(trinket.GetDestroyReward()), UiManager.colorCurrencyTypes[(int)CurrencyType.SCRAPS]);
        }
        buttonDestroy!.gameButton.interactable = sim.CanDestroyTrinket(trinket);
        SetDetails(sim, trinket);
        if (selectingFor == null)
            return;
        SetEquipTimer(selectingFor);
        buttonEquip!.interactable = selectingFor.trinket != trinket;
        buttonEquip.text!.Text = LM.Get(buttonEquip.interactable ? "UI_EQUIP" : "UI_EQUIPPED");
    }

    /// <summary>Nothing is taken from the shelves, or nothing hangs there.</summary>
    public void SetEmptyTextShelves(Simulator sim) =>
        SetEmptyText(LM.Get(sim.HasAnyTrinket() ? "TRINKET_SELECT" : "TRINKET_DOESNOT_HAVE"), false);

    private void UpdateList(Simulator sim, Dictionary<string, Picture> spritesHeroPortrait)
    {
        if (selected >= sim.allTrinkets.Count)
            selected = -1;
        for (int i = 0; i < buttonSelectTrinkets!.Length; i++)
        {
            if (i >= sim.allTrinkets.Count)
            {
                buttonSelectTrinkets[i].SetEmpty();
                continue;
            }
            Trinket trinket = sim.allTrinkets[i];
            Picture? wearer = sim.GetHeroWithTrinket(trinket) is { } hero ? spritesHeroPortrait[hero.id] : null;
            buttonSelectTrinkets[i].SetTrinket(trinket, wearer, i == selected, sim.CanUpgradeTrinket(trinket));
        }
        parentSelected.Active = selected >= 0;
        parentNotSelected.Active = selected < 0;
    }
}
