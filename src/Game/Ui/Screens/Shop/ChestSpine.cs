using Engine.Widgets;

namespace Ui;

/// <summary>The chest in the look of its pack.</summary>
public class ChestSpine : VhoBehaviour
{
    public Figure skeletonGraphic;
    public ShopPack? shopPack;
    public bool isSkinSet;

    public ChestSpine()
    {
        Node.Size = new Vector2(200f, 180f);
        Node.Add(skeletonGraphic = new Figure("LootChest") { HitTarget = false });
    }

    public void SetSkin(ShopPack? pack, bool normalizeScale)
    {
        shopPack = pack;
        isSkinSet = false;
        if (skeletonGraphic.Rig == null)
            return;
        isSkinSet = true;
        switch (pack)
        {
            case ShopPackLootpackFree: SetSkin("common", normalizeScale ? 0.8f : 0f, 1f); break;
            case ShopPackLootpackRare: SetSkin("rare", normalizeScale ? 0.7f : 0f, 1.25f); break;
            case ShopPackLootpackEpic: SetSkin("epic", normalizeScale ? 0.6f : 0f, 1.5f); break;
            case ShopPackTrinket: SetSkin("trinket", normalizeScale ? 0.8f : 0f, 1f); break;
            case ShopPackFiveTrinkets or ShopPackCurrency or ShopPackRune or ShopPackStarter or ShopPackToken or ShopPackThreePijama
                or ShopPackXmas or ShopPackBigGem or ShopPackBigGemTwo or ShopPackRiftOffer:
                SetSkin("goblin", 0.6f, 1.3f);
                break;
        }
    }

    // The better chests are larger than their pictures.
    private void SetSkin(string skin, float scale, float size)
    {
        skeletonGraphic.Rig!.SetSkin(skin);
        skeletonGraphic.Scale = new Vector3(size);
        if (scale > 0f)
            Node.Scale = new Vector3(scale);
    }

    public void SetAnimation(string name, bool loop, bool setToSetupPose)
    {
        if (!isSkinSet)
            SetSkin(shopPack, false);
        if (setToSetupPose)
            skeletonGraphic.SetToSetupPose();
        skeletonGraphic.Play(name, loop);
    }

    public void Spawn() => SetAnimation("spawn", false, true);

    public void Open() => SetAnimation("openning", false, false);

    /// <summary>Something jumps out.</summary>
    public void NewItemAppears() => SetAnimation("release", false, false);
}
