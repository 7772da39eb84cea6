using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>What all heroes of a mode gain: damage, ring damage, gold and health.</summary>
public class PanelGlobalBonus : VhoBehaviour
{
    private const float COLUMN = 148f;

    /// <summary>How far the columns make way for the charms' sign.</summary>
    private const float MAKES_WAY = -36f;

    private static readonly Color outline = Color.FromHex("1E2E5A");
    private static readonly string[] signs = ["HeroDamage", "TotemDamage", "GoldUp", "HealthUp"];
    private static readonly string[] titles = ["UI_HUB_HERO_DMG", "UI_HUB_RING_DMG", "UI_HUB_GOLD", "UI_HUB_HERO_HP"];

    public Label[] textTitles = new Label[4], textPercents = new Label[4];
    public Image nonEffectingBonusIcon, ornament;

    private readonly Label textFrom;
    private readonly Node columns;
    private readonly bool countsCharms;

    private readonly Shown<double>[] shown = new Shown<double>[4];

    /// <summary>Only the rifts count charms; elsewhere their sign is crossed out.</summary>
    public PanelGlobalBonus(bool countsCharms = false)
    {
        this.countsCharms = countsCharms;
        var ground = new Image(Drawn.Panel(Color.FromHex("3E5C9A"))) { Size = new(704f, 208f) };
        ground.Behaviours.Add(this);
        ground.Add(ornament = new Image(UiData.inst.spriteModeInfoOrnamentNormal) { Y = 4f, Scale = new(1.12f, 0.92f, 1f), Color = Color.White.WithAlpha(0.45f), HitTarget = false });
        ground.Add(columns = new Node("Columns") { Anchor = Anchor.Fill });
        for (int i = 0; i < signs.Length; i++)
        {
            float x = 352f + (i - 1.5f) * COLUMN;
            columns.Add(
                new Image("icons/interface#spriteIconType" + signs[i]) { Size = new(64f, 64f), HitTarget = false }.FromTop(x, 74f),
                textTitles[i] = new Label("", TextStyles.Price with { FontSize = 20f, Weight = FontWeight.Bold, Outline = outline }) { Size = new(COLUMN - 6f, 50f), Wraps = true, LineSpacing = 0.85f }.FromTop(x, 131f),
                textPercents[i] = new Label("", TextStyles.Price with { FontSize = 29f, Color = Color.FromHex("FFE98A"), Outline = outline }) { Size = new(COLUMN - 8f, 40f) }.FromTop(x, 177f));
        }
        ground.Add(textFrom = new Label("", TextStyles.Price with { FontSize = 23f, Outline = outline }) { Size = new(530f, 34f) }.FromTop(352f, 26f));
        nonEffectingBonusIcon = new Image("icons/interface#tabIcons-5") { Size = new(62f, 62f), HitTarget = false }.FromTop(656f, 158f);
        if (!countsCharms)
            nonEffectingBonusIcon.Add(new Image("icons/interface#imageToggleOffCross") { Size = new(46f, 46f), HitTarget = false });
        ground.Add(nonEffectingBonusIcon);
    }

    /// <param name="hasRifts">Before the first rift nobody knows of charms.</param>
    public void ShowCharms(bool hasRifts)
    {
        ornament.Picture = hasRifts ? UiData.inst.spriteModeInfoOrnamentCorpedCorner : UiData.inst.spriteModeInfoOrnamentNormal;
        nonEffectingBonusIcon.Active = hasRifts;
        columns.X = hasRifts ? MAKES_WAY : 0f;
    }

    public void InitStrings()
    {
        Array.Clear(shown);
        textFrom.Text = LM.Get(countsCharms ? "UI_HUB_BONUS_FROM_RIFT" : "UI_HUB_BONUS_FROM");
        for (int i = 0; i < titles.Length; i++)
            textTitles[i].Text = LM.Get(titles[i]);
    }

    public void SetColumn(int index, double mult)
    {
        if (shown[index].Changes(mult))
            textPercents[index].Text = "+" + GameMath.GetPercentString(mult, true);
    }

    public void SetDamageHero(double mult) => SetColumn(0, mult);

    public void SetDamageRing(double mult) => SetColumn(1, mult);

    public void SetGold(double mult) => SetColumn(2, mult);

    public void SetHealth(double mult) => SetColumn(3, mult);
}
