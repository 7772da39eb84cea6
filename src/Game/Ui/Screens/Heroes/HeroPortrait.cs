using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero's face in the frame of the evolve level.</summary>
public partial class HeroPortrait : VhoBehaviour
{
    public Image bg, hero, frame;
    public Picture[] spritesHeroLevelBg, spritesHeroLevelFrame;

    public void SetHero(Picture? spriteHero, int evolveLevel, bool setNativeSizePortrait, float bgShift) { }
}
