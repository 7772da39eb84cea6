namespace Ui;

/// <summary>Buys a charm of the hour.</summary>
public class UICommandBuyFlashOffer : UiCommand
{
    public int offerIndex;

    public override void Apply(Simulator sim) => sim.TryBuyFlashOffer(offerIndex);
}
