using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Three kinds of letters to the makers of the game, and a toaster that sends them.</summary>
public class PanelSupportPopup : VhoBehaviour
{
    /// <summary>Seconds between two letters, so that a double tap writes one.</summary>
    public const float PAUSE = 2f;

    private const float SMOKE_TIME = 2f, SMOKE_RISES = 40f;
    private const int PUFFS = 4;

    public Label header, description;
    public GameButton reportBug, reportPaymentIssue, feedback, close;
    public float bTimer = PAUSE;

    private readonly Image letter;
    private readonly Image[] puffs = new Image[PUFFS];
    private float time;

    public PanelSupportPopup()
    {
        var frame = new PopupFrame(660f, 916f) { Y = -11f };
        (header, close) = (frame.Title, frame.CloseButton!);
        Image stage = Placing.Decor("screens/mode#on-sale").FromTop(330f, 188f);
        for (int i = 0; i < PUFFS; i++)
            stage.Add(puffs[i] = Placing.Decor("screens/house#smoke"));
        stage.Add(
            letter = new Image("screens/house#toaster-letter") { Scale = new(0.92f), HitTarget = false }.FromTop(277f, 71f),
            new Image("screens/house#toaster") { Scale = new(0.92f), HitTarget = false }.FromTop(288f, 129f));
        frame.Add(
            stage,
            description = new Label("", TextStyles.Sentence with { FontSize = 28f }) { Size = new(560f, 80f), Wraps = true }.FromTop(330f, 374f),
            (reportBug = Entry("letter-bug")).Node.FromTop(330f, 500f),
            (reportPaymentIssue = Entry("letter-payment")).Node.FromTop(330f, 640f),
            (feedback = Entry("letter-praise")).Node.FromTop(330f, 780f));
        Node.Add(new Backdrop(), frame);
    }

    private static GameButton Entry(string sign)
    {
        var button = new GameButton(Drawn.Button(Palette.Tile), 560f, 116f);
        button.Node.Add(
            new Image("screens/house#" + sign) { Scale = new(0.94f), HitTarget = false }.FromTop(84f, 50f),
            button.text = new Label("", TextStyles.Value with { FontSize = 34f }) { Size = new(360f, 60f), Align = Align.Left }.FromTop(352f, 52f));
        return button;
    }

    public override void Register() => AddToUpdates();

    public void InitStrings()
    {
        header.Text = Utility.UppercaseFirst(LM.Get("UI_OPTIONS_SUPPORT"));
        description.Text = LM.Get("UI_OPTIONS_SUPPORT_DESC");
        reportBug.text!.Text = LM.Get("UI_OPTIONS_SUPPORT_BUG");
        reportPaymentIssue.text!.Text = LM.Get("UI_OPTIONS_SUPPORT_PAYMENT");
        feedback.text!.Text = LM.Get("UI_OPTIONS_SUPPORT_FEEDBACK");
    }

    public override void VhoUpdate(float dt)
    {
        bTimer += dt;
        time = (time + dt / SMOKE_TIME) % 1f;
        for (int i = 0; i < PUFFS; i++)
        {
            float age = (time + i / (float)PUFFS) % 1f;
            puffs[i].FromTop(i % 2 == 0 ? 190f : 390f, 85f - SMOKE_RISES * age);
            puffs[i].Alpha = MathF.Sin(MathF.PI * age);
        }
    }

    /// <summary>The toaster throws its letter up.</summary>
    public void Toast()
    {
        letter.FromTop(277f, 71f);
        new Sequence().Append(letter.MoveYTo(-56f, 0.12f).Ease(Ease.OutQuad)).Append(letter.MoveYTo(-71f, 0.18f).Ease(Ease.InQuad)).Start();
    }
}
