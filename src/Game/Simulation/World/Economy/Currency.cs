namespace Simulation;

/// <summary>A balance of one currency. Callers ask <see cref="CanAfford"/> before they <see cref="Decrement"/>.</summary>
public class Currency(CurrencyType type)
{
    // A balance shown as 100 may hold a little less, so prices are forgiving by just under a half.
    private const double TOLERANCE = 0.49;

    public readonly CurrencyType type = type;
    private double amount;

    public void InitZero() => amount = 0;

    public void Increment(double x) => SetAmount(amount + x);

    public void Decrement(double x)
    {
        amount -= x;
        PlayerStats.OnCurrencySpent(type, x);
    }

    public bool CanAfford(double price) => price <= amount + TOLERANCE;

    public double GetAmount() => amount;

    public void SetAmountForLoading(double amount) => SetAmount(amount);

    public string GetString() => GameMath.GetDoubleString(amount);

    // What is not for sale costs infinity, so a balance must never get there.
    private void SetAmount(double newAmount)
    {
        if (!double.IsNaN(newAmount))
            amount = Math.Min(newAmount, double.MaxValue);
    }
}
