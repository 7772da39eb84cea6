using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>What a trinket does: one line for each effect.</summary>
public class PanelTrinketEffect : VhoBehaviour
{
    public static readonly Color colorUpgrading = Utility.HexColor("646f19");
    public static readonly Color colorNormal = Utility.HexColor("2B1B0D");
    public static readonly Color colorLevelBgNormal = Utility.HexColor("53412C");
    public static readonly Color colorLevelBgUpgrading = Utility.HexColor("8F9C2B");

    /// <summary>What the next upgrade raises.</summary>
    public static readonly Color colorLevelUp = Utility.HexColor("F5FF9E");

    // Descriptions colour their numbers for paper.
    private static readonly string numbers = Wuxe.Tag(Palette.FullBar);
    private static readonly string numbersUpgrading = Wuxe.Tag(colorLevelUp);

    public Image background, imageBgLevel, imageMaxed;
    public Label textDesc, textLevel;

    private static readonly Picture frame = Pictures.Get("screens/widgets#panel-slate");
    private static readonly Picture frameUpgrading = Pictures.Get("screens/widgets#panel-slate-next");

    private readonly Image row, disc, icon;
    private Shown<(int Level, bool IsNext)> shown;

    public PanelTrinketEffect()
    {
        row = new Image(frame) { Name = "Effect", Size = new(752f, 110f), HitTarget = false };
        row.Behaviours.Add(this);
        row.Add(
            background = new Image(Drawn.Plate(Color.White)) { Size = new(732f, 88f), HitTarget = false },
            disc = new Image(Drawn.Round(Color.White, 32f)) { HitTarget = false }.FromTop(60f, 54f),
            icon = new Image((Picture?)null) { Size = new(46f, 46f), HitTarget = false }.FromTop(60f, 54f),
            textDesc = new Label("", TextStyles.Sentence with { FontSize = 22f, Color = Palette.WoodText }) { Size = new(504f, 80f), Align = Align.Left, Wraps = true }.FromTop(362f, 54f),
            imageBgLevel = new Image(Drawn.Plate(Color.White)) { Size = new(92f, 50f), HitTarget = false }.FromTop(672f, 54f),
            imageMaxed = Placing.Decor("screens/wardrobe#mark-full").FromTop(672f, 54f));
        imageBgLevel.Add(textLevel = new Label("", TextStyles.Value with { FontSize = 26f, Color = Palette.WoodText }) { Size = new(82f, 40f), Y = 2f });
    }

    /// <summary>An effect that the next upgrade raises tells what it would gain.</summary>
    public void SetDetails(TrinketEffect effect, bool isNext)
    {
        if (!shown.Changes((effect.level, isNext)))
            return;
        bool isMaxed = effect.level == effect.GetMaxLevel();
        row.Picture = isNext ? frameUpgrading : frame;
        background.Color = isNext ? colorUpgrading : colorNormal;
        imageBgLevel.Color = disc.Color = isNext ? colorLevelBgUpgrading : colorLevelBgNormal;
        icon.Picture = UiData.inst.Get(effect.GetSprites()[0]);
        textDesc.Text = effect.GetDesc(isNext, -1).Replace(Wuxe.colorHexRuneBold, isNext ? numbersUpgrading : numbers);
        imageMaxed.Active = isMaxed;
        imageBgLevel.Active = !isMaxed;
        string level = isNext ? Wuxe.cs(effect.level.ToString(), colorLevelUp) : effect.level.ToString();
        textLevel.Text = level + Wuxe.SizeText("/" + effect.GetMaxLevel(), 21);
    }
}
