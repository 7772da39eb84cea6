using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Who fills the drawers: it hauls until they are full, then nobody has seen it do anything.</summary>
public class MineMouse : VhoBehaviour
{
    private const float ONE_WAY = 3f;
    private const float JUMP = 0.35f;
    private const float STEPS = 9f;

    private static readonly Vector2 hole = new(512f, 205f), drawer = new(478f, 231f), place = new(498f, 198f);

    private readonly Image hauling = Placing.Decor("screens/house#mouse-hauls");
    private readonly Image whistling = Placing.Decor("screens/house#mouse-whistles");
    private readonly Image load = new((Picture?)null) { Size = new(56f), HitTarget = false };
    private bool isFull;
    private double time;

    public MineMouse()
    {
        Node.Anchor = Anchor.Fill;
        Node.Add(load, hauling, whistling);
    }

    public Picture? Load { set => load.Picture = value; }

    public override void Register() => AddToUpdates();

    /// <summary>What has just been emptied is no longer its business: it jumps into its hole and begins anew.</summary>
    public void SetFull(bool isFull)
    {
        if (this.isFull == isFull)
            return;
        this.isFull = isFull;
        time = isFull ? 0f : -JUMP;
    }

    public override void VhoUpdate(float dt)
    {
        time += dt;
        bool isJumping = time < 0f;
        whistling.Active = isFull || isJumping;
        hauling.Active = !whistling.Active;
        load.Active = hauling.Active && time % (2f * ONE_WAY) < ONE_WAY;
        if (hauling.Active)
            Haul((float)(time % (2f * ONE_WAY)) / ONE_WAY);
        else if (isJumping)
            Jump(1f + (float)time / JUMP);
        else
            Put(whistling, place + new Vector2(0f, -Hop(2f)), 0.9f);
    }

    // There with a load, back without one.
    private void Haul(float way)
    {
        bool returns = way > 1f;
        float there = returns ? 2f - way : way;
        float scale = 0.6f + 0.3f * there;
        Vector2 at = Vector2.Lerp(hole, drawer, there) - new Vector2(0f, 4f * Hop(STEPS));
        Put(hauling, at, scale);
        hauling.ScaleX = returns ? -scale : scale;
        Put(load, at + new Vector2(24f, 20f) * scale, scale);
    }

    private float Hop(float speed) => (float)Math.Abs(Math.Sin(speed * time));

    private void Jump(float share)
    {
        const float HEIGHT = 46f;
        Vector2 at = Vector2.Lerp(place, hole, share) - new Vector2(0f, HEIGHT * MathF.Sin(MathF.PI * share));
        Put(whistling, at, 0.9f - 0.3f * share);
    }

    private static void Put(Image image, Vector2 at, float scale)
    {
        image.FromTop(at.X, at.Y);
        image.Scale = new Vector3(scale);
    }
}
