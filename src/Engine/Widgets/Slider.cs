using Engine.Scene;

namespace Engine.Widgets;

/// <summary>A knob on a bar that chooses a value.</summary>
public class Slider : Node, IPointerTarget, IDragTarget
{
    private readonly Bar bar = new(Palette.Info) { Anchor = Anchor.FillMiddle, SizeDelta = new(0, 18), HitTarget = false };
    private readonly Image knob = new(Drawn.Round(Palette.LevelUp, 20)) { HitTarget = false };
    private float value;

    public Slider()
    {
        HitTarget = true;
        Size = new(240, 48);
        Add(bar, knob);
        Show();
    }

    public float Min { get; init; }
    public float Max { get; init; } = 1;

    /// <summary>Only whole numbers can be chosen.</summary>
    public bool Whole { get; init; }

    public Action<float>? Changed { get; set; }

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(Whole ? MathF.Round(value) : value, Min, Max);
            if (this.value == value)
                return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    void IPointerTarget.OnPointerDown(Pointer pointer) => Follow(pointer);

    void IDragTarget.OnDrag(Pointer pointer) => Follow(pointer);

    protected override void OnSizeChanged() => Show();

    private void Follow(Pointer pointer) => Value = Min + (Max - Min) * (ToLocal(pointer.World).X / Width + Pivot.X);

    private void Show()
    {
        bar.Value = (value - Min) / (Max - Min);
        knob.X = (bar.Value - 0.5f) * Width;
    }
}
