using System.Runtime.CompilerServices;
using Engine.Drawing;
using Engine.Rigs;

namespace Tests;

internal static class Packs
{
    public static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "assets");

    /// <summary>Before any test, as the game does before anything else: it looks each figure up once only.</summary>
    [ModuleInitializer]
    internal static void Open()
    {
        Pictures.Open(Path.Combine(Folder, "art.pack"));
        Rigs.Open(Path.Combine(Folder, "rigs.pack"));
    }
}
