using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A currency's sign and an amount.</summary>
public class MenuShowCurrency : VhoBehaviour
{
    public Image imageCurrency;
    public Image? image;
    public bool overrideColors;
    public Color[] textColors = [];
    public Label text;

    private Shown<(CurrencyType, double, GameMode)> shown;

    /// <summary>On a plate of paper: a large one as in the beam at the top, or a small one.</summary>
    public MenuShowCurrency(bool isLarge = false)
    {
        var plate = new Image(isLarge ? "screens/widgets#panel-top-plate" : "screens/widgets#panel-purse") { HitTarget = false };
        plate.Behaviours.Add(this);
        float sign = isLarge ? 66f : 56f;
        float left = isLarge ? 74f : 64f;
        plate.Add(
            imageCurrency = new Image((Picture?)null) { Anchor = Anchor.Left, At = new(isLarge ? 33f : 29f, 2f), Size = new(sign), HitTarget = false },
            text = new Label("", TextStyles.Gold with { FontSize = isLarge ? 39f : 30f }) { Anchor = Anchor.Fill, OffsetMin = new(left, 4f), OffsetMax = new(-12f, 0f), Align = Align.Left });
    }

    /// <summary>On no plate: sign and amount lie on what is already there, in a colour of their own.</summary>
    public MenuShowCurrency(TextStyle style)
    {
        var line = new Amount(UiData.inst.spriteGold, "", style);
        line.Behaviours.Add(this);
        (imageCurrency, text, overrideColors) = (line.Icon, line.Label, true);
    }

    /// <summary>The coin has another form in the challenge modes; every other currency looks the same everywhere.</summary>
    public void SetCurrency(CurrencyType currency, string amount, bool setColor, GameMode coinType)
    {
        UiData data = UiData.inst;
        imageCurrency.Picture = coinType switch
        {
            GameMode.RIFT => data.spriteCurrencyGoldSquare,
            GameMode.CRUSADE => data.spriteCurrencyGoldTriangle,
            GameMode.STANDARD => data.currencySprites[(int)currency],
            _ => imageCurrency.Picture,
        };
        if (image != null)
            image.Picture = data.currencyBgSprites[(int)currency];
        text.Text = amount;
        if (!setColor)
            return;
        if (!overrideColors)
            text.Color = UiManager.colorCurrencyTypes[(int)currency];
        else if (textColors.Length > 0)
            text.Color = textColors[(int)currency];
    }

    /// <summary>A balance in its colour; the text is only written when it changes.</summary>
    public void SetCurrency(Currency currency, GameMode coinType = GameMode.STANDARD)
    {
        if (shown.Changes((currency.type, currency.GetAmount(), coinType)))
            SetCurrency(currency.type, currency.GetString(), true, coinType);
    }

    public Vector3 GetCurrencyPosition() => imageCurrency.Position;
}
