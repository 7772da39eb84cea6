using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One unlock: what it asks and what it gives.</summary>
public partial class PanelUnlock : VhoBehaviour
{
    private static readonly Color COLOR_COLLECTED_BG = Utility.HexColor("3E2D17");

    public Image bg, iconBg, iconFrame, icon, check;
    public Scaler healthBar;
    public Label textUnlockTitle, textUnlockedStage, textUnlockReward;
    public int progress, progressCap = 1;
    public bool collected, canCollect;

    public Picture spriteIconFrameNotCollected = Pictures.Get("screens/mode#dish-rim");
    public Picture spriteIconFrameCollected = Pictures.Get("screens/mode#dish-rim-done");
    public Picture spriteIconBgNotCollected = Pictures.Get("screens/mode#dish");
    public Picture spriteIconBgCollected = Pictures.Get("screens/mode#dish-done");
    public Picture spriteIconBgDark = Pictures.Get("screens/mode#dish-dark");
    public Picture spriteBgNotCollected = Pictures.Get("screens/mode#order");
    public Picture spriteBgCollected = Pictures.Get("screens/mode#order-done");
    public Picture spriteIconMerchantMode = Pictures.Get("icons/interface#spriteIconMerchantMode");
    public Picture spriteIconCompass = Pictures.Get("icons/interface#spriteIconCompass");
    public Picture spriteIconGold = Pictures.Get("icons/interface#spriteIconGold");
    public Picture spriteIconMythstones = Pictures.Get("icons/interface#spriteIconMythstones");
    public Picture spriteIconScraps = Pictures.Get("icons/interface#spriteIconScraps");
    public Picture spriteIconCredits = Pictures.Get("icons/interface#spriteIconCredits");
    public Picture spriteIconTokens = Pictures.Get("icons/interface#spriteIconTokens");
    public Picture spriteIconAeon = Pictures.Get("icons/interface#spriteIconAeon");

    /// <summary>Takes the place of the usual ground behind some icons.</summary>
    public Picture? spriteIconBgNotCollectedSpecial;

    public Color colorTextRewardCollected = Color.FromHex("F3D9A0");
    public Color colorTextRewardNotCollected = Palette.Text;

    public Unlock? unlock;

    /// <summary>What the texts and the icon were made from.</summary>
    public Shown<(object Source, bool IsSatisfied, bool IsCollected, bool HasMythicalSlot)> shown;

    public override void Register() => AddToUpdates();

    public void SetDetails(Unlock unlock, bool isReqSatisfied, bool addRewardString)
    {
        this.unlock = unlock;
        string satisfied = unlock.GetReqSatisfiedString();
        textUnlockTitle.Text = isReqSatisfied ? satisfied : unlock.GetReqString();
        textUnlockReward.Text = addRewardString ? LM.Get("UI_UNLOCK_REWARD_IS", unlock.GetRewardString()) : unlock.GetRewardString();
        progressCap = unlock.GetReqAmount();
        textUnlockedStage.Text = satisfied;
    }

    /// <summary>The dust that a gate pays again and again, once its own reward is collected.</summary>
    public void SetDetails(ChallengeRift rift, bool isReqSatisfied, bool addRewardString)
    {
        textUnlockTitle.Text = rift.unlock.GetReqString();
        textUnlockReward.Text = string.Format(LM.Get("RIFT_AEON_DUSTS"), GameMath.GetDoubleString(rift.riftPointReward));
        progressCap = rift.targetTotWaveNo;
    }

    public void SetProgress(int progress) => this.progress = progress;

    public void SetCanCollect(bool canCollect, bool collected)
    {
        this.canCollect = canCollect;
        this.collected = collected;
    }

    public void SetIconSprite(Picture? sprite, float scale)
    {
        spriteIconBgNotCollectedSpecial = null;
        ShowIcon(sprite, scale);
    }

    public void SetIconSpriteMerchant() => SetIconSprite(spriteIconMerchantMode, 0.6f);

    public void SetIconSpriteCompass()
    {
        spriteIconBgNotCollectedSpecial = spriteIconBgDark;
        ShowIcon(spriteIconCompass, 1f);
    }

    public void SetIconSprite(CurrencyType currencyType) => SetIconSprite(
        currencyType switch
        {
            CurrencyType.GOLD => spriteIconGold,
            CurrencyType.SCRAPS => spriteIconScraps,
            CurrencyType.MYTHSTONES => spriteIconMythstones,
            CurrencyType.CREDITS => spriteIconCredits,
            CurrencyType.TOKENS => spriteIconTokens,
            CurrencyType.AEONS => spriteIconAeon,
            _ => throw new NotImplementedException(),
        },
        1.2f);

    public override void VhoUpdate(float dt)
    {
        bool isReached = collected || canCollect;
        iconBg.Scale = new Vector3(collected ? 0.8f : 1f);
        iconBg.Picture = isReached ? spriteIconBgCollected : spriteIconBgNotCollectedSpecial ?? spriteIconBgNotCollected;
        iconFrame.Picture = isReached ? spriteIconFrameCollected : spriteIconFrameNotCollected;
        healthBar.Node.Active = !collected;
        if (!collected)
        {
            healthBar.coloredBar.Color = canCollect ? Palette.Buy : Palette.LevelBar;
            healthBar.SetScale(canCollect ? 1f : MathF.Min(1f, progress / (float)progressCap));
        }
        bg.Picture = collected ? spriteBgCollected : spriteBgNotCollected;
        bg.Color = collected ? COLOR_COLLECTED_BG : Color.White;
        bg.Width = collected ? 760f : 822f;
        textUnlockReward.Color = collected ? colorTextRewardCollected : colorTextRewardNotCollected;
        boards.Active = textUnlockedStage.Active = check.Active = collected;
    }
}
