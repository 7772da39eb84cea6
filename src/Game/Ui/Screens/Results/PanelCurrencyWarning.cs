using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Tells what is missing and where to get it.</summary>
public partial class PanelCurrencyWarning : VhoBehaviour
{
    public enum PopupType { MYTHSTONES = 0, NO_ARTIFACT_SLOTS = 1, SCRAPS = 2, EVOLVE = 3, TOKENS = 4, AEONS = 5, GEMS = 6, ARTIFACTS_FULL = 7, NO_MYTHICAL_SLOTS = 8 }

    private static readonly Color missing = Color.FromHex("7C68B4").WithAlpha(0.8f);

    public GameButton buttonCancel;
    public Label textTitle, textOffer;
    public Image imageReward;
    public Node imageQuestionMark;
    public Picture spriteRewardScraps, spriteRewardMythstones, spriteRewardTokens, spriteRewardAeons, spriteRewardGems, spriteRewardNoSlots;
    public Picture[] spritesRewardEvolve;

    public void InitStrings() => buttonCancel.text!.Text = LM.Get("UI_CLOSE");

    /// <summary>The text and the number are only for gear that is too simple: what it must be, and the hero's evolve level.</summary>
    public void SetCurrency(PopupType popupType, string extraString = "", int spriteIndex = 0)
    {
        (string title, string text, Picture picture) = popupType switch
        {
            PopupType.MYTHSTONES => ("UI_WARNING_MYTHSTONES", "UI_WARNING_MYTHSTONES_DESC", spriteRewardMythstones),
            PopupType.NO_ARTIFACT_SLOTS => ("UI_WARNING_NO_ARTIFACT_SLOTS_DESC", "UI_WARNING_NO_ARTIFACT_SLOTS_DESC", spriteRewardNoSlots),
            PopupType.NO_MYTHICAL_SLOTS => ("UI_WARNING_ARTIFACTS_FULL", "UI_WARNING_NO_MYTHICAL_SLOTS_DESC", spriteRewardNoSlots),
            PopupType.ARTIFACTS_FULL => ("UI_WARNING_ARTIFACTS_FULL", "UI_WARNING_ARTIFACTS_FULL_DESC", spriteRewardNoSlots),
            PopupType.SCRAPS => ("UI_WARNING_SCRAPS", "UI_WARNING_SCRAPS_DESC", spriteRewardScraps),
            PopupType.EVOLVE => ("UI_WARNING_EVOLVE", "UI_WARNING_EVOLVE_DESC", spritesRewardEvolve[spriteIndex]),
            PopupType.TOKENS => ("UI_WARNING_TOKENS", "UI_WARNING_TOKENS_DESC", spriteRewardTokens),
            PopupType.AEONS => ("UI_WARNING_AEON", "UI_WARNING_AEON_DESC", spriteRewardAeons),
            PopupType.GEMS => ("UI_WARNING_GEMS", "UI_WARNING_GEMS_DESC", spriteRewardGems),
            _ => throw new NotImplementedException(popupType.ToString()),
        };
        bool isEvolve = popupType == PopupType.EVOLVE;
        imageQuestionMark.Active = isEvolve;
        textTitle.Text = LM.Get(title);
        textOffer.Text = isEvolve ? string.Format(LM.Get(text), extraString) : LM.Get(text);
        imageReward.Picture = picture;
        imageReward.SetNativeSize();
        // What is missing is only seen in the mind.
        imageReward.Color = isEvolve || picture == spriteRewardNoSlots ? Color.White : missing;
    }
}
