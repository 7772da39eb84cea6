namespace Engine.Scene;

/// <summary>A node or behaviour that wants a call every frame while it is live.</summary>
public interface IFrameStep
{
    void Step(float dt);
}
