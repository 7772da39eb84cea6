namespace Render;

/// <summary>The volume group of a sound.</summary>
public enum SoundType
{
    GAMEPLAY = 0,
    UI = 1,
    AMBIENT = 2,
    MUSIC = 3,
    MUSIC_BOSS = 4,
}
