using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class ButtonGameMode
{
    public const float WIDTH = 732f;
    public const float HEIGHT = 322f;

    private const float SCENE_WIDTH = 704f;
    private const float SCENE_HEIGHT = 288f;

    // The name has the board for itself while the mode is locked.
    private const float NAME_Y = -28f;
    private const float ALONE_Y = -43f;

    private readonly ModeScene scene;
    private readonly Node lockSign;
    private readonly Picture selectedFace, unlockedFace, lockedFace;

    public ButtonGameMode(GameMode mode)
    {
        scene = GetScene(mode);
        (string numeral, Color seal, string sign) = mode switch
        {
            GameMode.STANDARD => ("I", Color.FromHex("3FBF4E"), "icons/interface#tabIcons-1"),
            GameMode.CRUSADE => ("II", Color.FromHex("FF8A2B"), "screens/hud#clock"),
            GameMode.RIFT => ("III", Color.FromHex("9B5CF0"), "screens/hud#clock"),
            _ => throw new NotImplementedException(),
        };
        colorSelected = Color.FromHex("FFCB3A");
        colorUnlocked = Color.FromHex("CB8450");
        colorLocked = Color.FromHex("8E7FA8");
        Picture frame = Pictures.Get("screens/hub#frame");
        selectedFace = frame.In(colorSelected.ToSkia());
        unlockedFace = frame.In(colorUnlocked.ToSkia());
        lockedFace = frame.In(colorLocked.ToSkia());
        var touched = new Image((Picture?)null) { Name = mode.ToString(), Size = new(WIDTH, HEIGHT) };
        touched.Behaviours.Add(this);
        gameButton = new GameButton { raycastTarget = touched, deltaScaleOnDown = -0.04f, allowColorChangeDown = false, allowColorChangeInteractable = false };
        touched.Behaviours.Add(gameButton);
        Image medal = new Image(Drawn.Round(seal, 33f)) { HitTarget = false }.FromTop(32f, 28f);
        medal.Add(new Label(numeral, TextStyles.Price) { At = new(0f, 1f) });
        buttonInfo = Placing.InfoButton();
        panelGlobalBonus = new PanelGlobalBonus(countsCharms: mode == GameMode.RIFT) { Node = { Active = false } };
        touched.Add(
            image = new Image(unlockedFace) { HitTarget = false },
            scene.FromTop(WIDTH / 2f, 157f),
            LayOutLock(out lockSign),
            LayOutCaption(sign, hasBar: mode != GameMode.RIFT),
            panelGlobalBonus.Node.FromTop(WIDTH / 2f, 112f),
            medal,
            buttonInfo.Node.FromTop(698f, 32f));
    }

    private static ModeScene GetScene(GameMode mode) => mode switch
    {
        GameMode.STANDARD => new ModeScene("forest", new(10f, 400f), 0.88f, SCENE_WIDTH, SCENE_HEIGHT).With("Boss", 1.16f, 512f, 290f).With("Horatio", 1.36f, 176f, 196f),
        GameMode.CRUSADE => new ModeScene("desert", new(10f, 400f), 0.88f, SCENE_WIDTH, SCENE_HEIGHT).With(new Image("icons/interface#spriteUnlockModeTimeChallenge") { Scale = new(1.25f) }, 500f, 98f).With("Ida", 1.3f, 190f, 200f),
        _ => new ModeScene("rift-dungeon", new(-79f, 262f), 0.72f, SCENE_WIDTH, SCENE_HEIGHT).With("Derek", 1.3f, 118f, 204f).With(new Image("icons/interface#tabIcons-5") { Scale = new(1.35f) }, 610f, 134f),
    };

    private Node LayOutLock(out Node sign)
    {
        spineAnimLock = new Figure("ModeLock") { Scale = new(1.15f) };
        lockedObject = new Node("Lock") { Anchor = Anchor.Fill };
        sign = new Image("screens/widgets#sign-wood") { Size = new(420f, 54f), HitTarget = false }.FromTop(WIDTH / 2f, 176f);
        sign.Add(textLock = new Label("", TextStyles.OnWood with { FontSize = 26f }) { Size = new(386f, 40f), Y = 3f });
        lockedObject.Add(spineAnimLock.FromTop(WIDTH / 2f, 96f), sign);
        return lockedObject;
    }

    private Node LayOutCaption(string sign, bool hasBar)
    {
        Image board = new Image("screens/widgets#panel-paper") { Size = new(680f, 94f), HitTarget = false }.FromTop(WIDTH / 2f, 264f);
        // A rift can be won again; its quest has a bar of its own.
        var bar = new Bar(Palette.LevelBar) { Size = new(276f, 34f), Active = hasBar };
        barUnlocks = new Scaler(bar);
        bar.Add(textBarUnlocks = new Label("", TextStyles.Bar with { FontSize = 24f }) { Size = new(256f, 36f) });
        textGold = new Label("", TextStyles.Sentence with { FontSize = 25f, Weight = FontWeight.Bold, Color = Palette.SecondLine }) { Size = new(300f, 34f), Align = Align.Left };
        textGold.Add(new Image(sign) { Size = new(32f, 32f), HitTarget = false, Anchor = Anchor.Left, At = new(-22f, 1f) });
        board.Add(
            text = new Label("", TextStyles.Title with { FontSize = 35f }) { Size = new(350f, 44f), Align = Align.Left }.FromTop(197f, -NAME_Y),
            textGold.FromTop(216f, 64f),
            bar.FromTop(520f, 42f));
        return board;
    }
}
