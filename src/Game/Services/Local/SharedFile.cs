namespace Services;

/// <summary>Reads small files from a folder that people and other programs write to as well.</summary>
internal static class SharedFile
{
    /// <summary>Many times what the longest game needs.</summary>
    private const long MAX_SIZE = 8_000_000;

    public static string ReadAllText(string path)
    {
        var file = (FileInfo)(File.ResolveLinkTarget(path, returnFinalTarget: true) ?? new FileInfo(path));
        // Pipes and devices have no length, and reading them may never end.
        if (file.Length == 0)
            return "";
        return file.Length <= MAX_SIZE ? File.ReadAllText(path) : throw new IOException($"{path} is too large: {file.Length} bytes.");
    }
}
