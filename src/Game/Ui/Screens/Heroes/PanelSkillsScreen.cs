using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero's skill tree.</summary>
public partial class PanelSkillsScreen : VhoBehaviour
{
    public ButtonSkillUpgrade buttonUlti;
    public Image ultiBadge;
    public List<ButtonSkillUpgrade> buttonsBranch1 = [], buttonsBranch2 = [];
    public List<SkillScreenPath> pathsBranch1 = [], pathsBranch2 = [];
    public GameButton buttonUpgrade;
    public ButtonSkillUpgrade buttonSelectedIllusion;
    public int selectedBranchIndex = -2, selectedSkillIndex;
    public Label textSkillName, textSkillInfo;
    public Node panelSkillInfo;
    public GameButton buttonPanelSkillInfoBg;
    public Label textUnspentSkillPoints, textSkillPointsAvailable;
    public Picture[] ultiBadges;
    public Figure spineSkillUpgrade;
    public string spineAnim = "upgrade";
    public Vector3 spinePos;
    public float spinePosYOffset;
    public GameButton? buttonTab;
    public Node maxLevel;
    public ButtonOnOff buttonOneTapUpgrade;
    public Label textOneTapUpgrade;
    public GameButton buttonHeroNext;

    public void InitStrings() { }

    public void ResetSelectedSkill() { }

    public void SelectSkill(int branchIndex, int skillIndex) { }

    public void UpdateDetails(int unspentSkillPoints) { }

    public void SetUltiBadge(Hero hero) { }

    public void OnClickUpgradeSkill() { }
}
