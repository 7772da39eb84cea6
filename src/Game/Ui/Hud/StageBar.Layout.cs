using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class StageBar
{
    private const float FIRST_NODE_X = 20f;

    public StageBar()
    {
        spriteLine = Pictures.Get("screens/hud#step");
        spriteLineActive = Pictures.Get("screens/hud#step-active");
        spriteStart = Pictures.Get("screens/hud#node-start");
        spriteNodeNormal = Pictures.Get("screens/hud#node-normal");
        spriteNodeNormalActive = Pictures.Get("screens/hud#node-normal-active");
        spriteNodeUnlock = Pictures.Get("screens/hud#node-unlock");
        spriteNodeUnlockActive = Pictures.Get("screens/hud#node-unlock-active");
        spriteNodeEpicBoss = Pictures.Get("screens/hud#node-boss");
        spriteNodeEpicBossActive = spriteNodeBossActive = Pictures.Get("screens/hud#node-boss-active");

        // One node and two of its jumps, nine steps: together one scroll of the map.
        nodeLineJump = 22.5f;
        lineJump = 26f;

        Node.Size = new Vector2(820f, 80f);
        var window = new Node("Window") { Size = new(788f, 150f), Clips = true };
        var road = new Node("Road") { Anchor = Anchor.Left, At = new(FIRST_NODE_X, 0f) };
        Node.Add(Placing.Decor("screens/hud#stage-map"), window);
        window.Add(road);
        // Three stages are seen at a time, with the one that comes and its first step.
        for (int i = 0; i < 31; i++)
        {
            bool isLeft = i % 2 == 0;
            var line = new Image(spriteLine) { HitTarget = false, Y = isLeft ? 6.5f : -6.5f, Rotation = isLeft ? 9f : -9f };
            lines.Add(line);
            road.Add(line);
        }
        for (int i = 0; i < 4; i++)
        {
            var node = new Image(spriteNodeNormal) { HitTarget = false, Pivot = new(0f, 0.5f) };
            node.Add(new Label("", TextStyles.Name with { FontSize = 31f }) { Size = new(58f, 40f) });
            nodes.Add(node);
            road.Add(node);
        }
    }
}
