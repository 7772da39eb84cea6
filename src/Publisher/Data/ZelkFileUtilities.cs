/*
 * Reads, writes and deletes whole files. Paths pass through Resolve, which puts Library.DataFolder
 * in front unless isAbsolutePath is set, and both SaveFile overloads end in SaveFileOtherThread,
 * which does the writing. An empty path or a missing file gives null, an empty text or no action;
 * other file errors reach the caller.
 */
namespace com.Qyx.Wexa;

/// <summary>Files by their full path, or by one that counts from the library's folder.</summary>
public static class ZelkFileUtilities
{
    /// <summary>
    /// Joined by hand: unlike with Path.Combine, a leading slash does not replace the folder.
    /// </summary>
    public static string GetWritablePath(string relativeFilePath) => Library.DataFolder + "/" + relativeFilePath;

    /// <summary>
    /// Null means no file; an empty file gives an empty array.
    /// </summary>
    public static byte[]? LoadFile(string? filePath, bool isAbsolutePath = false) =>
        IsFileExist(filePath, isAbsolutePath) ? File.ReadAllBytes(Resolve(filePath!, isAbsolutePath)) : null;

    /// <summary>
    /// Missing and empty files both give an empty text; IsFileExist tells them apart.
    /// </summary>
    public static string LoadContentFile(string? filePath, bool isAbsolutePath = false) =>
        IsFileExist(filePath, isAbsolutePath) ? File.ReadAllText(Resolve(filePath!, isAbsolutePath)) : "";

    public static bool IsFileExist(string? filePath, bool isAbsolutePath = false) =>
        !string.IsNullOrEmpty(filePath) && File.Exists(Resolve(filePath, isAbsolutePath));

    /// <summary>
    /// Returns the resolved path, or an empty text when no path was given. isSaveResource changes
    /// nothing.
    /// </summary>
    public static string SaveFile(byte[] bytes, string? filePath, bool isAbsolutePath = false, bool isSaveResource = false) =>
        string.IsNullOrEmpty(filePath) ? "" : SaveFileOtherThread(bytes, Resolve(filePath, isAbsolutePath))!;

    public static string SaveFile(string content, string? filePath, bool isAbsolutePath = false, bool isSaveResource = false) =>
        SaveFile(System.Text.Encoding.UTF8.GetBytes(content), filePath, isAbsolutePath, isSaveResource);

    /// <summary>Takes the path as it is, and may run on any thread.</summary>
    public static string? SaveFileOtherThread(byte[] bytes, string? filePath)
    {
        if (string.IsNullOrEmpty(filePath))
            return null;
        // WriteAllBytes does not create folders, so the folder must come first; a bare file name
        // has none to create.
        if (Path.GetDirectoryName(filePath) is { Length: > 0 } folder)
            CreateDirectory(folder);
        // Replaces a file that is already there.
        File.WriteAllBytes(filePath, bytes);
        return filePath;
    }

    public static void DeleteFile(string? filePath, bool isAbsolutePath = false)
    {
        if (IsFileExist(filePath, isAbsolutePath))
            File.Delete(Resolve(filePath!, isAbsolutePath));
    }

    /// <summary>
    /// Takes the directory as given, without Resolve, and does not look into subfolders. The
    /// results begin with targetDirectory, so pass them on with isAbsolutePath set.
    /// </summary>
    public static string[]? GetAllFileInDirectory(string targetDirectory) =>
        Directory.Exists(targetDirectory) ? Directory.GetFiles(targetDirectory) : null;

    public static void CreateDirectory(string targetDirectory) => Directory.CreateDirectory(targetDirectory);

    private static string Resolve(string filePath, bool isAbsolutePath) => isAbsolutePath ? filePath : GetWritablePath(filePath);
}
