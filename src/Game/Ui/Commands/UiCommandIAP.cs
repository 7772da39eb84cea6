namespace Ui;

/// <summary>Hands a purchase over to the store; the goods come with its answer.</summary>
public class UiCommandIAP : UiCommand
{
    public int index;

    /// <summary>Gems rain on the hub's page instead of the battle.</summary>
    public bool isHubShop;

    public DropPosition dropPosition;
    public Action<bool> onAnswer;

    public override void Apply(Main main) => Purchases.Buy(index, isHubShop, dropPosition, onAnswer);

    public override void Apply(Simulator sim)
    {
    }
}
