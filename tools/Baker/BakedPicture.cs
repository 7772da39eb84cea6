/*
 * Turns a group of an SVG into a compact serialized Skia picture with its measures and notes, and
 * moves such records to and from a binary stream. Record draws the SVG on a large field, replays
 * it at the wanted scale, measures the visible pixels and records it again within those bounds.
 * Write and Read must agree on the order of the fields, as the stream carries no labels.
 */
using System.Globalization;
using System.Xml.Linq;
using Engine.Drawing;
using SkiaSharp;
using Svg.Skia;

namespace Baker;

/// <summary>A recorded picture with its measures in canvas units.</summary>
internal sealed record BakedPicture(string Name, SKRect Box, SKRect Bounds, SKRect Slice, int Length, byte[] Packed, KeyValuePair<string, string>[] Notes)
{
    /// <summary>
    /// Half the side of the field: coordinates from -4000 to 4000 can be drawn.
    /// </summary>
    private const float FAR = 4000;

    public static BakedPicture Record(string name, string suffix, XElement svg, XElement group, float scale)
    {
        // An 8000-unit view on 8000 units of width keeps one unit as one, but moves the origin to
        // 4000,4000, which Replay takes back. The caller's element is changed in place.
        svg.SetAttributeValue("viewBox", $"{-FAR} {-FAR} {2 * FAR} {2 * FAR}");
        svg.SetAttributeValue("width", 2 * FAR);
        svg.SetAttributeValue("height", 2 * FAR);
        using var reader = new SKSvg();
        SKPicture drawn = reader.FromSvg(svg.ToString(SaveOptions.DisableFormatting))
            ?? throw new InvalidDataException($"{name} cannot be drawn.");

        // The first replay covers the whole field just to be measured; the second keeps the
        // trimmed bounds.
        SKRect bounds = Trim(Replay(drawn, new SKRect(0, 0, 2 * FAR, 2 * FAR), scale));
        using SKPicture tight = Replay(drawn, bounds, scale);
        using SKData data = tight.Serialize();
        // The box is given as x, y, width and height: "10 20 30 40" at scale 2 becomes left 20,
        // top 40, right 80, bottom 120. Without the attribute the bounds serve as the box.
        SKRect box = Numbers(group, "data-box") is { } b ? SKRect.Create(b[0] * scale, b[1] * scale, b[2] * scale, b[3] * scale) : bounds;
        // Here the four numbers are taken as left, top, right and bottom, so "10 20 30 40" at
        // scale 2 gives 20, 40, 60, 80.
        SKRect slice = Numbers(group, "data-slice") is { } s ? new SKRect(s[0] * scale, s[1] * scale, s[2] * scale, s[3] * scale) : SKRect.Empty;
        return new BakedPicture(name + suffix, box, bounds, slice, (int)data.Size, PackWriter.Pack(data.AsSpan()), NotesOf(group));
    }

    /// <summary>
    /// Arguments are evaluated from left to right, and that order is the format: name, three
    /// rectangles, unpacked length, packed length and bytes, then the notes.
    /// </summary>
    public static BakedPicture Read(BinaryReader reader, string suffix) =>
        new(reader.ReadString() + suffix, PicturePack.ReadRect(reader), PicturePack.ReadRect(reader), PicturePack.ReadRect(reader), reader.ReadInt32(), reader.ReadBytes(reader.ReadInt32()),
            [.. Enumerable.Range(0, reader.ReadByte()).Select(_ => KeyValuePair.Create(reader.ReadString(), reader.ReadString()))]);

    public void Write(BinaryWriter writer)
    {
        // Cuts the name at its last "@", as Read appends a suffix again: "coin@2" is stored as
        // "coin".
        int end = Name.LastIndexOf('@');
        writer.Write(end < 0 ? Name : Name[..end]);
        WriteRects(writer);
        writer.Write(Length);
        writer.Write(Packed.Length);
        writer.Write(Packed);
        WriteNotes(writer);
    }

