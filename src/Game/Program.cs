/// <summary>The program's entry point; the game itself starts in <c>Core.Main</c>.</summary>
internal static class Program
{
    private static int Main() => 0;
}
