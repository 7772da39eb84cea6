using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Asks the player something: yes and no, one button, or a button to hold.</summary>
public partial class PanelGeneralPopup : VhoBehaviour
{
    /// <summary>Who asks.</summary>
    public enum State { NONE = 0, OPTIONS = 1, HARD_RESET = 2, MODE = 3, SHOP = 4, SERVER_REWARD = 5, SELECT_TRINKET = 6, DATABASE_TRINKET = 7, HUB_DAILY_SKIP = 8, LOSE_RIFT_HINT = 9, HUB = 10 }

    /// <summary>Seconds that a button must be held.</summary>
    public const float period = 3f;

    private const float HEAD_FADES = 0.05f;
    private const float HEIGHT = 440f, HEIGHT_WITH_SCENE = 748f, HEIGHT_WITH_CLOUD = 926f, HEIGHT_WITH_TRASH = 834f;
    private const float BODY_Y = 52f, BODY_HEIGHT = 180f;

    public State state;
    public Label textHeader, textBody;
    public GameButton buttonNo, buttonYes;
    public ButtonUpgradeAnim buttonYesCurrency;
    public Vector2 posButtonYes;
    public Node rectPopup;
    public Vector2 popupFirstPos;

    /// <summary>Shows how long a button has been held. It lies over the popup when the answer needs it.</summary>
    public Node holdBar;

    public Label textBar;
    public Image imageBarFill, imageBarHead;
    public float timer;

    /// <summary>What some questions of the options show.</summary>
    public CloudScene cloudScene;
    public TrashScene trashScene;

    /// <summary>The next question's yes has a price.</summary>
    public bool hasConsuming;

    /// <summary>The next question's yes throws something away for good.</summary>
    public bool hasLoss;

    public override void Register() => AddToInits();

    public override void Init()
    {
        posButtonYes = buttonYes.Node.At;
        popupFirstPos = rectPopup.At;
    }

    public void SetDetails(State state, string sHeader, string sBody, bool twoButtons, GameButton.VoidFunc onYes, string sYes, GameButton.VoidFunc? onNo = null, string sNo = "", float popupY = 0f)
    {
        this.state = state;
        textHeader.Text = textBar.Text = sHeader;
        textBody.Text = sBody;
        buttonYes.onClick = onYes;
        buttonYes.text!.Text = sYes;
        buttonNo.Node.Active = twoButtons;
        buttonYesCurrency.Node.Active = twoButtons && hasConsuming;
        buttonYes.Node.Active = !buttonYesCurrency.Node.Active;
        if (twoButtons)
        {
            buttonYesCurrency.gameButton.onClick = onYes;
            buttonYesCurrency.textDown.Text = sYes;
            buttonYes.Node.At = buttonYesCurrency.Node.At = posButtonYes;
            buttonNo.Node.At = posButtonYes with { X = -posButtonYes.X };
            buttonNo.onClick = onNo;
            buttonNo.text!.Text = sNo;
        }
        else
        {
            buttonYes.Node.At = posButtonYes with { X = 0f };
        }
        SetLook(state);
        rectPopup.At = popupFirstPos + new Vector2(0f, popupY);
        timer = 0f;
        hasConsuming = hasLoss = false;
    }

    private void SetLook(State state)
    {
        bool isReset = state == State.HARD_RESET;
        rectPopup.Height = isReset ? HEIGHT_WITH_TRASH : state is State.SELECT_TRINKET or State.DATABASE_TRINKET ? HEIGHT_WITH_SCENE : HEIGHT;
        cloudScene.Node.Active = false;
        trashScene.Node.Active = isReset;
        textBody.Y = isReset ? -14f : BODY_Y;
        textBody.Height = isReset ? 140f : BODY_HEIGHT;
        // Here no is what most should press.
        SetFace(buttonYes, hasLoss ? Palette.Close : Palette.Buy, isPale: false);
        SetFace(buttonNo, hasLoss ? Palette.Buy : Palette.Tile, isPale: !hasLoss);
    }

    private static void SetFace(GameButton button, Color face, bool isPale)
    {
        button.raycastTarget.Picture = Drawn.Button(face);
        button.text!.Style = isPale ? TextStyles.Value with { FontSize = 31f } : TextStyles.Price with { FontSize = 31f, Outline = Palette.Outline(face) };
    }

    public void ShowCloud()
    {
        cloudScene.Node.Active = true;
        rectPopup.Height = HEIGHT_WITH_CLOUD;
    }

    /// <summary>Fills the bar as far as the button has been held.</summary>
    public void SetViewContinuous()
    {
        float filled = trashScene.held = Math.Clamp(timer / period, 0f, 1f);
        imageBarFill.FillAmount = filled;
        imageBarHead.Active = filled > 0f;
        imageBarHead.Color = Color.White.WithAlpha(MathF.Min(1f, filled / HEAD_FADES));
        imageBarHead.At = new Vector2(filled * imageBarFill.Width, 0f);
    }
}
