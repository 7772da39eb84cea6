using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Tells where to get what is missing.</summary>
public partial class PanelCurrencyWarning : VhoBehaviour
{
    public enum PopupType { MYTHSTONES = 0, NO_ARTIFACT_SLOTS = 1, SCRAPS = 2, EVOLVE = 3, TOKENS = 4, AEONS = 5, GEMS = 6 }

    public GameButton buttonCancel;
    public Label textTitle, textOffer;
    public Image imageReward;
    public Node imageQuestionMark;
    public Picture spriteRewardScraps, spriteRewardMythstones, spriteRewardTokens, spriteRewardAeons, spriteRewardGems, spriteRewardNoSlots;
    public Picture[] spritesRewardEvolve;

    public void InitStrings() { }

    public void SetCurrency(PopupType popupType, string extraString = "", int spriteIndex = 0) { }
}
