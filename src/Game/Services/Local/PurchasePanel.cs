using Engine.Widgets;

namespace Services;

/// <summary>The practice store's question before a purchase.</summary>
internal sealed class PurchasePanel : SystemPanel
{
    private readonly Action<bool> onAnswer;

    public PurchasePanel(string productId, string price, Action<bool> onAnswer) : base(new Vector2(640, 420), "Practice store")
    {
        this.onAnswer = onAnswer;
        Paper.Add(new Label($"{productId}\n{price}\nNothing is charged.", TextStyles.Sentence) { At = new Vector2(0, 30), Size = new Vector2(540, 150), Wraps = true });
        AddButton(LM.Get("UI_CANCEL"), Palette.Close, -140, () => Answer(false));
        AddButton(LM.Get("UI_BUY"), Palette.Buy, 140, () => Answer(true));
    }

    protected override void Cancel() => Answer(false);

    private void Answer(bool isBought)
    {
        Destroy();
        onAnswer(isBought);
    }
}
