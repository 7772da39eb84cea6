using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Where the player's game lies, when it was written, and what signing in is about.</summary>
public class CloudScene : VhoBehaviour
{
    private const float PAW = 30f, PAW_EVERY = 4f, PAW_REACHES = 1.2f;

    public Label textFolderIs, textFolder, textWrittenIs, textWritten, textSignIn;

    private readonly Image paw;
    private float time;

    public CloudScene()
    {
        Node.Anchor = Anchor.Fill;
        Image larder = Placing.Decor("screens/house#larder").FromTop(350f, 188f);
        larder.Add(
            Placing.Decor("screens/house#jar").FromTop(250f, 92f),
            new Image("screens/mode#cat") { Scale = new(0.92f), HitTarget = false }.FromTop(456f, 200f),
            paw = Placing.Decor("screens/house#paw").FromTop(370f, 212f),
            Placing.Decor("screens/house#larder-front").FromTop(296f, 135f));
        Node.Add(
            larder,
            Inset("screens/house#folder", 104f, textFolderIs = Caption(), textFolder = new Label("", TextStyles.Value with { FontSize = 24f }) { Size = new(440f, 44f), Align = Align.Left, Wraps = true }).FromTop(350f, 396f),
            Inset("screens/house#written", 104f, textWrittenIs = Caption(), textWritten = new Label("", TextStyles.Value) { Size = new(440f, 44f), Align = Align.Left }).FromTop(350f, 510f),
            Inset("screens/hub#trophy", 150f, null, textSignIn = new Label("", TextStyles.Sentence with { FontSize = 25f }) { Size = new(440f, 120f), Align = Align.Left, Wraps = true }).FromTop(350f, 648f));
    }

    private static Label Caption() => new("", TextStyles.Caption with { FontSize = 22f }) { Size = new(440f, 32f), Align = Align.Left };

    private static Image Inset(string sign, float height, Label? caption, Label text)
    {
        const float TEXT_X = 348f;
        var inset = new Image("screens/widgets#panel-inset") { Size = new(592f, height), HitTarget = false };
        inset.Add(Placing.Decor(sign).FromTop(64f, height / 2f), text.FromTop(TEXT_X, caption == null ? height / 2f : 66f));
        if (caption != null)
            inset.Add(caption.FromTop(TEXT_X, 30f));
        return inset;
    }

    public override void Register() => AddToUpdates();

    // It never gets there.
    public override void VhoUpdate(float dt)
    {
        time = (time + dt) % PAW_EVERY;
        paw.Y = -212f + PAW * (time < PAW_REACHES ? MathF.Sin(MathF.PI * time / PAW_REACHES) : 0f);
    }
}
