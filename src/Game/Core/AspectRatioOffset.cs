namespace Core;

/// <summary>
/// Moves the stand positions inwards: the view is never wider than 9:16, so the battle line always
/// needs them.
/// </summary>
public static class AspectRatioOffset
{
    public static float HERO_X = 0.15f;
    public static float ENEMY_X = -0.15f;
}
