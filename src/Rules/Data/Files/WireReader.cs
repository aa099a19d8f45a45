using System.Buffers.Binary;
using System.Text;

namespace Morvia.Game.Entity;

/// <summary>Reads the basic values of Protocol Buffers. Bytes that end too early or hold no such value are an <see cref="InvalidDataException"/>.</summary>
internal ref struct WireReader(ReadOnlySpan<byte> bytes)
{
    private const int Varint = 0, Bits64 = 1, Length = 2, Bits32 = 5;

    private ReadOnlySpan<byte> rest = bytes;
    private int wireType;

    /// <summary>The number of the next field, or 0 at the end.</summary>
    public int NextField()
    {
        if (rest.IsEmpty) return 0;
        var tag = ReadVarint();
        wireType = (int)(tag & 7);
        return (int)(tag >> 3) is > 0 and int field ? field : throw new InvalidDataException("a field has no number");
    }

    /// <summary>Whether a list of numbers follows as one block.</summary>
    public readonly bool IsPacked => wireType == Length;

    public long ReadLong()
    {
        Expect(Varint);
        return (long)ReadVarint();
    }

    public int ReadInt() => (int)ReadLong();

    public float ReadFloat()
    {
        Expect(Bits32);
        return BinaryPrimitives.ReadSingleLittleEndian(Take(sizeof(float)));
    }

    public string ReadString() => Encoding.UTF8.GetString(ReadBytes());

    public ReadOnlySpan<byte> ReadBytes()
    {
        Expect(Length);
        var length = ReadVarint();
        return Take(length <= int.MaxValue ? (int)length : throw TooShort());
    }

    public void Skip()
    {
        switch (wireType)
        {
            case Varint: ReadVarint(); break;
            case Bits64: Take(8); break;
            case Length: ReadBytes(); break;
            case Bits32: Take(4); break;
            default: throw new InvalidDataException($"a field is of the unknown type {wireType}");
        }
    }

    /// <summary>Reads the numbers of a block one after the other, as if each stood alone.</summary>
    public static WireReader OfBlock(ReadOnlySpan<byte> block, bool isFloat) => new(block) { wireType = isFloat ? Bits32 : Varint };

    public readonly bool IsAtEnd => rest.IsEmpty;

    private ulong ReadVarint()
    {
        ulong value = 0;
        for (var shift = 0; shift < 64; shift += 7)
        {
            var part = Take(1)[0];
            value |= (ulong)(part & 0x7F) << shift;
            if (part < 0x80) return value;
        }
        throw new InvalidDataException("a number is too long");
    }

    private ReadOnlySpan<byte> Take(int count)
    {
        if (count > rest.Length) throw TooShort();
        var taken = rest[..count];
        rest = rest[count..];
        return taken;
    }

    private readonly void Expect(int type)
    {
        if (wireType != type) throw new InvalidDataException("a value is of another type");
    }

    private static InvalidDataException TooShort() => new("the file ends too early");
}
