using Engine.Widgets;

namespace Ui;

/// <summary>The groove from one node of the skill tree to the next.</summary>
public partial class SkillScreenPath : VhoBehaviour
{
    public Image image;

    public void SetOnOff(bool isOn) { }
}
