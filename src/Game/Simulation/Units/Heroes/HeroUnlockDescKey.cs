namespace Simulation;

/// <summary>The hint how a hero is unlocked: a text with one amount.</summary>
public struct HeroUnlockDescKey
{
    private const int AMOUNT_SIZE = 60;

    public string descKey;
    public int amount;
    public bool isAmountHidden;

    public readonly string GetString() => Format(amount.ToString());

    public readonly string GetStringDarkBrownAmount() => Format(Wuxe.csdb(amount.ToString()));

    private readonly string Format(string amountText) =>
        string.Format(LM.Get(descKey), "\n" + Wuxe.SizeText(amountText, AMOUNT_SIZE) + "\n");
}
