using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelAdPopup
{
    private const float WIDTH = 660f;
    private const float MIDDLE = WIDTH / 2f;
    private const float BUTTON_Y = 712f;

    public PanelAdPopup()
    {
        spriteRewardScraps = Pictures.Get("icons/interface#spriteRewardScraps");
        spriteRewardTokens = Pictures.Get("icons/interface#spriteRewardTokens");
        spriteRewardCredit = Pictures.Get("icons/interface#spriteRewardCredit");
        var frame = new PopupFrame(WIDTH, 800f, closes: false) { Y = -40f };
        textTitle = frame.Title;
        // What can be won is on television.
        Image television = Placing.Decor("screens/shop#television").FromTop(MIDDLE, 252f);
        menuShowCurrency = new MenuShowCurrency(TextStyles.Price with { FontSize = 46f });
        television.Add(
            imageReward = new Image((Picture?)null) { Size = new(184f, 172f), HitTarget = false }.FromTop(235f, 124f),
            menuShowCurrency.Node.FromTop(235f, 254f));
        frame.Add(
            television,
            textOffer = new Label("", TextStyles.Sentence with { FontSize = 28f }) { Size = new(560f, 140f), Wraps = true }.FromTop(MIDDLE, 528f),
            (buttonCancel = Answer(Palette.Close)).Node.FromTop(MIDDLE - 145f, BUTTON_Y - 40f),
            (buttonWatch = Answer(Palette.Buy)).Node.FromTop(MIDDLE + 145f, BUTTON_Y - 40f),
            (buttonCollect = Answer(Palette.Buy)).Node.FromTop(MIDDLE, BUTTON_Y - 40f));
        // Its aerials reach up behind the ribbon.
        television.ToBack();
        var dragon = new Figure("AdDragon") { At = new(150f, 446f), Scale = new(1f), HitTarget = false };
        dragon.Play("idle", loop: true);
        Node.Add(new Backdrop(), dragon, frame);
    }

    private static GameButton Answer(Color face) => new(Drawn.Button(face), 264f, 104f, TextStyles.Price with { FontSize = 36f, Outline = Palette.Outline(face) });
}
