using Engine.Drawing;
using Engine.Rigs;
using Engine.Widgets;

namespace Render;

/// <summary>
/// One figure on the battle line. It has no clock: whoever draws it says which animation it shows at which time.
/// Each kind is a class below; its animations are looked up once, when its pool is made.
/// </summary>
public abstract class SpineAnim
{
    public Figure gameObject;
    public Rig skeleton;
    public int lastSkinIndex = -1;

    protected SpineAnim(RigData Prefab)
    {
        gameObject = new Figure(Prefab) { Name = Prefab.Name, ArtPerUnit = Sprite.ART_PER_UNIT };
        skeleton = gameObject.Rig!;
    }

    public void Apply(Animation anim, float time, bool loop) => skeleton.Apply(anim, time, loop);

    /// <summary>The same, with what befell the figure before and beside this animation.</summary>
    public void Apply(Animation anim, float time, bool loop, in Past past) => skeleton.Apply(anim, time, loop, past);

    public void SetToSetupPose() => skeleton.SetToSetupPose();

    public void SetColor(Color color) => gameObject.Color = color;

    public void SetColor(float r, float g, float b, float a) => SetColor(new Color(r, g, b, a));

    public void SetAlpha(float a) => SetColor(gameObject.Color.WithAlpha(a));

    public void SetSkin(string skinName)
    {
        if (skeleton.Skin.Name != skinName)
            skeleton.SetSkin(skinName);
    }

    public void SetSkin(int index)
    {
        if (index == lastSkinIndex)
            return;
        skeleton.SetSkin(index);
        lastSkinIndex = index;
    }

    public void SetFlip(bool isFlipped) => skeleton.FlipX = isFlipped;

    protected static Animation[] FindAll(RigData Prefab, params string[] names) =>
        [.. names.Select(name => Prefab.FindAnimation(name) ?? throw new KeyNotFoundException($"{Prefab.Name} has no movement {name}."))];
}
