using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The fridge with all looks of a hero: to unwrap, to put on, to buy.</summary>
public partial class HeroSkinChanger : VhoBehaviour
{
    private const int BUTTONCOUNT = 15;

    public Label header, skinDescription, skinName;
    public Node skinNameParent;

    /// <summary>What the player has of the currency that the shown look costs.</summary>
    public MenuShowCurrency currency;

    public ButtonUpgradeAnim equipButton;
    public GameButton soloEquipButton, closeButton;
    public HeroAnimation heroAnimation;
    public ScrollView skinScroll;

    /// <summary>-1 before anything was chosen.</summary>
    public int selectedButtonIndex = -1;

    public List<SkinInventoryButton> skinInvButtons = [];

    /// <summary>Where closing leads.</summary>
    public UiState oldState;

    public HeroDataBase? selectedHero;
    public SkinData? selectedSkin;

    /// <summary>Everything is shown anew in the next frame.</summary>
    public bool updateDetails;

    public float collumnGap = 160f, rowGap = 180f;
    public Vector2 startPos = new(150f, -120f);

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        for (int i = 0; i < skinInvButtons.Count; i++)
        {
            int index = i;
            skinInvButtons[i].gameButton.onClick = () => SelectSkin(index);
        }
    }

    public void InitStrings()
    {
        header.Text = LM.Get("UI_SELECT_SKIN");
        equipButton.textDown.Text = LM.Get("UI_BUY");
        foreach (SkinInventoryButton button in skinInvButtons)
            button.newLabel.Text = LM.Get("UI_NEW");
    }

    public override void VhoUpdate(float dt) => MovePriceTag();

    public SkinInventoryButton GetSelectedButton() => skinInvButtons[selectedButtonIndex];

    public void SelectSkin(int index)
    {
        StopEffects();
        selectedButtonIndex = index;
        for (int i = 0; i < skinInvButtons.Count; i++)
            skinInvButtons[i].SetSelected(i == index);
        updateDetails = true;
    }

    public void SetScrollContentSize(int skinCount)
    {
        const float NARROWEST = 690f;
        skinScroll.Content!.Width = MathF.Max(NARROWEST, 2f * startPos.X + collumnGap * (MathF.Ceiling(skinCount / 2f) - 1f));
    }

    /// <summary>Shows a look in the second column, as far as the list goes.</summary>
    public void ScrollTo(int index)
    {
        skinScroll.Stop();
        skinScroll.Offset = new Vector2(MathF.Min(0f, MathF.Max(-skinScroll.Range.X, collumnGap - skinInvButtons[index].Node.X)), 0f);
    }
}
