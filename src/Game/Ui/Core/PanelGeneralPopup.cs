using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Asks the player something: yes and no, one button, or a button to hold.</summary>
public partial class PanelGeneralPopup : VhoBehaviour
{
    /// <summary>Who asks.</summary>
    public enum State { NONE = 0, OPTIONS = 1, HARD_RESET = 2, MODE = 3, SHOP = 4, SERVER_REWARD = 5, SELECT_TRINKET = 6, DATABASE_TRINKET = 7, HUB_DAILY_SKIP = 8, LOSE_RIFT_HINT = 9 }

    /// <summary>Seconds that a button must be held.</summary>
    public const float period = 3f;

    public State state;
    public Label textHeader, textBody;
    public GameButton buttonNo, buttonYes;
    public ButtonUpgradeAnim buttonYesCurrency;
    public Vector2 posButtonYes;
    public Node rectPopup;
    public Vector2 popupFirstPos;
    public Label textBar;
    public Image imageBarFill, imageBarHead;
    public float timer;

    /// <summary>The next question's yes has a price.</summary>
    public bool hasConsuming;

    public void SetDetails(State state, string sHeader, string sBody, bool twoButtons, GameButton.VoidFunc onYes, string sYes, GameButton.VoidFunc? onNo = null, string sNo = "", float popupY = 0f)
    {
    }
}
