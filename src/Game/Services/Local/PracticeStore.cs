using Engine.Host;

namespace Services;

/// <summary>There is no buying on the desktop. Developers can practise it: the store then asks, and takes no money.</summary>
public sealed class PracticeStore(bool isOpen) : IStore
{
    public bool IsAvailable => isOpen;

    public string GetPrice(string productId) => isOpen ? "0.00" : "";

    public void Buy(string productId, Action<bool> onAnswer)
    {
        if (isOpen && SystemPanel.stage != null)
            new PurchasePanel(productId, GetPrice(productId), onAnswer).Show();
        else
            FrameTasks.Post(() => onAnswer(false));
    }
}
