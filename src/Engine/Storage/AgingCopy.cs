namespace Engine.Storage;

/// <summary>
/// A copy that is always between one and two ages old. A second one ripens beside it and takes its place, so
/// that a fresh copy never wipes out the old one.
/// </summary>
internal sealed class AgingCopy(string path, TimeSpan age)
{
    public string Path { get; } = path;

    public string Coming { get; } = path + ".coming";

    public void Refresh(ReadOnlySpan<byte> content)
    {
        if (File.Exists(Coming))
        {
            TimeSpan since = DateTime.UtcNow - File.GetLastWriteTimeUtc(Coming);
            if (since >= TimeSpan.Zero && since < age)
                return;
            File.Move(Coming, Path, overwrite: true);
        }

        SafeFile.Write(Coming, content);
    }
}
