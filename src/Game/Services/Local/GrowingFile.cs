namespace Services;

/// <summary>Files that get a line after the other. A full one moves aside, and the one before it goes; so does what is no file, or a link to one.</summary>
internal static class GrowingFile
{
    public static void Append(string path, string line, long maxSize)
    {
        if (new FileInfo(path).LinkTarget != null
            || (File.Exists(path) && SharedFile.GetLength(path) is long length && (length == 0 || length > maxSize)))
            File.Move(path, path + ".old", overwrite: true);
        File.AppendAllText(path, line + "\n");
    }
}
