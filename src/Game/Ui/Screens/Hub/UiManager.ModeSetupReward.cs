using Engine.Drawing;

namespace Ui;

// The reward that a new run leads to.
public partial class UiManager
{
    private void SetPanelModeSetupReward(Unlock? unlock)
    {
        if (unlock == null || unlock.isCollected)
            panelHubModeSetup.SetAllUnlocksCollected();
        else
            SetRewardNormal(unlock);
    }

    private void SetPanelModeSetupRewardAeonDust(double amount)
    {
        PanelHubModeSetup page = panelHubModeSetup;
        page.imageRewardBackground.Active = false;
        page.imageReward.Color = Color.White;
        page.textReward.Text = string.Format(LM.Get("RIFT_AEON_DUSTS"), GameMath.GetDoubleString(amount));
        page.SetIconSprite(uiData.spriteRewardAeonDustSmall, 1f);
    }

    private void SetRewardNormal(Unlock unlock)
    {
        PanelHubModeSetup page = panelHubModeSetup;
        bool isRift = page.mode == GameMode.RIFT;
        page.imageReward.Color = Color.White;
        page.textReward.Text = unlock.GetRewardString();
        page.imageRewardBackground.Active = false;
        switch (unlock.reward)
        {
            case UnlockRewardHero: page.SetHeroAnimation(unlock.GetHeroId()); break;
            case UnlockRewardMerchant: page.SetIconSpriteMerchant(); break;
            case UnlockRewardCompass: page.SetIconSpriteCompass(); break;
            case UnlockRewardGameModeCrusade: page.SetIconSprite(GameMode.CRUSADE); break;
            case UnlockRewardCurrency currency: page.SetIconSprite(currency.currencyType); break;
            case UnlockRewardTotem: page.SetIconSprite(GetSpriteTotem(unlock.GetTotemId()), 0.6f); break;
            case UnlockRewardRune: page.SetIconSprite(GetSpriteRune(unlock.GetRuneId()), 2.4f); break;
            case UnlockRewardMerchantItem: page.SetIconSprite(GetSpriteMerchantItem(unlock.GetMerchantItemId()), 0.6f); break;
            case UnlockRewardMythicalArtifactSlot: page.SetIconSprite(uiData.spriteMythicalArtifactSlot, 1f); break;
            case UnlockRewardTrinketSlots: page.SetIconSprite(uiData.spriteUnlockTrinketSlot, 1f); break;
            case UnlockRewardTrinketPack: page.SetIconSprite(uiData.spriteUnlockTrinketPack, isRift ? 0.6f : 1f); break;
            case UnlockRewardCharmPack: page.SetIconSprite(uiData.spriteUnlockCharmPack, 1f); break;
            case UnlockRewardSpecificCharm charm: ShowCharmReward(charm.ced.baseData); break;
            case UnlockRewardMineScrap: page.SetIconSprite(uiData.spriteUnlockMineScrap, 1f); break;
            case UnlockRewardMineToken: page.SetIconSprite(uiData.spriteUnlockMineToken, 1f); break;
            case UnlockRewardDailies: page.SetIconSprite(uiData.spriteUnlockDailyQuests, 1f); break;
            case UnlockRewardGameModeRift: page.SetIconSprite(GameMode.RIFT); break;
            case UnlockRewardAeonDust: page.SetIconSprite(uiData.spriteRewardAeonDustSmall, 1f); break;
            case UnlockRewardPrestige: page.SetIconSprite(uiData.spriteUnlockPrestige, 1f); break;
            default: throw new NotImplementedException();
        }
    }

    private void ShowCharmReward(CharmDataBase charm)
    {
        PanelHubModeSetup page = panelHubModeSetup;
        page.imageReward.Color = colorCharmIcon;
        page.imageRewardBackground.Active = true;
        page.imageRewardBackground.Picture = GetCharmCardFace(charm.charmType);
        page.imageRewardBackground.SetNativeSize();
        page.SetIconSprite(spritesCharmEffectIcon[charm.id], 0.87f);
    }
}
