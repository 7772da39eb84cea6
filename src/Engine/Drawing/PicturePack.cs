using System.IO.Compression;
using System.Text;
using Microsoft.Win32.SafeHandles;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>One file with all recorded pictures: an index, then the recordings.</summary>
public sealed class PicturePack
{
    public const int MAGIC = 0x31504B56;
    private readonly Dictionary<string, Entry> entries = [];
    private readonly SafeFileHandle file;

    private PicturePack(SafeFileHandle file) => this.file = file;

    public IReadOnlyCollection<string> Names => entries.Keys;

    public static PicturePack Open(string path)
    {
        SafeFileHandle handle = File.OpenHandle(path, options: FileOptions.RandomAccess);
        byte[] head = new byte[8];
        if (RandomAccess.Read(handle, head, 0) != 8 || BitConverter.ToInt32(head) != MAGIC)
            throw new InvalidDataException($"{path} is not a picture pack; build the game again.");
        byte[] index = new byte[BitConverter.ToInt32(head, 4)];
        RandomAccess.Read(handle, index, 8);
        var pack = new PicturePack(handle);
        using var reader = new BinaryReader(new MemoryStream(index), Encoding.UTF8);
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            string name = reader.ReadString();
            pack.entries[name] = new Entry(ReadRect(reader), ReadRect(reader), ReadRect(reader), 8 + index.Length + reader.ReadInt64(), reader.ReadInt32(), reader.ReadInt32(), ReadNotes(reader));
        }

        return pack;
    }

    public bool Has(string name) => entries.ContainsKey(name);

    public Picture? Read(string name) => entries.TryGetValue(name, out Entry entry)
        ? new Picture(name, entry.Box, entry.Bounds, entry.Slice, isMissing: false, () => Load(entry), entry.Notes)
        : null;

    internal static SKRect ReadRect(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());

    private static Dictionary<string, string>? ReadNotes(BinaryReader reader)
    {
        int count = reader.ReadByte();
        if (count == 0)
            return null;
        var notes = new Dictionary<string, string>();
        for (; count > 0; count--)
            notes.Add(reader.ReadString(), reader.ReadString());
        return notes;
    }

    private SKPicture Load(Entry entry)
    {
        byte[] packed = new byte[entry.PackedLength];
        RandomAccess.Read(file, packed, entry.Start);
        byte[] bytes = new byte[entry.Length];
        using var stream = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        stream.ReadExactly(bytes);
        using var data = SKData.CreateCopy(bytes);
        return SKPicture.Deserialize(data);
    }

    private readonly record struct Entry(SKRect Box, SKRect Bounds, SKRect Slice, long Start, int PackedLength, int Length, Dictionary<string, string>? Notes);
}
