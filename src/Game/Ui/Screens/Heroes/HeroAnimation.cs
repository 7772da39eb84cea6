using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero who stands and breathes on a screen.</summary>
public partial class HeroAnimation : VhoBehaviour
{
    public bool justChanged, setScale;
    public Vector3 scale;
    public Figure skeletonGraphic;
    public float animTimer;
    public int lastAnimIndex;
    public bool wasGoblin, dontChangeAnimation, dontChangeTimescale;
    public string lastHeroName = "nobody";
    public int lastEvolveLevel = -1;
    public bool animatingColor;

    public void SetHeroAnimation(string heroName, int evolveLevel, bool forceCommonIdle) { }

    public void SetAnimationTime(float time) { }

    public void SetSkeletonColor(Color color) { }

    public void DoSkeletonColor(Color color) { }

    public void DoSkeletonFlash(Color color) { }
}
