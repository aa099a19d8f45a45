namespace Relay;

/// <summary>One slice of a message's Base64 text. All parts of a message have the same <paramref name="Id"/> and <paramref name="Code"/>.</summary>
public readonly record struct MessagePart(int Id, int Code, string Data, int Index, bool IsLast);

public enum PartKind : byte
{
    Request,
    Response,
    Event,
}
