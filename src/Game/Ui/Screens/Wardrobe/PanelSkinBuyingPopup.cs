using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A last look in the changing room before a look is paid.</summary>
public class PanelSkinBuyingPopup : VhoBehaviour
{
    private const float WIDTH = 660f;

    public HeroAnimation heroAnimation;
    public Label header, heroName;
    public GameButton buttonNo;
    public ButtonUpgradeAnim buttonYes;

    public PanelSkinBuyingPopup()
    {
        var frame = new PopupFrame(WIDTH, 846f, 400f, closes: false) { Y = 16f };
        header = frame.Title;
        heroAnimation = new HeroAnimation();
        buttonNo = new GameButton(Drawn.Button(Palette.Tile), 264f, 124f, TextStyles.Title with { FontSize = 34f });
        buttonYes = new ButtonUpgradeAnim(264f, 124f, 40f, 31f);
        Image room = Placing.Decor("screens/wardrobe#changing-room").FromTop(WIDTH / 2f, 291f);
        room.Add(heroAnimation.Node.FromTop(226f, 440f));
        frame.Add(
            room,
            new Image("screens/widgets#ribbon-gold") { Size = new(549f, 84f), HitTarget = false }.FromTop(WIDTH / 2f, 533f),
            heroName = new Label("", TextStyles.Title) { Size = new(450f, 48f) }.FromTop(WIDTH / 2f, 530f),
            buttonNo.Node.FromTop(182f, 690f),
            buttonYes.Node.FromTop(478f, 690f));
        Node.Add(new Backdrop(), frame);
    }

    public void InitStrings()
    {
        header.Text = LM.Get("UI_SKIN");
        buttonNo.text!.Text = LM.Get("UI_CANCEL");
        buttonYes.textDown.Text = LM.Get("UI_BUY");
    }

    public void SetSkin(SkinData skin)
    {
        heroAnimation.SetHeroAnimation(skin.belongsTo.id, skin.index, false);
        if (heroAnimation.justChanged)
            heroAnimation.FitInto(210f, 330f, 400f, 1.84f);
        heroName.Text = skin.GetName();
    }
}
