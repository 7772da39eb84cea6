using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>Offers a film for a reward, and pays it out afterwards.</summary>
public partial class PanelAdPopup : VhoBehaviour
{
    public float timer;
    public GameButton buttonWatch, buttonCancel, buttonCollect;
    public Label textTitle, textOffer;
    public Image imageReward;
    public MenuShowCurrency menuShowCurrency;
    public Picture spriteRewardScraps, spriteRewardTokens, spriteRewardCredit;

    public void InitStrings() { }

    public void SetDetails(CurrencyType currencyType, double amount, bool isAdWatched) { }
}
