using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The honey in the groove before a node of the skill tree.</summary>
public class SkillScreenPath : VhoBehaviour
{
    public Image image;

    /// <summary>The picture is drawn around the tree's middle.</summary>
    public SkillScreenPath(string picture)
    {
        Picture honey = Pictures.Get(picture);
        image = new Image(honey) { HitTarget = false, At = new(honey.Box.MidX, -honey.Box.MidY) };
        image.Behaviours.Add(this);
    }

    public void SetOnOff(bool isOn) => image.Enabled = isOn;
}
