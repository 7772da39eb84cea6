using Engine.Scene;

namespace Tests;

public class PoolTests
{
    private readonly Node parent = new();

    [Fact]
    public void ViewsAreKeptAndSwitchedByUse()
    {
        RenderPoolGameObject pool = new RenderPoolGameObjectPostDeactivate(new Node(), parent);
        Assert.Equal("11111", Use(pool, 5));
        Node first = pool.instances[0];
        first.Rotation = 30f;
        first.Scale = new Vector3(-2f);
        Assert.Equal("11000", Use(pool, 2));
        Assert.Equal("11110", Use(pool, 4));
        Assert.Equal("00000", Use(pool, 0));

        // The same view, but nothing of its last user.
        pool.OnPreFrame();
        Assert.Same(first, pool.GetInstance());
        Assert.Equal((0f, Vector3.One), (first.Rotation, first.Scale));
    }

    [Fact]
    public void SomePoolsLetUnusedViewsGo()
    {
        RenderPoolGameObject pool = new RenderPoolGameObjectPostDestroy(new Node(), parent);
        Use(pool, 5);
        Node last = pool.instances[4];
        Use(pool, 2);
        Assert.True(last.IsDestroyed);
        Assert.Equal((2, 2), (pool.instances.Count, parent.ChildCount));
    }

    private static string Use(RenderPoolGameObject pool, int count)
    {
        pool.OnPreFrame();
        for (int i = 0; i < count; i++)
            pool.GetInstance();
        pool.OnPostFrame();
        return string.Concat(pool.instances.Select(view => view.Active ? '1' : '0'));
    }
}
