using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The open tab's symbol in the menu's header.</summary>
public class TopBarIcon : VhoBehaviour
{
    /// <summary>By tab, then that of a rift's charms.</summary>
    public Picture[] tabIcons = [.. Enumerable.Range(0, 6).Select(i => Pictures.Get($"icons/interface#tabIcons-{i}"))];

    public Image image = new((Picture?)null) { Y = 3f, Size = new(78f), HitTarget = false };

    public TopBarIcon() => image.Behaviours.Add(this);

    public void SetImage(int tabIndex) => image.Picture = tabIcons[tabIndex];
}