    public void WriteNotes(BinaryWriter writer)
    {
        // The count takes one byte, so a picture can carry up to 255 notes.
        writer.Write((byte)Notes.Length);
        foreach ((string key, string value) in Notes)
        {
            writer.Write(key);
            writer.Write(value);
        }
    }

    public void WriteRects(BinaryWriter writer)
    {
        foreach (SKRect rect in (ReadOnlySpan<SKRect>)[Box, Bounds, Slice])
        {
            writer.Write(rect.Left);
            writer.Write(rect.Top);
            writer.Write(rect.Right);
            writer.Write(rect.Bottom);
        }
    }

    /// <summary>All data attributes but the measures; parts of figures keep theirs for the figure.</summary>
    private static KeyValuePair<string, string>[] NotesOf(XElement group) => group.Attribute("data-parent") != null ? [] :
    [
        .. group.Attributes()
            .Where(a => a.Name.LocalName.StartsWith("data-", StringComparison.Ordinal) && a.Name.LocalName is not ("data-box" or "data-slice" or "data-full"))
            .Select(a => KeyValuePair.Create(a.Name.LocalName[5..], a.Value)),
    ];

    /// <summary>
    /// Gives null when the attribute is missing, which lets Record choose its fallback. The
    /// invariant culture reads "1.5" alike on every machine.
    /// </summary>
    private static float[]? Numbers(XElement group, string attribute) =>
        group.Attribute(attribute)?.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture)).ToArray();

    /// <summary>The same drawing around its own 0,0; the recorder trims its bounds to what is drawn.</summary>
    private static SKPicture Replay(SKPicture drawn, SKRect bounds, float scale)
    {
        using var recorder = new SKPictureRecorder();
        // The width of 8000 marks the measuring pass, whose field is centred on the origin
        // instead.
        SKCanvas canvas = recorder.BeginRecording(bounds.Width == 2 * FAR ? new SKRect(-FAR, -FAR, FAR, FAR) : bounds, useRTree: true);
        // Points are moved first and scaled second: SVG x = 10 lies at 4010 in the drawing, goes
        // back to 10 and ends at 20 for scale 2.
        canvas.Scale(scale);
        canvas.Translate(-FAR, -FAR);
        drawn.Playback(canvas);
        return recorder.EndRecording();
    }

    /// <summary>The rectangle of the pixels that are not clear, since recorded bounds count miters and clips too much.</summary>
    private static SKRect Trim(SKPicture picture)
    {
        SKRect rough = picture.CullRect;
        // Rounds outwards and adds a pixel on each side: from 10.4 to 20.2 gives left 9 and width
        // 13.
        int left = (int)MathF.Floor(rough.Left) - 1;
        int top = (int)MathF.Floor(rough.Top) - 1;
        int width = (int)MathF.Ceiling(rough.Right) + 1 - left;
        int height = (int)MathF.Ceiling(rough.Bottom) + 1 - top;
        // One byte of alpha per pixel, so a row can be searched as plain bytes.
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(-left, -top);
        canvas.DrawPicture(picture);
        ReadOnlySpan<byte> pixels = bitmap.GetPixelSpan();
        // Starts inside out, so the first row with a pixel sets all four; x1 still at -1 means
        // nothing was drawn.
        int x0 = width, x1 = -1, y0 = height, y1 = -1;
        for (int y = 0; y < height; y++)
        {
            // Rows lie RowBytes apart, which may be more than the width, so padding is left out.
            ReadOnlySpan<byte> row = pixels.Slice(y * bitmap.RowBytes, width);
            int first = row.IndexOfAnyExcept((byte)0);
            if (first < 0)
                continue;
            x0 = Math.Min(x0, first);
            x1 = Math.Max(x1, row.LastIndexOfAnyExcept((byte)0));
            y0 = Math.Min(y0, y);
            y1 = y;
        }

        // Some groups only keep a place for what other looks hang there.
        return x1 < 0 ? SKRect.Empty : new SKRect(left + x0, top + y0, left + x1 + 1, top + y1 + 1);
    }
}
