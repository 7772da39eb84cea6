namespace Services;

/// <summary>Sells the products of a catalogue for money.</summary>
public interface IStore
{
    bool IsAvailable { get; }

    /// <summary>The product's price as the store writes it, or an empty text when it cannot be bought.</summary>
    string GetPrice(string productId);

    /// <summary>Asks the player to confirm and answers whether the product was bought.</summary>
    void Buy(string productId, Action<bool> onAnswer);
}
