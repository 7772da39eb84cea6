using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelCurrencyWarning
{
    private const int EVOLVE_LEVELS = 7;

    public PanelCurrencyWarning()
    {
        spriteRewardScraps = Reward("spriteRewardScraps");
        spriteRewardMythstones = Reward("spriteRewardMythstones");
        spriteRewardTokens = Reward("spriteRewardTokens");
        spriteRewardAeons = Reward("spriteRewardAeons");
        spriteRewardGems = Reward("spriteRewardGems");
        spriteRewardNoSlots = Reward("spriteRewardNoSlots");
        spritesRewardEvolve = [.. Enumerable.Range(0, EVOLVE_LEVELS).Select(level => Reward($"spritesRewardEvolve-{level}"))];
        const float WIDTH = 660f;
        var frame = new PopupFrame(WIDTH, 690f, closes: false);
        textTitle = frame.Title;
        // The larder, on a bad day.
        Image larder = Placing.Decor("screens/shop#larder").FromTop(WIDTH / 2f, 206f);
        Node large = new Node("Picture") { Size = Vector2.Zero, Scale = new(1.25f) }.FromTop(280f, 158f);
        large.Add(
            imageReward = new Image((Picture?)null) { HitTarget = false },
            imageQuestionMark = new Image("screens/shop#ask") { HitTarget = false });
        larder.Add(large);
        buttonCancel = new GameButton(Drawn.Button(Palette.Info), 280f, 100f, TextStyles.Price with { FontSize = 36f, Outline = Palette.Outline(Palette.Info) });
        frame.Add(
            larder,
            textOffer = new Label("", TextStyles.Sentence with { FontSize = 28f }) { Size = new(560f, 130f), Wraps = true }.FromTop(WIDTH / 2f, 432f),
            buttonCancel.Node.FromTop(WIDTH / 2f, 562f));
        Node.Add(new Backdrop(), frame);
    }

    private static Picture Reward(string name) => Pictures.Get("icons/interface#" + name);
}
