using Engine.Widgets;

namespace Ui;

/// <summary>The alchemist himself.</summary>
public partial class AlchemistSpine : VhoBehaviour
{
    public Figure skeletonGraphic;
    public string animLast = "";

    public void SetAnimation(string name, bool loop) { }

    public void Spawn() { }

    public void End() { }

    public void Idle() { }

    public void Mix(float ratio) { }
}
