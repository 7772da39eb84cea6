namespace Services;

/// <summary>Files that get a line after the other. A full one moves aside, and the one before it goes.</summary>
internal static class GrowingFile
{
    public static void Append(string path, string line, long maxSize)
    {
        if (new FileInfo(path) is { Exists: true } file && file.Length > maxSize)
            File.Move(path, path + ".old", overwrite: true);
        File.AppendAllText(path, line + "\n");
    }
}
