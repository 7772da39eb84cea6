using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One node of the skill tree.</summary>
public partial class ButtonSkillUpgrade : VhoBehaviour
{
    public enum Kind { Ultimate = 0, AutoActive = 1, Passive = 2 }

    public Kind kind;
    public GameButton gameButton;
    public Image image, imageBgShine, imageIconSkill, imageSkillPointPanel;
    public Label text;
    public Label? textUltimate;
    public Picture? spriteBgLocked, spriteBgPassive, spriteBgAutoActive, spriteBgPassiveOn, spriteBgAutoActiveOn, spriteBgShinePassive, spriteBgShineAutoActive, spriteBgPassiveGlowless, spriteSkillPointPanelSmall, spriteSkillPointPanelLarge, spriteSkillPointPanelMaxed;
    public int textSizeSkillPointPanelSmall, textSizeSkillPointPanelLarge;
    public int heroLevelRequired, heroLevelCurrent, skillLevel, skillEnhancedLevel, skillMaxLevel;
    public string skillName = "", skillInfo = "";
    public Color colorIconUpgraded, colorIconDisabled, colorTextLevel, colorTextSkill, colorSkillPoint, colorEnhancedSkillPoint;

    public void StealInfo(ButtonSkillUpgrade buttonSkillUpgrade) { }
}
