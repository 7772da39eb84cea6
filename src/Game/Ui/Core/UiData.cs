using Engine.Drawing;

namespace Ui;

/// <summary>The pictures of the interface by name; assets/art/uidata.json says which picture each name shows.</summary>
public partial class UiData
{
    public static UiData inst;

    /// <summary>The picture that the model points at.</summary>
    public Picture Get(SpriteHandle handle) =>
        Table(handle.table)?[handle.index] ?? throw new ArgumentException($"There is no table of pictures named {handle.table}.");
}
