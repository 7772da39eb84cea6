/*
 * Builds one of three panels from the same class: a hero's row, the ring's row or the header of a
 * hero's pages. The constructor picks height and layout by Kind; both rows go through LayOutRow,
 * which then adds the parts of its own kind. Fields that a kind doesn't create stay null, and the
 * setters and VhoUpdate depend on that. A new part therefore has to be created in each layout
 * whose setters use it.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHero
{
    /// <summary>
    /// The kind limits which setters may be called. SetHealthMax, SetHealthRatio and
    /// SetTrinketStatus need HERO, SetDamage and SetButtonUpgradeCost need HERO or RING, and
    /// SetHeroSprite needs HERO or HEADER.
    /// </summary>
    public enum Kind { HERO, RING, HEADER }

    private const float WIDTH = 790f;
    private const float HERO_HEIGHT = 168f;
    private const float RING_HEIGHT = 152f;
    private const float HEADER_HEIGHT = 104f;
    private const float VALUE_WIDTH = 112f;

    public PanelHero() : this(Kind.HEADER)
    {
    }

    public PanelHero(Kind kind)
    {
        // Loaded before the layout runs, because LayOutHero already puts trinketNormalSprite into
        // an image.
        trinketUpgradeSprite = Pictures.Get("icons/interface#trinketUpgradeSprite");
        trinketNormalSprite = Pictures.Get("icons/interface#trinketNormalSprite");
        trinketMaxedSprite = Pictures.Get("icons/interface#trinketMaxedSprite");
        float height = kind switch { Kind.HERO => HERO_HEIGHT, Kind.RING => RING_HEIGHT, _ => HEADER_HEIGHT };
        var sheet = new Image("screens/widgets#panel-paper") { Name = kind.ToString(), Size = new(WIDTH, height) };
        sheet.Behaviours.Add(this);
        if (kind == Kind.HEADER)
            LayOutHeader(sheet);
        else
            LayOutRow(sheet, kind == Kind.HERO);
    }

    private void LayOutRow(Node row, bool isHero)
    {
        // Just above the middle of the row: 82 for a hero, 74 for the ring.
        float buttonY = row.Height / 2f - 2f;
        float barY = isHero ? 80f : 76f;
        // Plate 0 is only the start for a hero, as SetHeroSprite changes it with the evolve level.
        // The ring has no heroPortrait for that method and keeps this one.
        row.Add(
            imageName = new Image(HeroPortrait.GetNamePlate(0)) { Size = new(424f, 44f), HitTarget = false }.FromTop(360f, 32f),
            textName = new Label("", TextStyles.Name) { Size = new(284f, 40f), Align = Align.Left }.FromTop(312f, 32f),
            textLevel = new Label("", TextStyles.Name with { FontSize = 28f }) { Size = new(110f, 40f), Align = Align.Right }.FromTop(492f, 32f));
        Bar bar = new Bar(Palette.LevelBar) { Size = new(400f, 27f) }.FromTop(360f, barY);
        // The bar, the twinkles, the progress text and the level-up figure share one centre; move
        // them together.
        row.Add(
            bar,
            spineLevelUpWaiting = new Twinkles(bar.Width, bar.Height).FromTop(360f, barY),
            textProgress = new Label("", TextStyles.Bar) { Size = new(300f, 34f) }.FromTop(360f, barY),
            spineLevelingUp = new Figure("LevelUp") { Scale = new(1.2f) }.FromTop(360f, barY));
        xpBar = new Scaler(bar);
        float valuesY = isHero ? 131f : 122f;
        LayOutValue(row, 186f, valuesY, "icons/interface#spriteIconUTBdamageDark", out textDmg, out textDamageValue);
        buttonUpgradeAnim = new ButtonUpgradeAnim(fontDown: 28f) { iconUpType = ButtonUpgradeAnim.IconType.GOLD };
        // The same button under a second name, for the click events and for OnUpgraded.
        buttonUpgrade = buttonUpgradeAnim.gameButton;
        row.Add(buttonUpgrade.Node.FromTop(677f, buttonY));
        if (isHero)
            LayOutHero(row, valuesY);
        else
            LayOutRing(row);
        notificationBadge = new NotificationBadge();
        row.Add(notificationBadge.Node.FromTop(20f, 16f));
    }

    private void LayOutHero(Node row, float valuesY)
    {
        LayOutValue(row, 368f, valuesY, "icons/interface#spriteIconUTBhealthDark", out textHp, out textHealthMaxValue);
        Bar healthBar = new Bar(Palette.HeroBar) { Size = new(92f, 11f) }.FromTop(79f, 143f);
        // Init remembers this scale as the portrait's resting size, so the bounce swells from 1.24
        // to about 1.46 and returns to it.
        heroPortrait = new HeroPortrait { Node = { Scale = new(1.24f) } };
        buttonHeroPortrait = PortraitButton(heroPortrait.Node);
        panelHeroClass = new PanelHeroClass();
        row.Add(
            imageIconTrinket = new Image(trinketNormalSprite) { Size = new(46f, 46f), HitTarget = false }.FromTop(547f, valuesY),
            buttonHeroPortrait.Node.FromTop(86f, 80f),
            healthBar,
            panelHeroClass.Node.FromTop(137f, 136f),
            upgradeNotification = Placing.Decor("screens/heroes#upgrade-marker").FromTop(770f, 24f));
        heroHealthBar = new Scaler(healthBar);
    }

    /// <summary>
    /// The ring's picture is a plain stack of ground, frame and icon. Since heroPortrait stays
    /// null, VhoUpdate never bounces it.
    /// </summary>
    private void LayOutRing(Node row)
    {
        var ground = new Image("icons/portraits#frame-ground-4") { Size = new(130f, 130f), HitTarget = false };
        imageIconTotem = new Image((Picture?)null) { Size = new(118f, 118f), HitTarget = false };
        ground.Add(new Image("icons/portraits#frame-0") { Size = new(130f, 130f), HitTarget = false }, imageIconTotem);
        buttonHeroPortrait = PortraitButton(ground);
        row.Add(buttonHeroPortrait.Node.FromTop(80f, 72f));
    }

    /// <summary>
    /// Creates no bar, buttons, values or badge, so only the name, the short SetLevel and
    /// SetHeroSprite work on a header.
    /// </summary>
    private void LayOutHeader(Node head)
    {
        // Small enough for the tallest hat below the beam.
        heroPortrait = new HeroPortrait { Node = { Scale = new(0.76f) } };
        panelHeroClass = new PanelHeroClass(184f);
        head.Add(
            imageName = new Image(HeroPortrait.GetNamePlate(0)) { Size = new(344f, 54f), HitTarget = false }.FromTop(293f, 50f),
            textName = new Label("", TextStyles.Name) { Size = new(206f, 40f), Align = Align.Left }.FromTop(238f, 50f),
            textLevel = new Label("", TextStyles.Name with { FontSize = 28f }) { Size = new(104f, 40f), Align = Align.Right }.FromTop(393f, 50f),
            heroPortrait.Node.FromTop(80f, 62f),
            panelHeroClass.Node);
        // With anchor and pivot both at the right, the plate's right edge stays 15 inside the
        // sheet whatever its width.
        panelHeroClass.Node.Anchor = Anchor.Right;
        panelHeroClass.Node.Pivot = new Vector2(1f, 0.5f);
        panelHeroClass.Node.At = new Vector2(-15f, 2f);
    }

    /// <summary>
    /// An empty image of 134 by 134 takes the touches and carries the portrait as its child.
    /// Bouncing scales only the portrait, so the touch area keeps its size.
    /// </summary>
    private static GameButton PortraitButton(Node portrait)
    {
        var touched = new Image((Picture?)null) { Name = "Portrait", Size = new(134f, 134f) };
        var button = new GameButton { raycastTarget = touched };
        touched.Behaviours.Add(button);
        touched.Add(portrait);
        return button;
    }

    /// <summary>
    /// The x is the icon's centre, while both labels begin 30 to its right, 6 past the icon's edge.
    /// For x = 186 they reach from 216 to 328, clear of the hero's second icon, which starts at
    /// 344.
    /// </summary>
    private static void LayOutValue(Node row, float x, float y, string icon, out Label caption, out Label value)
    {
        row.Add(
            new Image(icon) { Size = new(48f, 48f), HitTarget = false }.FromTop(x, y),
            caption = new Label("", TextStyles.Caption) { Size = new(VALUE_WIDTH, 22f), Align = Align.Left }.FromTop(x + 30f + VALUE_WIDTH / 2f, y - 16f),
            value = new Label("", TextStyles.Value) { Size = new(VALUE_WIDTH, 36f), Align = Align.Left }.FromTop(x + 30f + VALUE_WIDTH / 2f, y + 9f));
    }
}
