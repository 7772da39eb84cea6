using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One node of the skill tree.</summary>
public partial class ButtonSkillUpgrade : VhoBehaviour
{
    public enum Kind { Ultimate = 0, AutoActive = 1, Passive = 2 }

    public Kind kind;
    public GameButton gameButton;
    public Image image, imageSkillPointPanel;

    // The ultimate has neither, and only the chosen node shines.
    public Image? imageIconSkill, imageBgShine;

    public Label text;
    public Label? textUltimate;
    public Picture spriteBgLocked, spriteBgPassive, spriteBgAutoActive, spriteBgPassiveOn, spriteBgAutoActiveOn;
    public Picture spriteBgShinePassive, spriteBgShineAutoActive, spriteBgPassiveGlowless;
    public Picture spriteSkillPointPanelSmall, spriteSkillPointPanelLarge, spriteSkillPointPanelMaxed;
    public int textSizeSkillPointPanelSmall, textSizeSkillPointPanelLarge;
    public int heroLevelRequired, heroLevelCurrent, skillLevel, skillEnhancedLevel, skillMaxLevel;
    public string skillName = "", skillInfo = "";
    public Color colorIconUpgraded, colorIconDisabled, colorTextLevel, colorTextSkill, colorSkillPoint, colorEnhancedSkillPoint;

    /// <summary>Levels count from -1 for a skill that is not learned. What was open once can always be read about.</summary>
    public void SetDetails(
        Picture? spriteIconSkill, Kind sKind, string sName, string sInfo, int sLevel, int sEnhancedLevel, int sMaxLevel,
        int hLevelReq, int hLevelCurrent, bool canSeeSkill, bool everUnlocked)
    {
        (kind, skillName, skillInfo) = (sKind, sName, sInfo);
        (skillLevel, skillEnhancedLevel, skillMaxLevel) = (sLevel, sEnhancedLevel, sMaxLevel);
        (heroLevelRequired, heroLevelCurrent) = (hLevelReq, hLevelCurrent);
        if (!UiManager.stateJustChanged)
            return;
        bool isOpen = canSeeSkill || everUnlocked;
        gameButton.interactable = isOpen;
        if (kind == Kind.Ultimate)
            image.Picture = spriteIconSkill;
        else
            DrawNode(spriteIconSkill, canSeeSkill, isOpen);
        if (canSeeSkill)
            DrawLevel();
        else
            DrawRequirement();
    }

    private void DrawNode(Picture? icon, bool canSeeSkill, bool isOpen)
    {
        bool isLearned = skillLevel >= 0;
        if (!isOpen)
        {
            image.Picture = spriteBgLocked;
            imageIconSkill!.Color = Color.Clear;
            return;
        }
        imageIconSkill!.Picture = icon;
        imageIconSkill.SetNativeSize();
        imageIconSkill.Color = isLearned ? colorIconUpgraded : colorIconDisabled;
        if (!canSeeSkill)
            image.Picture = spriteBgPassiveGlowless;
        else if (kind == Kind.AutoActive)
            image.Picture = isLearned ? spriteBgAutoActiveOn : spriteBgAutoActive;
        else
            image.Picture = isLearned ? spriteBgPassiveOn : spriteBgPassive;
    }

    private void DrawLevel()
    {
        int shown = skillLevel + 1;
        int max = skillEnhancedLevel + skillMaxLevel + 1;
        if (shown == max)
        {
            SetPlate(spriteSkillPointPanelMaxed, $"{shown} /{max}", colorSkillPoint, textSizeSkillPointPanelLarge);
            return;
        }
        string color = GameMath.GetColorString(skillEnhancedLevel >= 1 ? colorEnhancedSkillPoint : colorSkillPoint);
        SetPlate(spriteSkillPointPanelLarge, $"<color={color}>{shown} </color>/{max}", colorTextSkill, textSizeSkillPointPanelLarge);
    }

    private void DrawRequirement()
    {
        if (heroLevelCurrent < heroLevelRequired)
            SetPlate(spriteSkillPointPanelSmall, LM.Get("UI_HEROES_LV") + " " + (heroLevelRequired + 1), colorTextLevel, textSizeSkillPointPanelSmall);
        else
            (text.Text, imageSkillPointPanel.Active) = ("", false);
    }

    private void SetPlate(Picture plate, string caption, Color color, int fontSize)
    {
        imageSkillPointPanel.Picture = plate;
        imageSkillPointPanel.SetNativeSize();
        imageSkillPointPanel.Active = true;
        text.Text = caption;
        text.Color = color;
        text.MaxFontSize = fontSize;
    }

    /// <summary>Takes the look of another node, as if it were learned.</summary>
    public void StealInfo(ButtonSkillUpgrade buttonSkillUpgrade)
    {
        (skillName, skillInfo) = (buttonSkillUpgrade.skillName, buttonSkillUpgrade.skillInfo);
        (skillLevel, skillEnhancedLevel) = (buttonSkillUpgrade.skillLevel, buttonSkillUpgrade.skillEnhancedLevel);
        heroLevelRequired = buttonSkillUpgrade.heroLevelRequired;
        imageIconSkill!.Picture = buttonSkillUpgrade.imageIconSkill!.Picture;
        imageIconSkill.SetNativeSize();
        imageSkillPointPanel.Picture = buttonSkillUpgrade.imageSkillPointPanel.Picture;
        imageSkillPointPanel.SetNativeSize();
        imageSkillPointPanel.Active = buttonSkillUpgrade.imageSkillPointPanel.Active;
        text.Text = buttonSkillUpgrade.text.Text;
        text.MaxFontSize = buttonSkillUpgrade.text.MaxFontSize;
        text.Color = buttonSkillUpgrade.text.Color;
        kind = buttonSkillUpgrade.kind;
        bool isActive = kind == Kind.AutoActive;
        image.Picture = isActive ? spriteBgAutoActiveOn : spriteBgPassiveOn;
        imageBgShine!.Picture = isActive ? spriteBgShineAutoActive : spriteBgShinePassive;
    }
}
