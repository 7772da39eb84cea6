using Engine.Widgets;

namespace Ui;

/// <summary>One effect of an artifact and its amount.</summary>
public partial class ArtifactAttributeLabel : VhoBehaviour
{
    public Label attributeDesc, attributePercent;
}
