using Engine.Host;

namespace Core;

// From fingers and the mouse to taps in game space.
public partial class Main
{
    private const float MORE_DROPS_A_TAP = 0.2f;
    private const float LESS_DROPS_A_FRAME = 0.1f;

    /// <summary>The chance that a new tap is dropped: it grows with taps that come faster than a person's.</summary>
    public float autoClickerDetection;

    public void UpdateTaps()
    {
        taps.Reset();
        for (int i = 0; i < Input.Touches.Count; i++)
            ReadTouch(Input.Touches[i]);
        if (Input.Touches.Count == 0)
            Taps.ResetTouchStartedOnUi();
        if (taps.HasNone())
            ReadMouse();
        autoClickerDetection = Math.Max(0f, autoClickerDetection - LESS_DROPS_A_FRAME);
    }

    private void ReadTouch(Touch touch)
    {
        if (touch.Phase is not (PointerPhase.Began or PointerPhase.Moved or PointerPhase.Stationary))
            return;
        if (touch.Phase == PointerPhase.Began)
            Taps.AddTouchOnUi(touch.FingerId, !TryPress(touch.FingerId));
        else if (!IsPositionOnUi(touch.Position) && !Taps.WasTouchOnUi(touch.FingerId))
            taps.AddOldSimPos(ToGameSpace(touch.Position));
    }

    private void ReadMouse()
    {
        if (Input.MouseDown)
            Taps.mouseStartedOnUi = !TryPress(PointerEvent.MOUSE);
        else if (Input.MouseHeld && !Taps.mouseStartedOnUi && !IsPositionOnUi(Input.MousePosition))
            taps.AddOldSimPos(ToGameSpace(Input.MousePosition));
    }

    /// <summary>False when the press belongs to a control.</summary>
    private bool TryPress(int pointer)
    {
        Vector2 position = Input.GetPressPosition(pointer);
        if (IsPositionOnUi(position))
            return false;
        TryAddTap(position);
        return true;
    }

    private void TryAddTap(Vector2 screenPosition)
    {
        if (GameMath.Roll(autoClickerDetection))
            return;
        taps.AddNewSimPos(ToGameSpace(screenPosition));
        PlayerStats.OnTap();
        if (autoClickerDetection < 1f)
            autoClickerDetection += MORE_DROPS_A_TAP;
    }

    private static Vector3 ToGameSpace(Vector2 screenPosition) => GameMath.ConvertPointerPosToGameSpace(new Vector3(screenPosition, 0f));

    /// <summary>Whether a control lies there; positions count from the lower left corner of the view.</summary>
    public bool IsPositionOnUi(Vector2 screenPosition) => stage?.TargetAt(screenPosition, stage.Canvas) != null;
}
