using Engine.Scene;

namespace Render;

/// <summary>Streaks over the battle while its time runs faster.</summary>
public sealed class TimeWarpEffect : Behaviour, IFrameStep
{
    private const float MAX_SPEED = 6f;

    public int lineCount = 14;
    public EffectLine[] lines = [];

    protected override void OnAwake()
    {
        lines = new EffectLine[lineCount];
        for (int i = 0; i < lineCount; i++)
        {
            lines[i] = new EffectLine(MAX_SPEED) { Parent = Node };
            lines[i].Initialize();
        }
    }

    void IFrameStep.Step(float dt)
    {
        foreach (EffectLine line in lines)
            line.Advance(dt);
    }
}
