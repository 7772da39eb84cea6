namespace Render;

/// <summary>Every pool of the scene, in the order in which they were made.</summary>
public static class AllRenderPools
{
    public static List<IRenderPool> all = [];
}
