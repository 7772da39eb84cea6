namespace Ui;

/// <summary>Marks a purchase in the store; the goods come with its confirmation.</summary>
public class UiCommandIAP : UiCommand
{
    public int index;

    public override void Apply(Simulator sim)
    {
    }
}
