using System.Security.Cryptography;
using static System.Buffers.Binary.BinaryPrimitives;

namespace ZarnGame.Game;

/// <summary>
/// Extends the signature that the SDK writes into macOS programs. It has no certificate, only hashes of the program's pages; with those of an app's
/// Info.plist and of the list of its files it covers the whole app. Without them macOS calls a downloaded app damaged.
/// </summary>
internal static class MacProgramSignature
{
    private const uint SegmentCommand = 0x19;
    private const uint SignatureCommand = 0x1D;
    private const int HashSize = SHA256.HashSizeInBytes;
    private const int PageSize = 4096;

    /// <returns>The program with its new signature.</returns>
    public static byte[] Extend(byte[] program, byte[] infoFile, byte[] fileList)
    {
        var command = FindCommand(program, SignatureCommand);
        var signature = ReadInt32LittleEndian(program.AsSpan(command + 8));
        // The list of blobs begins with the one that holds the hashes. Those of other files stand before those of pages, the last of them first.
        var hashes = signature + ReadInt32BigEndian(program.AsSpan(signature + 16));
        var firstPage = hashes + ReadInt32BigEndian(program.AsSpan(hashes + 16));
        if (ReadInt32BigEndian(program.AsSpan(hashes + 24)) != 2) throw new FormatException("The program's signature has been extended already");

        var made = new byte[program.Length + HashSize];
        var place = firstPage - 2 * HashSize;
        program.AsSpan(0, place).CopyTo(made);
        SHA256.HashData(fileList, made.AsSpan(place));
        program.AsSpan(place).CopyTo(made.AsSpan(place + HashSize));
        SHA256.HashData(infoFile, made.AsSpan(firstPage));

        Grow(hashes + 4);
        Grow(hashes + 16);
        WriteInt32BigEndian(made.AsSpan(hashes + 24), 3);
        Grow(signature + 4);
        var blobs = ReadInt32BigEndian(made.AsSpan(signature + 8));
        for (var i = 1; i < blobs; i++) Grow(signature + 16 + 8 * i);

        // The program's first page tells how long the signature is.
        WriteInt32LittleEndian(made.AsSpan(command + 12), ReadInt32LittleEndian(made.AsSpan(command + 12)) + HashSize);
        var lastSegment = FindCommand(made, SegmentCommand, "__LINKEDIT"u8);
        WriteInt64LittleEndian(made.AsSpan(lastSegment + 48), ReadInt64LittleEndian(made.AsSpan(lastSegment + 48)) + HashSize);
        SHA256.HashData(made.AsSpan(0, PageSize), made.AsSpan(firstPage + HashSize));
        return made;

        void Grow(int number) => WriteInt32BigEndian(made.AsSpan(number), ReadInt32BigEndian(made.AsSpan(number)) + HashSize);
    }

    private static int FindCommand(ReadOnlySpan<byte> program, uint kind, ReadOnlySpan<byte> name = default)
    {
        const int header = 32;
        var count = ReadInt32LittleEndian(program[16..]);
        for (int i = 0, at = header; i < count; i++)
        {
            if (ReadUInt32LittleEndian(program[at..]) == kind && program[(at + 8)..].StartsWith(name)) return at;
            at += ReadInt32LittleEndian(program[(at + 4)..]);
        }
        throw new FormatException("This is no signed macOS program");
    }
}
