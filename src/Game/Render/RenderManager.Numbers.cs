using Engine.Drawing;

namespace Render;

public partial class RenderManager
{
    /// <summary>Numbers lean a little to either side.</summary>
    private const float LEAN = 7f;
    private const float EDGE = 16f;

    /// <summary>Where a number may go if another one is in its place, near ones first, in halves of its own size. Those below rise a little.</summary>
    private static readonly Vector2[] places =
        [new(0f, 0f), new(0f, 2.5f), new(1.5f, 1.3f), new(-1.5f, 1.3f), new(0f, 5f), new(2f, 0f), new(-2f, 0f), new(1.6f, 3.8f), new(-1.6f, 3.8f), new(0f, 7.5f)];

    private static readonly Color mirrored = Color.FromBytes(155, 109, 255);
    private static readonly Color percent = new(1f, 0.3f, 0.1f);
    private static readonly Color missed = Color.FromBytes(232, 51, 25);
    private static readonly Color dodged = Color.FromBytes(178, 216, 255);
    private static readonly Color highlighted = Color.FromBytes(255, 166, 0);
    private static readonly Color ultraCritical = new(1f, 0f, 1f);
    private static readonly Color critical = Color.FromBytes(247, 246, 96);
    private static readonly Color healed = Color.FromBytes(55, 255, 55);

    /// <summary>Middle and half the size of those drawn in this frame, in canvas units.</summary>
    private readonly List<(Vector2 Place, Vector2 Room)> numbers = [];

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
        var view = (FloatingText)poolFloaterDamage.GetInstance();
        view.Text = number.text!;
        view.Font = font;
        view.Color = color.WithAlpha(number.alpha);
        view.HasStar = hasStar;
        Vector3 pos = _floaterContainer.ToLocal(_scene.ToWorld(GameMath.ConvertToScreenSpace(number.pos)));
        Vector2 room = FloatingText.GetRoom(font, view.Text, hasStar) * number.startScale;
        var rest = new Vector2(pos.X, pos.Y + (number.GetRestY() - number.pos.Y) * mainCam.CanvasPerUnit);
        Vector2 shift = number.shift ??= FindShift(rest, room);
        numbers.Add((rest + shift, room));
        view.LocalPosition = new Vector3(pos.X + shift.X, pos.Y + shift.Y, 0f);
        view.Scale = new Vector3(number.scale, number.scale, 1f);
        view.Rotation = LEAN * MathF.Sin(number.startPos.X * 1000f);
        if (isOnTop)
            view.ToFront();
    }

    /// <summary>The nearest place where a number hides no other one and lies within the view, or the one where it hides least.</summary>
    private Vector2 FindShift(Vector2 rest, Vector2 room)
    {
        float edge = Math.Max(0f, mainCam.Canvas.Width / 2f - room.X - EDGE);
        Vector2 best = default;
        float least = float.PositiveInfinity;
        foreach (Vector2 place in places)
        {
            Vector2 at = rest + place * room;
            at.X = GameMath.Clamp(at.X, -edge, edge);
            float hidden = 0f;
            foreach ((Vector2 other, Vector2 otherRoom) in numbers)
            {
                Vector2 common = room + otherRoom - Vector2.Abs(at - other);
                if (common.X > 0f && common.Y > 0f)
                    hidden += common.X * common.Y;
            }

            if (hidden < least)
                (least, best) = (hidden, at - rest);
            if (hidden == 0f)
                break;
        }

        return best;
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
