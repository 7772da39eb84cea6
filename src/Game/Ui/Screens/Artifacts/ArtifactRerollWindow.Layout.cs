using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class ArtifactRerollWindow
{
    private const float MIDDLE = 729f;

    private readonly Vector2 widget1OriginalPos = new(0f, 240f);
    private readonly Vector2 widget2OriginalPos = new(0f, -106f);

    /// <summary>They grow and shrink; the buttons mind their own size.</summary>
    private readonly Node rerollPlace, selectPlace;

    private readonly Image pan;

    public ArtifactRerollWindow()
    {
        background = new Image("screens/items#lab");
        pan = Placing.Decor("screens/wardrobe#breakfast-pan");
        SkiaSharp.SKRect box = pan.Picture!.Box;
        (pan.Scale, pan.At) = (new Vector3(1.12f), new Vector2(372f - 410f + 1.12f * box.MidX, MIDDLE - 1346f - 1.12f * box.MidY));
        background.Add(pan);
        bgSkip = new GameButton(null, 820f, 1640f) { deltaScaleOnDown = 0f };
        artifactWidget1 = ArtifactWidget.CreateLow();
        artifactWidget2 = ArtifactWidget.CreateLow();
        (artifactWidget1.Node.At, artifactWidget2.Node.At) = (widget1OriginalPos, widget2OriginalPos);
        rerollButton = Placing.NewcomerButton(ButtonUpgradeAnim.IconType.MYTHSTONES, 300f, 122f, 38f, 28f);
        rerollSelect = Placing.GreenButton(404f, 134f, 46f);
        rerollPlace = new Node("Again") { At = new(-216f, MIDDLE - 1103f), Children = { rerollButton.Node } };
        selectPlace = new Node("Select") { At = new(164f, MIDDLE - 1101f), Children = { rerollSelect.Node } };
        currencyTable = new MenuShowCurrency(isLarge: true);
        currencyCanvasGroup = currencyTable.Node;
        currencyCanvasGroup.At = new Vector2(14f + currencyCanvasGroup.Width / 2f - 410f, MIDDLE - 12f - currencyCanvasGroup.Height / 2f);
        Node.Add(
            background, bgSkip.Node, LayOutAdvice(),
            new Node("Cards") { Children = { artifactWidget1.Node, artifactWidget2.Node } },
            rerollPlace, selectPlace, currencyCanvasGroup);
    }

    private Node LayOutAdvice()
    {
        Image speaker = Placing.Decor("screens/widgets#speaker-alchemist");
        speaker.Scale = new Vector3(0.76f);
        speaker.At = new Vector2(142f - 410f, MIDDLE - 334f + 0.76f * -speaker.Picture!.Box.MidY);
        var bubble = new Image("screens/widgets#speech-bubble") { At = new(508f - 410f, MIDDLE - 203f), Size = new(548f, 130f), HitTarget = false };
        bubble.Add(selectWarningLabel = new Label("", TextStyles.Sentence with { FontSize = 28f, Weight = Engine.Drawing.FontWeight.Bold }) { At = new(14f, 6f), Size = new(440f, 80f), Wraps = true });
        return selectWarningParent = new Node("Advice") { Children = { speaker, bubble } };
    }
}
