namespace Ui;

// The offer of outfits, and what jumps out of it.
public partial class UiManager
{
    private void OpenSkinPack() => OpenOverEitherShop(UiState.SHOP_SKINPACK_OPENING, SubContent.SKIN_PACK_OPENING);

    private void BuySkinPack(ShopPack pack)
    {
        command = new UiCommandRainLootpack { shopPack = pack };
        GoTo(UiState.SHOP_SKINPACK_OPENING, SoundArchieve.inst.uiLootpackSelect[1]);
        shopSkinPackOpening.onEnd = () => state = ShopPage;
        shopSkinPackOpening.StartShopPack(pack, pack.GetSkins()!.Select(sim.GetSkinData));
        sim.ResetShopPackOffer();
    }
}
