using System.IO.Compression;
using System.Security.Cryptography;
using Engine.Drawing;

namespace Baker;

/// <summary>Writes the file that the game reads: an index of names and measures, then the recordings, equal ones once.</summary>
internal static class PackWriter
{
    public static int Write(List<Sheet> sheets, string file)
    {
        var recordings = new MemoryStream();
        var places = new Dictionary<string, (long Start, int Length)>();
        var index = new MemoryStream();
        var writer = new BinaryWriter(index);
        List<BakedPicture> pictures = [.. sheets.SelectMany(s => s.Pictures)];
        writer.Write(pictures.Count);
        foreach (BakedPicture picture in pictures)
        {
            string key = Convert.ToHexString(SHA256.HashData(picture.Packed));
            if (!places.TryGetValue(key, out (long Start, int Length) place))
            {
                place = (recordings.Position, picture.Packed.Length);
                places.Add(key, place);
                recordings.Write(picture.Packed);
            }

            writer.Write(picture.Name);
            picture.WriteRects(writer);
            writer.Write(place.Start);
            writer.Write(place.Length);
            writer.Write(picture.Length);
            picture.WriteNotes(writer);
        }

        // Written beside the old pack, so that a broken build never leaves half a file.
        string fresh = file + ".new";
        using (FileStream stream = File.Create(fresh))
        {
            stream.Write(BitConverter.GetBytes(PicturePack.MAGIC));
            stream.Write(BitConverter.GetBytes((int)index.Length));
            index.WriteTo(stream);
            recordings.WriteTo(stream);
        }

        File.Move(fresh, file, overwrite: true);
        return places.Count;
    }

    public static byte[] Pack(ReadOnlySpan<byte> bytes)
    {
        var packed = new MemoryStream();
        using (var stream = new ZLibStream(packed, CompressionLevel.Optimal))
        {
            stream.Write(bytes);
        }

        return packed.ToArray();
    }
}
