using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class ButtonSkillUpgrade
{
    private const float SIZE = 108f;
    private const float ULTIMATE_SIZE = 140f;

    private ButtonSkillUpgrade(Image face)
    {
        Node.Size = face.Size;
        Node.Add(image = face);
        gameButton = new GameButton { raycastTarget = face, allowColorChangeInteractable = false };
        face.Behaviours.Add(gameButton);
        spriteBgLocked = Pictures.Get("screens/widgets#skill-passive-locked");
        spriteBgPassive = spriteBgPassiveGlowless = Pictures.Get("icons/skills-1#frame-passive-off");
        spriteBgAutoActive = Pictures.Get("icons/skills-1#frame-active-off");
        spriteBgPassiveOn = Pictures.Get("icons/skills-1#frame-passive");
        spriteBgAutoActiveOn = Pictures.Get("icons/skills-1#frame-active");
        spriteBgShinePassive = Pictures.Get("screens/items#shine-passive");
        spriteBgShineAutoActive = Pictures.Get("screens/items#shine-active");
        spriteSkillPointPanelSmall = Pictures.Get("screens/widgets#plate-level-needed");
        spriteSkillPointPanelLarge = Pictures.Get("screens/widgets#plate-level");
        spriteSkillPointPanelMaxed = Pictures.Get("screens/widgets#plate-level-full");
        textSizeSkillPointPanelSmall = 20;
        textSizeSkillPointPanelLarge = 23;
        colorIconUpgraded = Color.White;
        colorIconDisabled = new Color(1f, 1f, 1f, 0.7f);
        colorTextLevel = Color.White;
        colorTextSkill = Palette.Text;
        colorSkillPoint = Color.FromHex("A8380F");
        colorEnhancedSkillPoint = Color.FromHex("3E9A1C");
    }

    /// <summary>A node of a branch.</summary>
    public static ButtonSkillUpgrade Small()
    {
        var button = new ButtonSkillUpgrade(new Image("icons/skills-1#frame-passive") { Size = new(SIZE, SIZE) });
        button.LayOutPlate(-50f);
        button.image.Add(button.imageIconSkill = new Image((Picture?)null) { HitTarget = false, Scale = new(0.76f) });
        button.imageSkillPointPanel.ToFront();
        return button;
    }

    /// <summary>The copy that lies over the chosen node, larger and in the light.</summary>
    public static ButtonSkillUpgrade Chosen()
    {
        ButtonSkillUpgrade button = Small();
        button.Node.Scale = new Vector3(1.14f);
        button.Node.Add(button.imageBgShine = new Image(button.spriteBgShinePassive) { HitTarget = false });
        button.imageBgShine.ToBack();
        return button;
    }

    /// <summary>The ultimate in the middle: its face is the icon itself.</summary>
    public static ButtonSkillUpgrade Large()
    {
        var button = new ButtonSkillUpgrade(new Image((Picture?)null) { Size = new(ULTIMATE_SIZE, ULTIMATE_SIZE) }) { kind = Kind.Ultimate };
        button.LayOutPlate(-70f);
        var ribbon = new Image("screens/widgets#ribbon-gold") { HitTarget = false, Y = 108f, Scale = new(0.62f) };
        ribbon.Add(button.textUltimate = new Label("", TextStyles.Title with { FontSize = 38f, Color = Palette.LevelUpInk }) { Size = new(226f, 50f), Y = 2f });
        button.image.Add(ribbon);
        return button;
    }

    private void LayOutPlate(float y)
    {
        image.Add(imageSkillPointPanel = new Image(spriteSkillPointPanelLarge) { HitTarget = false, Y = y });
        imageSkillPointPanel.Add(text = new Label("", TextStyles.Tab) { Size = new(66f, 30f), BestFit = true, MinFontSize = 12f, Y = 1f });
    }
}
