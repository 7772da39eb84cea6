using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero's skill tree: the ultimate, and a branch to either side.</summary>
public partial class PanelSkillsScreen : VhoBehaviour
{
    private const int ULTIMATE = -1, NOTHING = -2;

    public ButtonSkillUpgrade buttonUlti;
    public Image ultiBadge;
    public List<ButtonSkillUpgrade> buttonsBranch1 = [], buttonsBranch2 = [];
    public List<SkillScreenPath> pathsBranch1 = [], pathsBranch2 = [];
    public List<List<ButtonSkillUpgrade>> buttonsBranches;
    public List<List<SkillScreenPath>> pathsBranches;
    public GameButton buttonUpgrade;
    public ButtonUpgradeAnim buttonUpgradeAnim;
    public ButtonSkillUpgrade buttonSelectedIllusion;

    /// <summary>-2 for nothing, -1 for the ultimate, else the branch.</summary>
    public int selectedBranchIndex = NOTHING;

    public int selectedSkillIndex;
    public Label textSkillName, textSkillInfo;
    public Node panelSkillInfo;

    /// <summary>Behind the nodes; a tap beside them closes the selection.</summary>
    public GameButton buttonPanelSkillInfoBg;

    public Label textUnspentSkillPoints, textSkillPointsAvailable;

    /// <summary>By the ultimate's category.</summary>
    public Picture[] ultiBadges;

    public Figure spineSkillUpgrade;
    public string spineAnim = "upgrade";

    /// <summary>The chosen node's place in the world.</summary>
    public Vector3 spinePos;

    public float spinePosYOffset;
    public GameButton? buttonTab;
    public Node maxLevel;
    public ButtonOnOff buttonOneTapUpgrade;
    public Label textOneTapUpgrade;

    /// <summary>Stands in the head that all pages of a hero share.</summary>
    public GameButton buttonHeroNext;

    private Shown<int> shownPoints;

    public override void Register() => AddToInits();

    public override void Init()
    {
        buttonsBranches = [buttonsBranch1, buttonsBranch2];
        pathsBranches = [pathsBranch1, pathsBranch2];
        buttonSelectedIllusion.gameButton.onClick = buttonPanelSkillInfoBg.onClick = () =>
        {
            ResetSelectedSkill();
            UiManager.AddUiSound(SoundArchieve.inst.uiToggleOff);
        };
        for (int i = 0; i < buttonsBranch1.Count; i++)
        {
            Vector3 place = buttonsBranch1[i].Node.LocalPosition;
            buttonsBranch2[i].Node.LocalPosition = new Vector3(-place.X, -place.Y, place.Z);
        }
    }

    public void InitStrings()
    {
        textSkillPointsAvailable.Text = LM.Get("UI_SKILLS_POINTS");
        buttonUlti.textUltimate!.Text = LM.Get("UI_SKILLS_ULTIMATE");
        buttonUpgrade.text!.Text = LM.Get("UI_UPGRADE");
        textOneTapUpgrade.Text = LM.Get("UI_SKILLS_ONE_TAP_UPGRADE");
        buttonTab?.text!.Text = LM.Get("UI_TAB_SKILLS");
    }

    public void ResetSelectedSkill()
    {
        buttonUpgrade.interactable = false;
        (selectedBranchIndex, selectedSkillIndex) = (NOTHING, 0);
        panelSkillInfo.Active = buttonPanelSkillInfoBg.Node.Active = false;
    }

    public void SelectSkill(int branchIndex, int skillIndex)
    {
        (selectedBranchIndex, selectedSkillIndex) = (branchIndex, skillIndex);
        panelSkillInfo.Active = buttonPanelSkillInfoBg.Node.Active = true;
    }

    /// <summary>The next hero may not have come as far as the one whose skill was opened.</summary>
    public void CloseLockedSkill()
    {
        if (selectedBranchIndex >= 0 && !buttonsBranches[selectedBranchIndex][selectedSkillIndex].gameButton.interactable)
            ResetSelectedSkill();
    }

    public void UpdateDetails(int unspentSkillPoints)
    {
        if (shownPoints.Changes(unspentSkillPoints))
            textUnspentSkillPoints.Text = unspentSkillPoints.ToString();
        buttonSelectedIllusion.Node.Active = selectedBranchIndex != ULTIMATE;
        if (selectedBranchIndex == NOTHING)
            return;
        ButtonSkillUpgrade selected = selectedBranchIndex == ULTIMATE ? buttonUlti : buttonsBranches[selectedBranchIndex][selectedSkillIndex];
        textSkillName.Text = selected.skillName;
        spinePos = selected.Node.Position;
        if (selectedBranchIndex == ULTIMATE)
            return;
        buttonSelectedIllusion.Node.Position = spinePos;
        buttonSelectedIllusion.StealInfo(selected);
    }

    public void SetUltiBadge(Hero hero)
    {
        HeroDataBase.UltiCatagory category = hero.GetData().GetDataBase().ultiCatagory;
        if (category is < HeroDataBase.UltiCatagory.GREEN or > HeroDataBase.UltiCatagory.RED)
            throw new NotImplementedException(category.ToString());
        ultiBadge.Picture = ultiBadges[(int)category];
    }

    /// <summary>Answers an upgrade with a burst over its node.</summary>
    public void OnClickUpgradeSkill()
    {
        spineSkillUpgrade.Scale = Vector3.One;
        spineSkillUpgrade.Play(spineAnim);
        spineSkillUpgrade.Position = spinePos + Vector3.UnitY * spinePosYOffset;
    }
}
