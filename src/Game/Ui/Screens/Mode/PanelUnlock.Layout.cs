using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelUnlock
{
    public const float HEIGHT = 126f;

    private const float ICON_SIZE = 84f;
    private const float TEXT_X = 150f;
    private const float TEXT_WIDTH = 640f;

    // What is done hangs back on the wall.
    private readonly Image boards;

    // Pictures of all sizes meet here; each fills its dish equally.
    private readonly Node iconPlace = new("IconPlace");

    public PanelUnlock()
    {
        bg = new Image(spriteBgNotCollected) { Size = new(822f, HEIGHT), Pivot = new(0.5f, 1f), HitTarget = false };
        bg.Behaviours.Add(this);
        Bar bar = new Bar(Palette.LevelBar) { Size = new(TEXT_WIDTH, 36f) }.FromTop(TEXT_X + TEXT_WIDTH / 2f, 82f);
        bar.Add(textUnlockTitle = new Label("", TextStyles.Bar) { Size = new(TEXT_WIDTH - 40f, 32f) });
        healthBar = new Scaler(bar);
        iconPlace.Add(icon = new Image((Picture?)null) { HitTarget = false });
        iconBg = new Image(spriteIconBgNotCollected) { HitTarget = false }.FromTop(78f, 58f);
        iconBg.Add(iconFrame = new Image(spriteIconFrameNotCollected) { HitTarget = false }, iconPlace);
        bg.Add(
            boards = new Image(spriteBgCollected) { Color = Color.FromHex("7C483F"), Size = new(760f, HEIGHT), HitTarget = false },
            iconBg,
            textUnlockReward = Text(TextStyles.Value, 37f),
            bar,
            textUnlockedStage = Text(TextStyles.Sentence with { FontSize = 23f, Color = Color.FromHex("E0B98C") }, 78f),
            check = Placing.Decor("screens/mode#tick"));
        check.Anchor = Anchor.Right;
        check.At = new Vector2(-70f, 4f);
        textUnlockedStage.Width = 480f;
        textUnlockedStage.X = TEXT_X + 240f;
    }

    private static Label Text(TextStyle style, float y) => new Label("", style) { Size = new(TEXT_WIDTH, 38f), Align = Align.Left }.FromTop(TEXT_X + TEXT_WIDTH / 2f, y);

    private void ShowIcon(Picture? sprite, float scale)
    {
        icon.Scale = new Vector3(scale);
        icon.Picture = sprite;
        icon.SetNativeSize();
        if (sprite?.SeenSize() is { } seen)
            iconPlace.Scale = new Vector3(ICON_SIZE / (MathF.Max(seen.X, seen.Y) * scale));
    }
}
