using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHeroEvolveSkin
{
    private const int skinButtonCount = 3;

    private Image starFlash;
    private readonly TappingHand beginHand, leaveHand;
    private Sequence? currentTween;

    public PanelHeroEvolveSkin()
    {
        backgroundTile = new Image("screens/wardrobe#evolve-tiles") { Scale = new(1.03f) };
        buttonClose = new GameButton { raycastTarget = backgroundTile, deltaScaleOnDown = 0f, allowColorChangeDown = false, allowColorChangeInteractable = false };
        backgroundTile.Behaviours.Add(buttonClose);
        backgroundGlow = new Image("screens/wardrobe#evolve-glow") { Scale = new(1.03f), HitTarget = false };
        // Tall screens leave some room above and below.
        var page = new Node("Feast") { Size = new(820f, 1458f) };
        heroAnimation = new HeroAnimation { dontChangeAnimation = true, dontChangeTimescale = true };
        spineEvolveEffect = new Figure("EvolveEffect") { HitTarget = false };
        page.Add(
            backgroundTile,
            backgroundGlow.FromTop(410f, 690f),
            LayOutCake(),
            heroAnimation.Node.FromTop(384f, 812f),
            spineEvolveEffect.FromTop(410f, 580f),
            LayOutStars(),
            warningTextHeroEvolvedParent = Ribbon("screens/widgets#ribbon-gold", 654f, 110f, 41f, out warningTextHeroEvolved).FromTop(410f, 112f),
            LayOutBonus(),
            warningTextNewSkinParent = Ribbon("screens/widgets#ribbon-title", 460f, 78f, 35f, out warningTextNewSkin).FromTop(410f, 1163f),
            LayOutSkins(),
            beginHand = new TappingHand { Scale = new(0.85f), Active = false }.FromTop(410f, 1150f),
            leaveHand = new TappingHand { Scale = new(0.65f), Active = false }.FromTop(690f, 1230f));
        Node.Add(page);
    }

    private Node LayOutCake()
    {
        Node large = new Node("Large") { Scale = new(1.06f) }.FromTop(410f, 806f);
        heroTurntable = new Node("Cake");
        heroTurntable.Add(Sparkler(-140f, 16f), Sparkler(140f, -16f), new Image("screens/wardrobe#evolve-cake") { Y = -70f, HitTarget = false });
        heroTurntableShadow = new Image("screens/wardrobe#evolve-shadow") { At = new(8f, -168f), HitTarget = false };
        return large.Add(heroTurntableShadow, heroTurntable);
    }

    private static Node Sparkler(float x, float degrees)
    {
        var stick = new Node("Sparkler") { X = x, Rotation = degrees };
        return stick.Add(new Image("screens/wardrobe#sparkler") { Y = 44f, HitTarget = false }, new Twinkles(110f, 130f) { Y = 96f });
    }

    private Node LayOutStars()
    {
        evolveStars = new EvolveStars(44.3f)
        {
            starFull = Pictures.Get("screens/wardrobe#star-on"),
            starEmpty = Pictures.Get("screens/wardrobe#star-off"),
            Node = { Scale = new(2.21f) },
        };
        evolveStars.imageEmpty.Picture = evolveStars.starEmpty;
        evolveStars.Node.Add(starFlash = new Image("screens/shop#flash") { HitTarget = false });
        starFlash.ToBack();
        return evolveStars.Node.FromTop(410f, 228f);
    }

    private static Image Ribbon(string picture, float width, float height, float fontSize, out Label text)
    {
        var ribbon = new Image(picture) { Size = new(width, height), HitTarget = false };
        ribbon.Add(text = new Label("", TextStyles.Title with { FontSize = fontSize }) { Size = new(width - 110f, height * 0.6f), Y = height * 0.05f });
        return ribbon;
    }

    private Image LayOutBonus()
    {
        var sheet = new Image("screens/widgets#panel-paper") { Size = new(700f, 94f), HitTarget = false };
        evolveInfosParent = sheet;
        sheet.Add(
            new ColorBox(Palette.Caption.WithAlpha(0.4f)) { Size = new(3f, 56f), HitTarget = false }.FromTop(350f, 43f),
            Sign("Health").FromTop(62f, 42f),
            Sign("Damage").FromTop(412f, 42f));
        AddBonus(sheet, 100f, out infoTextExtraHealth, out infoTextExtraHealthAmount);
        AddBonus(sheet, 450f, out infoTextExtraDamage, out infoTextExtraDamageAmount);
        return sheet.FromTop(410f, 1047f);

        static Image Sign(string name) => new($"icons/interface#spriteIconUTB{name.ToLowerInvariant()}Dark") { Size = new(58f, 58f), HitTarget = false };
    }

    private static void AddBonus(Node sheet, float x, out Label caption, out Label amount) => sheet.Add(
        caption = new Label("", TextStyles.Caption with { FontSize = 22f }) { Size = new(220f, 28f), Align = Align.Left, Pivot = new(0f, 0.5f) }.FromTop(x, 28f),
        amount = new Label("", TextStyles.Value with { FontSize = 34f }) { Size = new(220f, 40f), Align = Align.Left, Pivot = new(0f, 0.5f) }.FromTop(x, 57f));

    private Node LayOutSkins()
    {
        newSkinButtonsParent = new Node("Skins").FromTop(410f, 1296f);
        for (int i = 0; i < skinButtonCount; i++)
        {
            var button = new SkinInventoryButton { Node = { TakesInput = false } };
            newSkinButtons.Add(button);
            newSkinButtonsParent.Add(button.Node);
        }
        skinRevealAnimator = new SkinRevealAnimator();
        return newSkinButtonsParent.Add(skinRevealAnimator.Node);
    }
}
