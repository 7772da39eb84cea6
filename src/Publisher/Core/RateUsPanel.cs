/*
 * Shows its node only while the stored RateUs flag is unset; a click on the button sets the flag
 * and hides the panel for good.
 */
using Engine.Widgets;

namespace com.Qyx.Wexa;

/// <summary>Asks for a review until the player has followed it once.</summary>
public class RateUsPanel : Behaviour
{
    private const string RATED = "RateUs";

    public static event Action OnRateUs = delegate { };

    public Label? textDescription;

    public void ShowPanel() => Node.Active = !SecretPreferences.GetBool(RATED);

    public void HidePanel() => Node.Active = false;

    public void HandleBtnRateUs_Click()
    {
        SocialManager.Instance.OpenRateGame();
        OnRateUs();
        // Stored last, so if opening or a listener throws, the panel is offered again.
        SecretPreferences.SetBool(RATED, true);
        HidePanel();
    }
}
