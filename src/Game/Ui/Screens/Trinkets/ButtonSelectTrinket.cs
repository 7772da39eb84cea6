using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A hook on the shelf, with or without a trinket.</summary>
public class ButtonSelectTrinket : VhoBehaviour
{
    private const float SELECTED_SCALE = 1.2f;
    private const float WEARER_Y = -46f;

    // The shelf below covers what hangs lower.
    private const float SELECTED_WEARER_Y = -34f;

    private static readonly Picture place = Pictures.Get("screens/wardrobe#trinket-place");
    private static readonly Picture placeChosen = Pictures.Get("screens/wardrobe#trinket-place-chosen");

    public GameButton gameButton;
    public Node trinketParent, heroParent;
    public Image imageHero;

    /// <summary>The trinket can be upgraded.</summary>
    public Image notification;

    private TrinketUi? _trinketUi;

    public ButtonSelectTrinket()
    {
        Node.Name = "Hook";
        gameButton = new GameButton(place) { allowColorChangeInteractable = false };
        heroParent = new Node("Wearer") { At = new(38f, WEARER_Y) };
        heroParent.Add(
            new Image("screens/shop#medallion") { Scale = new(0.42f), HitTarget = false },
            imageHero = new Image((Picture?)null) { Y = 1f, Size = new(46f, 46f), HitTarget = false });
        gameButton.Node.Add(
            trinketParent = new Node("Trinket") { Y = -6f, Scale = new(0.68f) },
            heroParent,
            notification = new Image("screens/heroes#upgrade-marker") { At = new(40f, 38f), HitTarget = false });
        Node.Add(gameButton.Node);
    }

    /// <summary>Made when there is something to show.</summary>
    public TrinketUi trinketUi
    {
        get
        {
            if (_trinketUi == null)
                trinketParent.Add((_trinketUi = new TrinketUi()).Node);
            return _trinketUi;
        }
        set => _trinketUi = value;
    }

    public void SetEmpty()
    {
        SetSelected(false);
        gameButton.interactable = trinketParent.Active = heroParent.Active = notification.Active = false;
    }

    public void SetTrinket(Trinket trinket, Picture? wearer, bool isSelected, bool canUpgrade)
    {
        SetSelected(isSelected);
        gameButton.interactable = trinketParent.Active = true;
        trinketUi.Init(trinket);
        notification.Active = canUpgrade;
        heroParent.Active = wearer != null;
        imageHero.Picture = wearer;
    }

    // Buttons scale themselves while they are pressed, so the place around one tells that it is chosen.
    private void SetSelected(bool isSelected)
    {
        gameButton.raycastTarget.Picture = isSelected ? placeChosen : place;
        Node.Scale = isSelected ? new Vector3(SELECTED_SCALE, SELECTED_SCALE, 1f) : Vector3.One;
        heroParent.Y = isSelected ? SELECTED_WEARER_Y : WEARER_Y;
    }
}
