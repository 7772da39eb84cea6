using Engine.Drawing;

namespace Render;

public partial class RenderManager
{
    /// <summary>Numbers lean a little to either side.</summary>
    private const float LEAN = 7f;
    private const float EDGE = 16f;

    private static readonly Color mirrored = Color.FromBytes(155, 109, 255);
    private static readonly Color percent = new(1f, 0.3f, 0.1f);
    private static readonly Color missed = Color.FromBytes(232, 51, 25);
    private static readonly Color dodged = Color.FromBytes(178, 216, 255);
    private static readonly Color highlighted = Color.FromBytes(255, 166, 0);
    private static readonly Color ultraCritical = new(1f, 0f, 1f);
    private static readonly Color critical = Color.FromBytes(247, 246, 96);
    private static readonly Color healed = Color.FromBytes(55, 255, 55);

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
        FloatingText view = (FloatingText)poolFloaterDamage.GetInstance();
        view.Text = number.text!;
        view.Font = font;
        view.Color = color.WithAlpha(number.alpha);
        view.HasStar = hasStar;
        Vector3 pos = _floaterContainer.ToLocal(_scene.ToWorld(GameMath.ConvertToScreenSpace(number.pos)));
        // Whoever is hit on the way in still shows the whole number.
        float room = Math.Max(0f, (mainCam.Canvas.Width - font.Measure(view.Text) * number.scale) / 2f - EDGE);
        view.LocalPosition = new Vector3(GameMath.Clamp(pos.X, -room, room), pos.Y, 0f);
        view.Scale = new Vector3(number.scale, number.scale, 1f);
        view.Rotation = LEAN * MathF.Sin(number.startPos.X * 1000f);
        if (isOnTop)
            view.ToFront();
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
