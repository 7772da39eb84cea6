namespace Ui;

/// <summary>A charm's card that can be chosen.</summary>
public partial class CharmOptionCard : VhoBehaviour
{
    public CharmCardInfo charmCardInfo;
}
