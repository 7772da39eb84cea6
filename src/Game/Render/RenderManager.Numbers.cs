using Engine.Drawing;
using Engine.Scene;

namespace Render;

public partial class RenderManager
{
    /// <summary>Numbers lean a little to either side.</summary>
    private const float LEAN = 7f;
    private const float EDGE = 16f;

    /// <summary>Between two, or they would read as one.</summary>
    private const float GAP = 5f;

    /// <summary>Below the stages and the wave at the top.</summary>
    private const float TOP = 290f;

    /// <summary>Where a number may go if another one is in its place, in halves of its own size. The far ones are for highlighted numbers only.</summary>
    private static readonly Vector2[] places =
    [
        new(0f, 0f), new(0f, 2.05f), new(-2.05f, 0.5f), new(2.05f, 0.5f), new(0f, -2.05f), new(-1.1f, 2.05f), new(1.1f, 2.05f),
        new(0f, 4.1f), new(2.05f, 2.6f), new(-2.05f, 2.6f), new(0f, 6.2f), new(2.05f, 4.7f), new(0f, 8.3f),
    ];

    private const int NEAR_PLACES = 7;

    private static readonly Color mirrored = Color.FromBytes(155, 109, 255);
    private static readonly Color percent = new(1f, 0.3f, 0.1f);
    private static readonly Color missed = Color.FromBytes(232, 51, 25);
    private static readonly Color dodged = Color.FromBytes(178, 216, 255);
    private static readonly Color highlighted = Color.FromBytes(255, 166, 0);
    private static readonly Color ultraCritical = new(1f, 0f, 1f);
    private static readonly Color critical = Color.FromBytes(247, 246, 96);
    private static readonly Color healed = Color.FromBytes(55, 255, 55);

    /// <summary>What lies over the battle and no number may cover: clocks and counters.</summary>
    public Node[] keptFree = [];

    /// <summary>Those drawn in this frame: middle and half the size in canvas units.</summary>
    private readonly List<(FloatingNumber Number, FloatingText View, double Weight, Vector2 Place, Vector2 Room)> numbers = [];

    public void Render(GlobalPastDamage number)
    {
        Damage damage = number.damage;
        number.text ??= GetText(damage);
        switch (damage)
        {
            case { isMirrored: true }: PutNumber(number, fontBitmapDamage, mirrored, isOnTop: true); break;
            case { showAsPer: true }: PutNumber(number, fontBitmapDamage, percent, isOnTop: true); break;
            case { isMissed: true }: PutNumber(number, fontNormal, missed); break;
            case { isDodged: true }: PutNumber(number, fontNormal, dodged); break;
            case not null when number.highlight: PutNumber(number, fontBitmapDamage, highlighted, isOnTop: true); break;
            case { isUltraCrit: true }: PutNumber(number, fontBitmapDamage, ultraCritical, hasStar: true); break;
            case { isCrit: true }: PutNumber(number, fontBitmapDamage, critical, hasStar: true); break;
            default: PutNumber(number, fontBitmapDamage, Color.White); break;
        }
    }

    public void Render(GlobalPastHeal number)
    {
        number.text ??= "+" + (number.isPercent ? GameMath.GetPercentString(number.heal, false) : GameMath.GetDoubleString(number.heal));
        PutNumber(number, fontBitmapDamage, healed, isOnTop: true);
    }

