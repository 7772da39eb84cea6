using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>How much dust the rift quest has and needs.</summary>
public class RiftQuestSlider : VhoBehaviour
{
    public const float ICON_Y = -16f;
    public const float HEIGHT = 32f;

    public Scaler sliderBar;
    public Label sliderText;

    /// <summary>Tells what the bar is for while it is locked.</summary>
    public Label textLocked;

    public Image icon;
    public Picture dustSprite, lockSprite;
    public Node aeonIcon;
    public Node? aeonIconGlow;

    private Shown<(double, double)> shown;

    /// <summary>Runs from the sign on its left end to the aeons on its right.</summary>
    /// <param name="hasTrough">Not if another bar lies behind it.</param>
    public RiftQuestSlider(float width, bool hasTrough = true)
    {
        dustSprite = Pictures.Get("icons/interface#dustSprite");
        lockSprite = Pictures.Get("icons/interface#lockSprite");
        Node.Size = new Vector2(width, HEIGHT);
        var bar = new Bar(Color.FromHex("7B86FF")) { Size = new(width, HEIGHT), HasTrough = hasTrough };
        sliderBar = new Scaler(bar);
        // It hops while dust is poured, and rests below the middle of its hop.
        var sign = new Node("Sign") { Anchor = Anchor.Left, At = new(-8f, -ICON_Y) };
        sign.Add(icon = new Image(dustSprite) { Size = new(70f, 70f), HitTarget = false, Y = ICON_Y });
        Node.Add(
            bar,
            sliderText = new Label("", TextStyles.Bar with { FontSize = 25f }) { Size = new(width - 90f, 36f) },
            textLocked = new Label("", TextStyles.Bar with { FontSize = 25f }) { Size = new(width - 90f, 36f), Active = false },
            aeonIcon = new Image("icons/interface#currencySprites-5") { Size = new(62f, 62f), HitTarget = false, Anchor = Anchor.Right, At = new(-2f, 1f) },
            sign);
    }

    public void SetSlider(double current, double max, bool isLocked)
    {
        float fill = (float)Math.Clamp(current / max, 0.0, 1.0);
        sliderBar.SetScale(fill);
        aeonIconGlow?.Active = current >= max;
        // Rifts also pay tenths of a grain, and a bar must not read as full before it is.
        double grains = Math.Floor(current);
        if (shown.Changes((grains, max)))
            sliderText.Text = GameMath.GetFlooredDoubleString(grains) + " / " + GameMath.GetDoubleString(max);
    }

    public double GetSliderVal(double max) => sliderBar.GetScale() * max;

    public void SetLockState(bool locked)
    {
        icon.Picture = locked ? lockSprite : dustSprite;
        sliderText.Active = aeonIcon.Active = !locked;
        textLocked.Active = locked;
    }
}
