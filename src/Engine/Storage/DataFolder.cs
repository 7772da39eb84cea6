namespace Engine.Storage;

/// <summary>Where a program keeps its files.</summary>
public static class DataFolder
{
    /// <summary>
    /// The folder that the environment variable names, or else the program's own in the system's usual place for
    /// a user's data. It exists afterwards.
    /// </summary>
    public static string Find(string program, string variable)
    {
        string? moved = Environment.GetEnvironmentVariable(variable);
        string folder = string.IsNullOrWhiteSpace(moved)
            ? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program)
            : Path.GetFullPath(moved);
        Directory.CreateDirectory(folder);
        return folder;
    }
}
