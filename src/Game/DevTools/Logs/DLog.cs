/*
 * Draws one line of the log as a shaded bar with a coloured tag and its text. A row is not tied to
 * one entry: DLogConsole keeps a handful and hands each a new entry through SetLog when the list
 * moves, then picks its shade with SetDark, SetLight or SetDarkEr. SetLog stores the entry in log,
 * which the console compares and passes on when a row in its list is clicked.
 */
using Engine.Drawing;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace DConsole;

/// <summary>One of the few rows that show whatever part of the log is in sight.</summary>
public class DLog : Node
{
    public static readonly Color darkColor = Grey(55f), darkerColor = Grey(25f), lightColor = Grey(65f), disabledColor = Grey(204f);
    public static readonly Color infoColor = new(0.2f, 0.9f, 0.2f);
    public static readonly Color warningColor = new(244f / 255f, 170f / 255f, 66f / 255f);
    public static readonly Color errorColor = new(1f, 61f / 255f, 61f / 255f);

    public readonly Button button = new() { Shrinks = false };
    public readonly ColorBox bg, typeBg;
    public readonly Label logText, typeText;
    /// <summary>
    /// Null until the first SetLog; the console fills its list rows right after making them, before
    /// a click can read this.
    /// </summary>
    public DLogConsole.Log? log;

    public DLog() : base("Line")
    {
        Anchor = Anchor.FillTop;
        Height = DLogConsole.perObjectSize;
        SizeDelta = new Vector2(-10f, SizeDelta.Y);
        Add(
            bg = new ColorBox(darkColor) { Anchor = Anchor.Fill, Behaviours = { button } },
            typeBg = new ColorBox(infoColor) { Anchor = Anchor.Left, At = new(20f, 0f), Size = new(30f, 26f), HitTarget = false },
            logText = new Label("", TextStyles.Sentence with { FontSize = 17f, Color = Color.White }) { Anchor = Anchor.Fill, OffsetMin = new(44f, 0f), OffsetMax = new(-8f, 0f), Align = Align.Left });
        typeBg.Add(typeText = new Label("", TextStyles.Value with { FontSize = 16f }));
    }

    public void SetLog(DLogConsole.Log log)
    {
        this.log = log;
        logText.Text = log.condition;
        switch (log.type)
        {
            case LogKind.Message: SetTypeInfo(); break;
            case LogKind.Warning: SetTypeWarning(); break;
            case LogKind.Exception: SetTypeEx(); break;
            // Error and Assert land here and share the E tag, while an exception has the same
            // colour but reads EX.
            default: SetTypeError(); break;
        }
    }

    public void SetTypeInfo() => SetType(infoColor, "I");
    public void SetTypeWarning() => SetType(warningColor, "W");
    public void SetTypeError() => SetType(errorColor, "E");
    public void SetTypeEx() => SetType(errorColor, "EX");
    public void SetDark() => bg.Color = darkColor;
    /// <summary>
    /// Darker than either stripe, 25 against 55 and 65, so the selected row stands out.
    /// </summary>
    public void SetDarkEr() => bg.Color = darkerColor;
    public void SetLight() => bg.Color = lightColor;

    private void SetType(Color color, string letter) => (typeBg.Color, typeText.Text) = (color, letter);

    private static Color Grey(float value) => new(value / 255f, value / 255f, value / 255f);
}
