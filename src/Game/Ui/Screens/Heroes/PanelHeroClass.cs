/*
 * Shows a hero's class as a badge, or as a badge with its name on a plate. The width given to the
 * constructor decides which, and text stays null for the badge alone. SetIcon then sets the
 * picture and, where there is a label, the name.
 */
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Whether a hero attacks, defends or supports.</summary>
public class PanelHeroClass : VhoBehaviour
{
    /// <summary>
    /// The order must match the numbers of HeroClass, as SetIcon uses the class as index.
    /// </summary>
    public Picture[] iconSprites =
        [Pictures.Get("screens/widgets#class-attacker"), Pictures.Get("screens/widgets#class-defender"), Pictures.Get("screens/widgets#class-supporter")];

    public Image image;

    /// <summary>The badge alone needs none.</summary>
    public Label? text;

    public PanelHeroClass() : this(0f)
    {
    }

    /// <summary>The badge alone, or on a plate of this width with its name.</summary>
    public PanelHeroClass(float width)
    {
        image = new Image(iconSprites[0]) { HitTarget = false };
        if (width <= 0f)
        {
            Node.Add(image);
            return;
        }
        // The label begins at 55 and leaves 13 free at the right: a plate of 184 gets a label of
        // 116, from 55 to 171.
        Node.Size = new Vector2(width, 54f);
        Node.Add(
            new Image("screens/widgets#panel-inset") { Anchor = Anchor.Fill, HitTarget = false },
            image.FromTop(29f, 27f),
            text = new Label("", TextStyles.Tab with { FontSize = 24f, Color = Palette.SecondLine }) { Size = new(width - 68f, 34f), Align = Align.Left }.FromTop(55f + (width - 68f) / 2f, 27f));
    }

    public void SetIcon(HeroClass heroClass)
    {
        // An unknown class throws here, before the picture or the text is touched.
        string name = heroClass switch
        {
            HeroClass.ATTACKER => "HERO_CLASS_ATTACKER",
            HeroClass.DEFENDER => "HERO_CLASS_DEFENDER",
            HeroClass.SUPPORTER => "HERO_CLASS_SUPPORTER",
            _ => throw new NotImplementedException(),
        };
        image.Picture = iconSprites[(int)heroClass];
        if (text != null)
            text.Text = LM.Get(name);
    }
}
