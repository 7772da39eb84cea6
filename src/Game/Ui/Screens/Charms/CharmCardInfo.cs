using Engine.Widgets;

namespace Ui;

/// <summary>What a charm does and what charges it, beside its card.</summary>
public partial class CharmCardInfo : VhoBehaviour
{
    public Image background, activationBackground, descBackground;
}
