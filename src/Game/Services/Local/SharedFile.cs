namespace Services;

/// <summary>Reads small files from a folder that people and other programs write to as well.</summary>
internal static class SharedFile
{
    /// <summary>Many times what the longest game needs.</summary>
    private const long MAX_SIZE = 8_000_000;

    public static string ReadAllText(string path) => GetLength(path) switch
    {
        0 => "",
        <= MAX_SIZE => File.ReadAllText(path),
        long length => throw new IOException($"{path} is too large: {length} bytes."),
    };

    /// <summary>Pipes and devices have none. Reading or writing them may never end.</summary>
    public static long GetLength(string path) =>
        ((FileInfo)(File.ResolveLinkTarget(path, returnFinalTarget: true) ?? new FileInfo(path))).Length;
}
