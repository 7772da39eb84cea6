using System.Diagnostics;
using System.Globalization;
using Engine.Storage;

namespace Engine.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void KeepsEverythingConfirmedWhenTheProcessIsKilledWhileWriting()
    {
        var random = new Random(1);
        int confirmed = 0;
        for (int i = 0; i < 30; i++)
        {
            confirmed = Math.Max(confirmed, KillWriter(random.Next(0, 60)));
            using var store = Preferences.Open(folder);
            int count = store.GetInt("count");
            Assert.True(count >= confirmed, $"{count} after {confirmed} was confirmed");

            // The process may die between the two changes, never within a write.
            string text = store.GetString("text");
            Assert.InRange(int.Parse(text.TrimEnd('x'), CultureInfo.InvariantCulture), count - 1, count);
            Assert.Equal(200_000, text.Count(c => c == 'x'));
        }

        Assert.True(confirmed > 30);
        Assert.Empty(Directory.GetFiles(folder, "*damaged*"));
    }

    [Fact]
    public void SetsADamagedFileAsideAndGoesOnWithTheLastGoodOne()
    {
        using (var store = Preferences.Open(folder))
        {
            store.SetString("save", "old");
            Assert.True(store.Flush());
            store.SetString("save", "new");
        }

        string path = Path.Combine(folder, "preferences");
        byte[] content = File.ReadAllBytes(path);
        content[^3] ^= 1;
        File.WriteAllBytes(path, content);

        using (var store = Preferences.Open(folder))
        {
            Assert.Equal("old", store.GetString("save"));
            store.SetString("save", "newest");
        }

        Assert.Equal(content, File.ReadAllBytes(path + ".damaged-1"));
        using var last = Preferences.Open(folder);
        Assert.Equal("newest", last.GetString("save"));
    }

    [Fact]
    public void KeepsACopyThatIsOlderThanAnHour()
    {
        string coming = Path.Combine(folder, "preferences.hour.coming");
        Write("1");
        File.SetLastWriteTimeUtc(coming, DateTime.UtcNow.AddMinutes(-61));
        Write("2");
        Write("3");
        Write("4");

        using var store = Preferences.Open(folder);
        Assert.Equal(["3", "2", "1", "1"], store.GetOlder("save"));
    }

    private void Write(string save)
    {
        using var store = Preferences.Open(folder);
        store.SetString("save", save);
    }

    /// <summary>Returns the last state that the process said was safe.</summary>
    private int KillWriter(int milliseconds)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(PreferencesWriter).Assembly.Location, "write-preferences", folder]) { RedirectStandardOutput = true };
        using Process process = Process.Start(start)!;
        string? first = process.StandardOutput.ReadLine();
        Thread.Sleep(milliseconds);
        process.Kill();
        string[] lines = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        process.WaitForExit();

        // The last line may have been cut short by the kill; the one before cannot.
        return int.Parse(lines.Length > 1 ? lines[^2] : first!, CultureInfo.InvariantCulture);
    }
}
