using Engine.Widgets;

namespace Ui;

/// <summary>The chest in the look of its pack.</summary>
public partial class ChestSpine : VhoBehaviour
{
    public Figure skeletonGraphic;
    public ShopPack? shopPack;
    public bool isSkinSet;

    public void SetSkin(ShopPack? pack, bool normalizeScale) { }

    public void SetAnimation(string name, bool loop, bool setToSetupPose) { }

    public void Spawn() { }

    public void Open() { }

    public void NewItemAppears() { }
}