    private void PutNumber(FloatingNumber number, PictureFont font, Color color, bool isOnTop = false, bool hasStar = false)
    {
        // One that has faded waits in the queue behind those that last longer; its place is free.
        if (number.isCrowdedOut || number.alpha <= 0f)
            return;
        Vector3 pos = _floaterContainer.ToLocal(_scene.ToWorld(GameMath.ConvertToScreenSpace(number.pos)));
        Vector2 room = FloatingText.GetRoom(font, number.text!, hasStar) * number.startScale + new Vector2(GAP, 0f);
        var rest = new Vector2(pos.X, pos.Y + (number.GetRestY() - number.pos.Y) * mainCam.CanvasPerUnit);
        double weight = GetWeight(number);
        number.shift ??= FindShift(rest, room, weight, number.highlight ? places.Length : NEAR_PLACES);
        if (number.shift is not { } shift)
        {
            number.isCrowdedOut = true;
            return;
        }

        var view = (FloatingText)poolFloaterDamage.GetInstance();
        view.Text = number.text!;
        view.Font = font;
        view.Color = color.WithAlpha(number.alpha);
        view.HasStar = hasStar;
        numbers.Add((number, view, weight, rest + shift, room));
        view.LocalPosition = new Vector3(pos.X + shift.X, pos.Y + shift.Y, 0f);
        view.Scale = new Vector3(number.scale, number.scale, 1f);
        view.Rotation = LEAN * MathF.Sin(number.startPos.X * 1000f);
        if (isOnTop)
            view.ToFront();
    }

    private static double GetWeight(FloatingNumber number) => number is GlobalPastDamage hit ? hit.damage.amount : 0.0;

    /// <summary>The nearest place where a number is seen whole. If there is none it takes that of smaller ones, or gets none.</summary>
    private Vector2? FindShift(Vector2 rest, Vector2 room, double weight, int choice)
    {
        float edge = Math.Max(0f, mainCam.Canvas.Width / 2f - room.X - EDGE);
        float top = mainCam.Canvas.Height / 2f - TOP - room.Y;
        Vector2? taken = null;
        foreach (Vector2 place in places.AsSpan(0, choice))
        {
            Vector2 at = rest + place * room;
            at = new Vector2(GameMath.Clamp(at.X, -edge, edge), Math.Min(at.Y, top));
            if (IsKeptFree(at, room))
                continue;
            double greatest = FindGreatest(at, room);
            if (greatest < 0.0)
                return at - rest;
            if (greatest < weight)
                taken ??= at;
        }

        if (taken is not { } won)
            return null;
        foreach ((FloatingNumber number, FloatingText view, _, Vector2 other, Vector2 otherRoom) in numbers)
        {
            if (!Overlap(won, room, other, otherRoom))
                continue;
            number.isCrowdedOut = true;
            view.Text = "";
        }

        return won - rest;
    }

    /// <summary>The weight of the greatest number in a place, below 0 if it is empty.</summary>
    private double FindGreatest(Vector2 at, Vector2 room)
    {
        double greatest = -1.0;
        foreach ((FloatingNumber number, _, double weight, Vector2 other, Vector2 otherRoom) in numbers)
        {
            if (!number.isCrowdedOut && Overlap(at, room, other, otherRoom))
                greatest = Math.Max(greatest, weight);
        }

        return greatest;
    }

    private bool IsKeptFree(Vector2 at, Vector2 room)
    {
        foreach (Node node in keptFree)
        {
            if (!node.ActiveInHierarchy)
                continue;
            Vector3 pivot = _floaterContainer.ToLocal(node.Position);
            Vector2 half = node.Size / 2f;
            if (Overlap(at, room, new Vector2(pivot.X, pivot.Y) + (new Vector2(0.5f) - node.Pivot) * node.Size, half))
                return true;
        }

        return false;
    }

    private static bool Overlap(Vector2 at, Vector2 room, Vector2 other, Vector2 otherRoom)
    {
        Vector2 common = room + otherRoom - Vector2.Abs(at - other);
        return common.X > 0f && common.Y > 0f;
    }

    private static string GetText(Damage damage)
    {
        if (damage.isMirrored)
            return GameMath.GetDoubleString(damage.amount);
        if (damage.showAsPer)
            return GameMath.GetPercentString(damage.amount, false);
        if (damage.isMissed)
            return LM.Get("DAMAGE_MISS");
        return damage.isDodged ? LM.Get("DAMAGE_DODGED") : GameMath.GetDoubleString(damage.amount);
    }
}
