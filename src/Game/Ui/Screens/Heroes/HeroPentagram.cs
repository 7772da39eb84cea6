using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The plate behind a hero, finer with each evolution.</summary>
public class HeroPentagram : VhoBehaviour
{
    private const int LEVELS = 7;

    public Picture[] sprites = [.. Enumerable.Range(0, LEVELS).Select(i => Pictures.Get($"screens/widgets#plate-evolve-{i}"))];
    public Image image;

    public HeroPentagram()
    {
        image = new Image(sprites[0]) { HitTarget = false };
        image.Behaviours.Add(this);
    }

    public void SetSprite(int evolveLevel) => image.Picture = sprites[evolveLevel];
}
