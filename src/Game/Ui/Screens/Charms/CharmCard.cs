namespace Ui;

/// <summary>A charm as a playing card.</summary>
public partial class CharmCard : VhoBehaviour
{
    public int charmId;
}
