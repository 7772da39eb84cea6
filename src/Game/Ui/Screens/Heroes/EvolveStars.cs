using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A star for every evolution.</summary>
public partial class EvolveStars : VhoBehaviour
{
    public Image[] stars;
    public Picture starEmpty, starFull;
    public Image imageEmpty;

    public void SetNumberOfStars(int numStars, int maxStars) { }

    public void SetNumberOfStarsAnimated(int numStars, int maxStars) { }
}
