using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// What there is to win, and how much room the page gives it.
public partial class PanelHubModeSetup
{
    public void SetIconSprite(Picture? sprite, float scale)
    {
        ShowReward(imageReward);
        imageReward.Picture = sprite;
        imageReward.Scale = new Vector3(scale);
        imageReward.SetNativeSize();
        FitReward(imageRewardBackground.Active ? imageRewardBackground : imageReward);
    }

    public void SetIconSprite(CurrencyType currencyType) => SetIconSprite(UiManager.GetUnlockSprite(currencyType), mode == GameMode.RIFT ? 0.5f : 0.8f);

    public void SetIconSprite(GameMode mode) => SetIconSprite(UiManager.GetUnlockSprite(mode), 1f);

    public void SetIconSpriteMerchant() => SetIconSprite(UiData.inst.spriteUnlockMerchant, 1f);

    public void SetIconSpriteCompass() => SetIconSprite(UiData.inst.spriteUnlockCompass, 1f);

    public void SetHeroAnimation(string heroId)
    {
        ShowReward(heroAnimation.Node);
        heroAnimation.SetHeroAnimation(heroId, 1, false);
        imageReward.Scale = Vector3.One;
        imageReward.SetNativeSize();
        rewardPlace.Scale = new Vector3(RewardRoom / HERO_HEIGHT);
    }

    public void SetAllUnlocksCollected()
    {
        ShowReward(imageAllUnlocksCollected);
        imageRewardBackground.Active = false;
        textReward.Text = "";
        imageReward.Scale = Vector3.One;
        imageReward.SetNativeSize();
    }

    private float RewardRoom => rewardBg.Height * 0.68f;

    private void FitReward(Image largest)
    {
        if (largest.Picture?.SeenSize() is { } seen)
            rewardPlace.Scale = new Vector3(RewardRoom / (MathF.Max(seen.X, seen.Y) * largest.ScaleX));
    }

    private void ShowReward(Node shown)
    {
        imageReward.Active = shown == imageReward;
        heroAnimation.Node.Active = shown == heroAnimation.Node;
        imageAllUnlocksCollected.Active = shown == imageAllUnlocksCollected;
        rewardDisc.Active = textNextReward.Active = shown != imageAllUnlocksCollected;
        CentreTexts();
    }

    // However many lines the reward has, it and its caption stand beside the middle of the picture.
    private void CentreTexts()
    {
        textReward.Height = MathF.Min(textReward.PreferredHeight, rewardBg.Height - 2f * textNextReward.Height);
        textReward.Y = rewardPlace.Y - textNextReward.Height / 2f;
        textNextReward.Y = rewardPlace.Y + textReward.Height / 2f;
    }

    public void SetForRift()
    {
        riftInfosParent.Active = true;
        modeImageParent.Active = false;
        // Until its lesson one rift simply follows the other.
        buttonSelectRift.interactable = TutorialManager.repeatRifts > TutorialManager.RepeatRifts.BEFORE_BEGIN;
        parts.Spacing = 24f;
        rewardDisc.Scale = new Vector3(0.55f);
        MakeRoom(panelHightForRift, 25f, rewardHeight: 140f, rewardX: -110f);
    }

    public void SetForNormal()
    {
        riftInfosParent.Active = false;
        modeImageParent.Active = true;
        textReward.Active = true;
        parts.Spacing = 16f;
        rewardDisc.Scale = new Vector3(0.85f);
        MakeRoom(panelHightForNormal, -130f, rewardHeight: 242f, rewardX: -130f);
    }

    private void MakeRoom(float height, float y, float rewardHeight, float rewardX)
    {
        panelBg.Height = height;
        panelBg.Y = y;
        rewardBg.Height = rewardHeight;
        rewardPlace.X = rewardDisc.X = rewardX;
    }

    public void SetRiftEffects(ChallengeRift riftChallenge, UiManager uiManager) =>
        uiManager.ShowRiftEffects(riftEffectImages, riftEffectsParent, riftChallenge.riftEffects);
}
