using Engine.Drawing;

namespace Ui;

// Which picture stands for which reward.
public partial class PanelChallengeWin
{
    public void SetRewardDetails(Unlock unlock, UiManager uiManager)
    {
        ClearStage(unlock.GetRewardedString());
        switch (unlock.reward)
        {
            case UnlockRewardMerchant: SetIconSpriteMerchant(); break;
            case UnlockRewardCompass: SetIconSpriteCompass(); break;
            case UnlockRewardGameModeCrusade: SetIconSprite(GameMode.CRUSADE); break;
            case UnlockRewardGameModeRift: SetIconSprite(GameMode.RIFT); break;
            case UnlockRewardCurrency currency: SetIconSprite(currency.currencyType); break;
            case UnlockRewardTotem: SetIconSprite(uiManager.GetSpriteTotem(unlock.GetTotemId()), 0.7f); break;
            case UnlockRewardRune: SetIconSprite(uiManager.GetSpriteRune(unlock.GetRuneId()), 1.2f); break;
            case UnlockRewardMerchantItem: SetIconSprite(uiManager.GetSpriteMerchantItem(unlock.GetMerchantItemId()), 0.9f); break;
            case UnlockRewardHero:
                heroAnimation.SetHeroAnimation(unlock.GetHeroId(), 1, false);
                heroAnimation.Node.Active = true;
                imageReward.Active = false;
                break;
            case UnlockRewardMythicalArtifactSlot: SetIconSpriteMythicalSlot(); break;
            case UnlockRewardTrinketSlots: SetIconSpriteTrinketSlot(); break;
            case UnlockRewardTrinketPack: SetIconSpriteTrinketPack(); break;
            case UnlockRewardCharmPack:
                charmPack.Active = true;
                imageReward.Active = false;
                break;
            case UnlockRewardSpecificCharm charm: SetIconSpriteSpecificCharm(uiManager, charm.ced); break;
            case UnlockRewardMineToken: SetIconSprite(UiData.inst.spriteUnlockMineToken); break;
            case UnlockRewardMineScrap: SetIconSprite(UiData.inst.spriteUnlockMineScrap); break;
            case UnlockRewardDailies: SetIconSpriteDailies(); break;
            case UnlockRewardPrestige: SetIconSpritePrestige(); imageReward.Scale = new Vector3(2.2f); break;
            case UnlockRewardAeonDust: SetIconSprite(UiData.inst.spriteRewardAeonDust); break;
            default: throw new NotImplementedException();
        }
        imageReward.SetNativeSize();
        FitReward();
    }

    /// <summary>What a rift brings that was won before.</summary>
    public void SetDustReward(double amount)
    {
        ClearStage(string.Format(LM.Get("RIFT_WON_AEON_REWARD_DESC"), GameMath.GetDoubleString(amount)));
        SetIconSprite(UiData.inst.spriteRewardAeonDust);
        imageReward.SetNativeSize();
        FitReward();
    }

    private void ClearStage(string reward)
    {
        textReward.Text = reward;
        imageReward.Color = Color.White;
        imageReward.Active = true;
        imageReward.Scale = Vector3.One;
        charmPack.Active = heroAnimation.Node.Active = imageRewardBackground.Active = false;
    }

    public void SetIconSprite(CurrencyType currencyType) => SetIconSprite(UiManager.GetUnlockSprite(currencyType));

    public void SetIconSprite(GameMode gameMode) => SetIconSprite(UiManager.GetUnlockSprite(gameMode));

    public void SetIconSprite(Picture? sprite) => imageReward.Picture = sprite;

    public void SetIconSpriteMerchant() => SetIconSprite(UiData.inst.spriteUnlockMerchant);
    public void SetIconSpriteCompass() => SetIconSprite(UiData.inst.spriteUnlockCompass);
    public void SetIconSpriteMythicalSlot() => SetIconSprite(UiData.inst.spriteMythicalArtifactSlot);
    public void SetIconSpriteTrinketSlot() => SetIconSprite(UiData.inst.spriteUnlockTrinketSlot);
    public void SetIconSpriteTrinketPack() => SetIconSprite(UiData.inst.spriteUnlockTrinketPack);
    public void SetIconSpriteDailies() => SetIconSprite(UiData.inst.spriteUnlockDailyQuests);
    public void SetIconSpritePrestige() => SetIconSprite(UiData.inst.spriteUnlockPrestige);

    public void SetIconSpriteSpecificCharm(UiManager uiManager, CharmEffectData charm)
    {
        charmPack.Active = false;
        imageRewardBackground.Active = true;
        imageRewardBackground.Picture = UiManager.GetCharmCardFace(charm.baseData.charmType);
        imageRewardBackground.SetNativeSize();
        imageReward.Color = UiManager.colorCharmIcon;
        SetIconSprite(uiManager.spritesCharmEffectIcon[charm.baseData.id], 1.28f);
    }

    private void SetIconSprite(Picture? sprite, float scale)
    {
        SetIconSprite(sprite);
        imageReward.Scale = new Vector3(scale);
    }
}
