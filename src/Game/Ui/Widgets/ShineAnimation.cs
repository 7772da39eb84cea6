using Engine.Scene;

namespace Ui;

/// <summary>Stripes of light that run over a button.</summary>
public partial class ShineAnimation : VhoBehaviour
{
    public List<Node> children = [];
}
