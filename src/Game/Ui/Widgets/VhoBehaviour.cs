using Engine.Host;
using Engine.Scene;

namespace Ui;

/// <summary>
/// Base of all widgets. The controller finds them in the tree and calls <see cref="Register"/>; there a widget asks
/// for one <see cref="Init"/>, for <see cref="VhoUpdate"/> in every frame in which it is seen, or for both.
/// </summary>
public abstract class VhoBehaviour : Behaviour
{
    public virtual void Register()
    {
    }

    public virtual void Init() => Log.Error(Node.Name + " is subscribed to VhoBehaviour Init function but the function is not overridden.");

    public virtual void VhoUpdate(float dt) => Log.Error(Node.Name + " is subscribed to VhoBehaviour VhoUpdate function but the function is not overridden.");

    public void AddToInits() => UiManager.toInits.Add(this);
    public void AddToUpdates() => UiManager.toUpdates.Add(this);
    public void RemoveFromUpdates() => UiManager.toUpdates.Remove(this);
}
