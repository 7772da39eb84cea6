using Engine.Motion;
using Engine.Scene;

namespace Ui;

/// <summary>A total that slides in from the right while its currency is collected.</summary>
public class PanelCurrencySide : VhoBehaviour
{
    public MenuShowCurrency panelCurrency;
    public float timer;
    public const float MovePeriod = 0.3f;
    public const float Period = 5f;
    public const float XOffset = -230f;
    public CurrencyType currencyType;

    /// <summary>Rests behind the right edge of what it hangs in.</summary>
    public PanelCurrencySide()
    {
        panelCurrency = new MenuShowCurrency(isLarge: true) { Node = { Size = new(-XOffset, 66f) } };
        Node.Anchor = Anchor.Right;
        Node.Pivot = new Vector2(0f, 0.5f);
        Node.Size = panelCurrency.Node.Size;
        Node.Add(panelCurrency.Node);
    }

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => Hide();

    /// <summary>Takes it back behind the edge at once.</summary>
    public void Hide()
    {
        timer = Period;
        Node.At = Vector2.Zero;
        currencyType = CurrencyType.GOLD;
    }

    public override void VhoUpdate(float dt)
    {
        if (timer >= Period)
            return;
        timer += dt;
        if (timer >= Period)
        {
            Hide();
            return;
        }
        float sliding = MathF.Min(MovePeriod, MathF.Min(timer, Period - timer));
        Node.At = new Vector2(Easing.SineEaseOut(sliding, 0f, XOffset, MovePeriod), 0f);
    }

    public void SetCurrency(CurrencyType currency, string amount)
    {
        panelCurrency.SetCurrency(currency, amount, true, GameMode.STANDARD);
        if (currency == currencyType)
            return;
        currencyType = currency;
        if (timer >= Period)
            timer = 0f;
        else if (timer >= MovePeriod)
            timer = MovePeriod;
    }
}
