using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>Whether a hero attacks, defends or supports.</summary>
public partial class PanelHeroClass : VhoBehaviour
{
    public Picture[] iconSprites;
    public Image image;
    public Label text;

    public void SetIcon(HeroClass heroClass) { }
}
