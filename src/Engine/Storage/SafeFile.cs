using System.Runtime.InteropServices;

namespace Engine.Storage;

/// <summary>Writes files so that a crash or power cut leaves the old content or the new, never a part.</summary>
public static partial class SafeFile
{
    /// <summary>Returns when the content is on the disk under its name.</summary>
    /// <param name="previous">Name under which the content before stays, if any.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, string? previous = null) =>
        Write(path, content, path + ".new", FileMode.Create, previous);

    /// <summary>
    /// The same in a folder that others write to, perhaps the same file at this moment. A name that nobody knows keeps
    /// the fresh content out of their hands, and their links and pipes out of its way.
    /// </summary>
    public static void WriteShared(string path, ReadOnlySpan<byte> content)
    {
        string fresh = $"{path}.{Guid.NewGuid():N}.new";
        try
        {
            Write(path, content, fresh, FileMode.CreateNew, previous: null);
        }
        catch
        {
            File.Delete(fresh);
            throw;
        }
    }

    private static void Write(string path, ReadOnlySpan<byte> content, string fresh, FileMode mode, string? previous)
    {
        using (var file = new FileStream(fresh, mode, FileAccess.Write, FileShare.None, bufferSize: 0))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }

        // Shared folders let people change files, but on Windows often not take over the old one's access rights.
        if (File.Exists(path))
            File.Replace(fresh, path, previous, ignoreMetadataErrors: true);
        else
            File.Move(fresh, path);
        FlushFolder(Path.GetDirectoryName(Path.GetFullPath(path))!);
    }

    /// <summary>Makes renames and new names in a folder durable; Windows does so by itself.</summary>
    private static void FlushFolder(string folder)
    {
        if (OperatingSystem.IsWindows())
            return;
        int handle = OpenFile(folder, 0);
        if (handle < 0)
            throw new IOException("Cannot open the folder " + folder + " to flush it.");

        // Some network and shared folders cannot flush folders; the file itself is flushed already.
        _ = FlushHandle(handle);
        _ = CloseHandle(handle);
    }

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int OpenFile(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync")]
    private static partial int FlushHandle(int handle);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int CloseHandle(int handle);
}
