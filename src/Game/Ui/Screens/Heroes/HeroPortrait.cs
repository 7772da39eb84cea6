using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero's face in the frame of the evolve level; the hat may break out of it.</summary>
public class HeroPortrait : VhoBehaviour
{
    private const int LEVELS = 7;

    private static readonly Color untrained = Color.FromHex("B8995F");
    private static readonly Picture[] namePlates = [.. Enumerable.Range(0, LEVELS).Select(i => Drawn.Flag(GetLevelColor(i)))];

    public Image bg, hero, frame;
    public Picture[] spritesHeroLevelBg, spritesHeroLevelFrame;

    public HeroPortrait()
    {
        spritesHeroLevelBg = [.. Enumerable.Range(0, LEVELS).Select(i => Pictures.Get($"icons/portraits#frame-ground-{i}"))];
        spritesHeroLevelFrame = [.. Enumerable.Range(0, LEVELS).Select(i => Pictures.Get($"icons/portraits#frame-{i}"))];
        Node.Size = new Vector2(100f, 100f);
        Node.Add(
            bg = new Image(spritesHeroLevelBg[0]) { HitTarget = false, Stretches = true, Active = false },
            frame = new Image(spritesHeroLevelFrame[0]) { HitTarget = false },
            hero = new Image((Picture?)null) { HitTarget = false, Size = new(100f, 100f) });
    }

    /// <summary>The colour of everything that tells a hero's evolve level.</summary>
    public static Color GetLevelColor(int evolveLevel) => evolveLevel <= 0 ? untrained : Palette.Rarity[evolveLevel - 1];

    /// <summary>The band that a hero's name stands on.</summary>
    public static Picture GetNamePlate(int evolveLevel) => namePlates[evolveLevel];

    /// <summary>Level -1 is a hero who is not known yet: no frame.</summary>
    public void SetHero(Picture? spriteHero, int evolveLevel, bool setNativeSizePortrait, float bgShift)
    {
        hero.Picture = spriteHero;
        if (setNativeSizePortrait)
            hero.SetNativeSize();
        bg.Active = frame.Active = evolveLevel != -1;
        if (evolveLevel == -1)
            return;
        bg.Picture = spritesHeroLevelBg[evolveLevel];
        bg.Size = new Vector2(bg.Picture.Width, bg.Picture.Height + bgShift);
        bg.Y = frame.Y + bgShift;
        frame.Picture = spritesHeroLevelFrame[evolveLevel];
        frame.SetNativeSize();
    }
}
