using Engine.Drawing;

namespace Ui;

// The two drawers that fill by themselves.
public partial class UiManager
{
    public Picture GetMineSpriteFull(Mine mine) => mine switch
    {
        MineToken => uiData.spriteMineTokenFull,
        MineScrap => uiData.spriteMineScrapFull,
        _ => throw new NotImplementedException(),
    };

    public Picture GetMineSpriteEmpty(Mine mine) => mine switch
    {
        MineToken => uiData.spriteMineTokenEmpty,
        MineScrap => uiData.spriteMineScrapEmpty,
        _ => throw new NotImplementedException(),
    };

    /// <summary>A drawer's tile in the shop: to be emptied, or how long it still fills.</summary>
    public void UpdateMineButton(MerchantItem row, Mine mine)
    {
        ButtonUpgradeAnim button = row.buttonUpgradeAnim;
        bool isFull = sim.CanCollectMine(mine);
        bool canCollect = isFull && row.gameButton.interactable;
        button.iconDownType = ButtonUpgradeAnim.IconType.NONE;
        button.textCantAffordColorChangeManual = !canCollect;
        button.textShadowEnableOnEnabled = canCollect;
        row.buttonRef.Picture = canCollect ? uiData.spriteShopGreenButton : uiData.spriteShopBrownButton;
        Picture picture = isFull ? GetMineSpriteFull(mine) : GetMineSpriteEmpty(mine);
        if (row.imageItem.Picture != picture)
        {
            row.imageItem.Picture = picture;
            row.imageItem.SetNativeSize();
        }
        bool isTimeReady = TrustedTime.IsReady();
        double timeLeft = isFull || !isTimeReady ? 0.0 : sim.GetTimeToCollectMine(mine);
        if (row.shownTime.Changes((isFull, isTimeReady, (int)Math.Floor(timeLeft))))
            button.textDown.Text = isFull ? LM.Get("UI_COLLECT") : isTimeReady ? GameMath.GetTimeString(timeLeft) : LM.Get("UI_SHOP_CHEST_0_WAIT");
    }
}
