using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Places count from the middle of the page.
public partial class ShopSkinPackOpening
{
    private static readonly Vector2 card = new(640f, 820f);

    public ShopSkinPackOpening()
    {
        var ground = new Image("screens/shop#opening");
        stepButton = new GameButton { raycastTarget = ground, deltaScaleOnDown = 0f, allowColorChangeDown = false };
        ground.Behaviours.Add(stepButton);
        chestSpine = new ChestSpine();
        var large = new Node("Chest") { Y = -527f, Scale = new(1.87f) };
        large.Add(chestSpine.Node);
        Node.Add(ground, large, LayOutCard(), new Feathers(820f, 1640f));
    }

    private Node LayOutCard()
    {
        gearParent = new Node("Card") { Size = card };
        emptyParent = new Node("Back") { Anchor = Anchor.Fill };
        emptyParent.Add(
            glowGroup = new Image("screens/shop#glow") { Anchor = Anchor.Fill, HitTarget = false },
            new Image("screens/shop#card-back") { Anchor = Anchor.Fill, HitTarget = false },
            Placing.Decor("screens/shop#medal"));
        infoParent = new Node("Front") { Anchor = Anchor.Fill };
        heroAnimation = new HeroAnimation { Node = { At = new(-56f, -246f) } };
        infoParent.Add(
            Placing.Decor("screens/wardrobe#card-skin"),
            heroAnimation.Node,
            new Image("screens/widgets#ribbon-gold") { Size = new(607f, 100f), Y = -328f, HitTarget = false },
            skinName = new Label("", TextStyles.Title with { FontSize = 40f }) { Size = new(490f, 54f), Y = -324f });
        var tilted = new Node("Tilted") { Anchor = Anchor.Fill, Rotation = 2f };
        tilted.Add(emptyParent, infoParent, LayOutAvatar());
        return gearParent.Add(tilted);
    }

    // The rim cuts off his shoulders, not his hat.
    private Node LayOutAvatar()
    {
        heroAvatarParent = new Node("Avatar") { At = new(-262f, 346f), Scale = new(1.5f) };
        var inside = new Node("Inside") { Size = new(150f, 150f), Y = 32f, Clips = true };
        inside.Add(heroAvatar = new Image((Picture?)null) { Size = new(100f, 100f), Y = -28f, HitTarget = false });
        return heroAvatarParent.Add(Placing.Decor("screens/shop#medallion"), inside);
    }
}
