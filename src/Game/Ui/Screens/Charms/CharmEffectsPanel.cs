using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The row of running charms over the battle. A newly chosen one flies into it.</summary>
public class CharmEffectsPanel : VhoBehaviour
{
    private const int PER_ROW = 12;
    private const float APART = 62f;
    private const float FIRST = -32f;
    private const float ABOVE_EDGE = 458f;
    private const float WIDGET_SCALE = 0.75f;
    private const float GLOW_TURNS = 40f;

    // How fast the flying icon is when its tail has its full length.
    private const float FULL_TAIL = 1400f;

    private static readonly Vector2 presented = new(-372f, 400f);

    public List<CharmEffectWidget> charmEffectWidgets = [];
    public Node widgetParent;

    /// <summary>The icon of the new charm on its way, over its glow and before its tail.</summary>
    public Image iconToTransform;

    /// <summary>The charm that gains a whole charge at the next refresh; -1 for none.</summary>
    public int activateIndex = -1;

    public bool isAnimatingNewCharm;

    /// <summary>As large a place as the row's own, but above the draft, where the new charm sets out.</summary>
    public readonly Node sky;

    private readonly Node flying;
    private readonly Image glow, tail;
    private Vector2 flewFrom;

    public CharmEffectsPanel()
    {
        flying = new Node("NewCharm") { Active = false };
        flying.Add(
            tail = new Image("screens/rifts#tail") { Pivot = new(0.5f, 0f), HitTarget = false },
            glow = Placing.Decor("screens/rifts#running-lit"),
            iconToTransform = new Image((Picture?)null) { Size = new(100f), HitTarget = false });
        Node.Add(widgetParent = new Node("Row"));
        sky = new Node("Sky") { Anchor = Node.Anchor = Anchor.BottomRight, Y = Node.Y = ABOVE_EDGE, Children = { flying } };
    }

    public override void Register() => AddToUpdates();

    public override void VhoUpdate(float dt)
    {
        if (!isAnimatingNewCharm || dt <= 0f)
            return;
        glow.Turn(GLOW_TURNS * dt);
        Vector2 way = flying.At - flewFrom;
        flewFrom = flying.At;
        float length = MathF.Min(1f, way.Length() / dt / FULL_TAIL);
        tail.ScaleY = length;
        if (length > 0.02f)
            tail.Rotation = MathF.Atan2(way.X, -way.Y) * 180f / MathF.PI;
    }

    public void FillWidgets(int count)
    {
        Utility.FillUiElementList(static () => new CharmEffectWidget(), widgetParent, count, charmEffectWidgets);
        for (int i = 0; i < count; i++)
        {
            charmEffectWidgets[i].Node.Scale = new Vector3(WIDGET_SCALE);
            charmEffectWidgets[i].index = i;
        }
    }

    public void CalculatePositions()
    {
        for (int i = 0; i < charmEffectWidgets.Count; i++)
            charmEffectWidgets[i].Node.At = GetWidgetPosition(i);
    }

    /// <summary>To the left from the edge, then upwards.</summary>
    public static Vector2 GetWidgetPosition(int index) => new(FIRST - index % PER_ROW * APART, index / PER_ROW * APART);

    /// <param name="icon">The new charm.</param>
    /// <param name="start">In the world.</param>
    /// <param name="target">In the row.</param>
    public void DoCharmGoAnimation(Picture? icon, Vector3 start, Vector2 target)
    {
        const float CARD_SCALE = 1.28f;
        isAnimatingNewCharm = true;
        iconToTransform.Picture = icon;
        flying.Parent = sky;
        flying.Active = true;
        flying.Alpha = 1f;
        flying.Scale = new Vector3(CARD_SCALE);
        flying.Position = start;
        flewFrom = flying.At;
        tail.ScaleY = 0f;
        new Sequence()
            .Insert(0f, flying.MoveTo(presented, 0.5f).Ease(Ease.InOutCubic))
            .Insert(0f, flying.ScaleTo(1.4f, 0.5f).Ease(Ease.OutBack))
            // Whatever opens from now on covers it.
            .Call(PanelCharmSelect.LEAVES_FOR, () => flying.Parent = Node)
            .Insert(0.5f, flying.FadeTo(0.3f, 0.5f).Ease(Ease.InFlash, 8f))
            .Insert(1.2f, flying.MoveTo(target, 0.6f).Ease(Ease.InBack))
            .Insert(1.2f, flying.ScaleTo(0.6f, 0.5f))
            .Insert(1.2f, flying.FadeTo(0.6f, 0.5f))
            .OnComplete(Land)
            .Start();
    }

    private void Land()
    {
        flying.Active = false;
        isAnimatingNewCharm = false;
    }
}
