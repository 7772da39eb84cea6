using SkiaSharp;

namespace com.Qyx.Wexa;

// A picture of the screen. A desktop has no sheet to share it with, so sharing ends with the file.
public partial class SocialManager
{
    private const string NAME = "CaptureScreen.png";

    private bool isProcessingShareNative;

    public void ShareNative(bool isShareScreen = true) => ShareNative("", "", "", "", isShareScreen);

    public void ShareNative(string idAppShare) => ShareNative("", "", "", idAppShare, true);

    public void ShareNative(string filePath, string msg, string title, string idAppShare, bool isShareScreen)
    {
        if (!isProcessingShareNative)
            FrameTasks.Run(Share());
    }

    public void TakeScreenshot() { }

    private IEnumerator Share()
    {
        isProcessingShareNative = true;
        yield return null;
        yield return IECaptureScreen(null);
        isProcessingShareNative = false;
    }

    /// <summary>Writes what the screen shows to a file and hands over its path.</summary>
    public IEnumerator IECaptureScreen(Action<string>? onCompleted)
    {
        yield return null;
        string path = Path.Combine(Library.DataFolder, NAME);
        Log.Guard(() => Capture(path));
        yield return null;
        onCompleted?.Invoke(path);
        Log.Message("IECaptureScreen filePath:" + path);
    }

    private static void Capture(string path)
    {
        Stage stage = Library.Root.Stage!;
        using var surface = SKSurface.Create(new SKImageInfo((int)stage.ViewSize.X, (int)stage.ViewSize.Y, SKColorType.Rgb888x, SKAlphaType.Opaque));
        stage.Draw(surface.Canvas);
        using SKImage picture = surface.Snapshot();
        using SKData data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Library.DataFolder);
        File.WriteAllBytes(path, data.ToArray());
    }
}
