using Engine.Drawing;
using SkiaSharp;

namespace Baker;

/// <summary>Writes the icon of the program file on Windows: the same picture in every size that is shown there.</summary>
internal static class IconWriter
{
    private const float DRAWN_SIZE = 512;
    private const int HEAD = 6;
    private const int ENTRY = 16;

    private static readonly int[] sizes = [16, 24, 32, 48, 64, 256];

    public static void Write(Picture picture, string file)
    {
        var icon = new MemoryStream();
        var writer = new BinaryWriter(icon);
        writer.Write([0, 0, 1, 0, (byte)sizes.Length, 0]);
        byte[][] images = [.. sizes.Select(size => Draw(picture, size))];
        int start = HEAD + (ENTRY * sizes.Length);
        for (int i = 0; i < sizes.Length; i++)
        {
            // Width and height (256 is written as 0), no palette, one plane of 32 bits.
            byte size = unchecked((byte)sizes[i]);
            writer.Write([size, size, 0, 0, 1, 0, 32, 0]);
            writer.Write(images[i].Length);
            writer.Write(start);
            start += images[i].Length;
        }

        foreach (byte[] image in images)
            writer.Write(image);

        // A newer file would have the whole game compiled again.
        if (!File.Exists(file) || !File.ReadAllBytes(file).AsSpan().SequenceEqual(icon.ToArray()))
            File.WriteAllBytes(file, icon.ToArray());
    }

    private static byte[] Draw(Picture picture, int size)
    {
        using var pixels = new SKBitmap(size, size);
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(size / DRAWN_SIZE);
        picture.DrawOnce(canvas);
        using SKData png = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
