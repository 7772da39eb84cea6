using Engine.Rigs;
using Engine.Scene;
using Engine.Widgets;

namespace Render;

/// <summary>A shot that is a figure and comes in the looks of who throws it.</summary>
public sealed class SmartProjectileRenderer : Behaviour
{
    /// <summary>Turns in one flight.</summary>
    public float spinSpeed = 0.4f;

    /// <summary>Position of the skin for each visual variation, which count from 1.</summary>
    public int[] indexMatch;

    public Figure projectileSkeleton;

    public SmartProjectileRenderer(string figure, params int[] indexMatch)
    {
        this.indexMatch = indexMatch;
        projectileSkeleton = new Figure(figure) { ArtPerUnit = Sprite.ART_PER_UNIT, Behaviours = { this } };
    }

    public void Apply(Animation anim, float time, bool loop) => projectileSkeleton.Apply(anim, time, loop);

    public void SetSkin(int index) => SetDirect(indexMatch[index - 1]);

    /// <summary>The skin at that position, whatever the variation.</summary>
    public void SetDirect(int index)
    {
        projectileSkeleton.Rig!.SetSkin(index);
        projectileSkeleton.SetToSetupPose();
    }
}
