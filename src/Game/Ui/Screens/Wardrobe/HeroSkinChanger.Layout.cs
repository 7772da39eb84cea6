using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class HeroSkinChanger
{
    private const float WIDTH = 784f;
    private const float MIDDLE = WIDTH / 2f;

    private static readonly Vector2 room = new(712f, 590f);

    public HeroSkinChanger()
    {
        var frame = new PopupFrame(WIDTH, 1336f, 400f) { Y = -31f };
        (header, closeButton) = (frame.Title, frame.CloseButton!);
        equipButton = new ButtonUpgradeAnim(320f, 118f, 40f, 31f);
        soloEquipButton = new GameButton(Drawn.Button(Palette.Buy), 320f, 110f, TextStyles.Price with { FontSize = 36f });
        currency = new MenuShowCurrency();
        skinNameParent = new Image("screens/widgets#ribbon-gold") { Size = new(539f, 84f), HitTarget = false };
        skinNameParent.Add(skinName = new Label("", TextStyles.Title) { Size = new(440f, 48f), Y = 3f });
        frame.Add(
            LayOutRoom().FromTop(MIDDLE, 353f),
            currency.Node.FromTop(142f, 103f),
            skinNameParent.FromTop(MIDDLE, 654f),
            LayOutHint().FromTop(MIDDLE, 649f),
            equipButton.Node.FromTop(MIDDLE, 772f),
            soloEquipButton.Node.FromTop(MIDDLE, 772f),
            LayOutList().FromTop(MIDDLE, 1066f));
        Node.Add(new Backdrop(), frame);
    }

    private Image LayOutRoom()
    {
        Image fridge = Placing.Decor("screens/wardrobe#wardrobe");
        var inside = new Node("Inside") { Size = room, Clips = true };
        heroAnimation = new HeroAnimation();
        inside.Add(
            (buyFxGlow = Effect("SkinGlow")).FromTop(276f, 330f),
            heroAnimation.Node.FromTop(276f, 540f),
            (buyFx = Effect("SkinBuy")).FromTop(276f, 330f),
            (revealFX = Effect("SkinReveal")).FromTop(276f, 330f));
        fridge.Add(inside);
        return fridge;
    }

    private Image LayOutHint()
    {
        var paper = new Image("screens/widgets#panel-paper") { Size = new(600f, 74f), HitTarget = false };
        paper.Add(skinDescription = new Label("", TextStyles.Sentence with { Weight = FontWeight.Bold }) { Size = new(560f, 44f), Y = 3f });
        return paper;
    }

    private Image LayOutList()
    {
        var ground = new Image("screens/widgets#panel-inset") { Size = new(712f, 420f), HitTarget = false };
        var content = new Node("Skins") { Anchor = Anchor.FillLeft, Pivot = new(0f, 0.5f) };
        var looks = new Node("Looks") { Anchor = Anchor.Fill };
        // Neighbours' hats stay behind "New".
        var badges = new Node("Badges") { Anchor = Anchor.Fill };
        content.Add(looks, badges);
        for (int i = 0; i < BUTTONCOUNT; i++)
        {
            var button = new SkinInventoryButton();
            button.Node.Anchor = Anchor.TopLeft;
            button.Node.At = startPos + new Vector2(i / 2 * collumnGap, -(i % 2) * rowGap);
            skinInvButtons.Add(button);
            looks.Add(button.Node);
            button.newBadge.Anchor = Anchor.TopLeft;
            button.newBadge.At += button.Node.At;
            badges.Add(button.newBadge);
            // Hats of the lower row stay behind the price tags of the upper one.
            if (i % 2 == 1)
                button.Node.ToBack();
        }
        // The list's margins are wider than this room: it reaches out on both sides, so that the fourth column is whole.
        var room = new Node("Room") { Size = new(700f, 412f), Clips = true };
        room.Add(skinScroll = new ScrollView { Horizontal = true, Vertical = false, Size = new(756f, 412f), Content = content });
        ground.Add(room);
        frameAnimator = Effect("SkinFrame");
        frameAnimatorCurrencyParent = new Node("Price");
        frameAnimatorCurrencyParent.Add(SkinInventoryButton.PriceTag(out frameAnimatorCurrency));
        frameAnimator.Add(frameAnimatorCurrencyParent);
        ground.Add(frameAnimator);
        return ground;
    }

    private static Figure Effect(string name) => new(name) { HitTarget = false, Active = false };
}
