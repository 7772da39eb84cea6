using Engine.Widgets;

namespace Ui;

/// <summary>One piece of the ring's charge.</summary>
public partial class RingBar : VhoBehaviour
{
    public Image imageOff, imageOn;

    public void SetOnOff(bool exists, bool isOn) { }
}
