using System.Buffers.Binary;
using System.Text;

namespace Relay;

/// <summary>
/// The unit on an encrypted stream: kind (1 byte), id, code and index (4 each), last-part flag (1), length of the text (4), then the text in
/// ASCII. Numbers are little-endian. The kind is a <see cref="PartKind"/>, <see cref="HeartbeatKind"/> or <see cref="CloseKind"/>.
/// </summary>
internal static class Frame
{
    public const byte HeartbeatKind = 100;

    /// <summary>Its code is the <see cref="LinkStatus"/> that the receiver reports.</summary>
    public const byte CloseKind = 101;

    public const int HeaderLength = 18;
    public const int MaxTextLength = 32_000;

    public static byte[] Encode(byte kind, MessagePart part)
    {
        var text = part.Data ?? "";
        var bytes = new byte[HeaderLength + text.Length];
        bytes[0] = kind;
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(1), part.Id);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(5), part.Code);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(9), part.Index);
        bytes[13] = part.IsLast ? (byte)1 : (byte)0;
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(14), text.Length);
        Encoding.Latin1.GetBytes(text, bytes.AsSpan(HeaderLength));
        return bytes;
    }

    /// <param name="header">A buffer of <see cref="HeaderLength"/> bytes.</param>
    /// <exception cref="InvalidDataException">The length is out of range.</exception>
    public static async ValueTask<(byte Kind, MessagePart Part)> ReadAsync(Stream stream, byte[] header, CancellationToken cancel)
    {
        await stream.ReadExactlyAsync(header, cancel);
        var length = BinaryPrimitives.ReadInt32LittleEndian(header.AsSpan(14));
        if (length is < 0 or > MaxTextLength) throw new InvalidDataException($"A frame claims a length of {length}.");
        var text = new byte[length];
        await stream.ReadExactlyAsync(text, cancel);
        return (header[0], new MessagePart(
            Id: BinaryPrimitives.ReadInt32LittleEndian(header.AsSpan(1)),
            Code: BinaryPrimitives.ReadInt32LittleEndian(header.AsSpan(5)),
            Data: Encoding.Latin1.GetString(text),
            Index: BinaryPrimitives.ReadInt32LittleEndian(header.AsSpan(9)),
            IsLast: header[13] != 0));
    }
}
