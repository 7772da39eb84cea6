namespace Ui;

/// <summary>A fan of cards over the battle: there are charms to choose from.</summary>
public partial class CharmSelectWidget : VhoBehaviour
{
    public GameButton button;
}
