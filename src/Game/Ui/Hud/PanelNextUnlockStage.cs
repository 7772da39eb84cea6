using Engine.Motion;
using Engine.Widgets;

namespace Ui;

/// <summary>Announces the stage of the next unlock: it slides out from under the wave's board and back.</summary>
public partial class PanelNextUnlockStage : VhoBehaviour
{
    public Label textNextUnlock, textStage;
    public int nextUnlockStage = -1;
    public float animTimer;
    public const float animMovePeriod = 0.5f;
    public const float animPeriod = 5f;
    public const float animDeltaY = 100f;
    public Vector2 firstPos;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => firstPos = Node.At;

    public void InitStrings()
    {
        textNextUnlock.Text = LM.Get("UI_NEXT_UNLOCK_STAGE");
        Centre();
    }

    public void StartAnim(int stage)
    {
        nextUnlockStage = stage;
        if (animTimer <= 0f)
            animTimer = 0.01f;
        textStage.Text = stage.ToString();
        Centre();
    }

    public void StopAnim()
    {
        animTimer = 0f;
        Place(0f);
    }

    public override void VhoUpdate(float dt)
    {
        if (animTimer <= 0f)
            return;
        animTimer += dt;
        if (animTimer >= animPeriod)
        {
            animTimer = 0f;
            Node.Active = false;
            return;
        }
        Place(MathF.Min(1f, MathF.Min(animTimer, animPeriod - animTimer) / animMovePeriod));
    }

    private void Place(float ratio) => Node.At = firstPos + new Vector2(0f, Easing.CubicEaseInOut(ratio, animDeltaY, -animDeltaY, 1f));
}
