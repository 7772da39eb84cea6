using Engine.Scene;

namespace Ui;

// The heroes' ultimates.
public partial class UiManager
{
    public List<GameButton> buttonSkills = [];
    public Node buttonSkillsParent;
    public List<ButtonSkillAnim> buttonSkillAnims = [];
}
