using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The plate behind a hero, finer with each evolution.</summary>
public partial class HeroPentagram : VhoBehaviour
{
    public Picture[] sprites;
    public Image image;

    public void SetSprite(int evolveLevel) { }
}
