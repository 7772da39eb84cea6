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

    public void InitStrings()
    {
        buttonCancel.text!.Text = LM.Get("UI_CANCEL");
        buttonCollect.text!.Text = LM.Get("UI_COLLECT");
        buttonWatch.text!.Text = LM.Get("UI_AD_WATCH");
    }

    /// <summary>The offer with its two buttons, or the reward of a film that was watched to the end.</summary>
    public void SetDetails(CurrencyType currencyType, double amount, bool isAdWatched)
    {
        buttonWatch.Node.Active = buttonCancel.Node.Active = !isAdWatched;
        buttonCollect.Node.Active = isAdWatched;
        (Picture picture, string key) = GetReward(currencyType);
        imageReward.Picture = picture;
        textTitle.Text = LM.Get(isAdWatched ? "UI_AD_COLLECT_" + key : "UI_AD_TITLE");
        textOffer.Text = LM.Get(isAdWatched ? "UI_AD_WATCHED_DESC" : "UI_AD_WATCH_DESC_" + key);
        menuShowCurrency.SetCurrency(currencyType, GameMath.GetDoubleString(amount), false, GameMode.STANDARD);
    }

    // A server may let the dragon carry the last two as well.
    private (Picture Picture, string Key) GetReward(CurrencyType currencyType) => currencyType switch
    {
        CurrencyType.GOLD => (UiManager.spriteRewardGold, "GOLD"),
        CurrencyType.SCRAPS => (spriteRewardScraps, "SCRAPS"),
        CurrencyType.CREDITS => (spriteRewardCredit, "GEMS"),
        CurrencyType.TOKENS => (spriteRewardTokens, "TOKENS"),
        CurrencyType.MYTHSTONES => (UiData.inst.spriteUnlockMythstones, "MYTHSTONES"),
        CurrencyType.AEONS => (UiData.inst.spriteRewardAeon, "AEONS"),
        _ => throw new NotImplementedException(currencyType.ToString()),
    };
}
