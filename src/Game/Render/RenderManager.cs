namespace Render;

/// <summary>Draws the active world from pooled views.</summary>
public partial class RenderManager
{
    /// <summary>Everything of the battle but the pickups, which fly over the screens.</summary>
    public Engine.Scene.Node _sceneRenderers = new("SceneRenderers");

    // Where pickups fly to, in model units; computed from the counters on the screen.
    public static Vector3 POS_GOLD_INV_DEFAULT;
    public static Vector3 POS_GOLD_INV_TIMECHALLENGE;
    public static Vector3 POS_CURRENCY_SIDE_INV;
    public static Vector3 POS_CURRENCY_DAILY_QUEST;
    public static Vector3 POS_CURRENCY_SHOP;

    public void Render(Simulator sim, World world) => throw new NotImplementedException();

    public void RenderDrops(Simulator sim, World world) => throw new NotImplementedException();

    public void OnScreenSizeChanged(ScreenRes res) => throw new NotImplementedException();
}
