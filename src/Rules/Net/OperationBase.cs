using ProtoBuf;

namespace Morvia.Core.Relay.Operations;

/// <summary>
/// A message between client and server. It travels as the Base64 text of its own class's Protocol Buffers members,
/// cut into parts; the code and the operation id travel beside the text.
/// </summary>
public abstract class OperationBase
{
    /// <summary>The most characters in one part.</summary>
    public const int OperationMaxLength = 32000;

    public const int UnassignedId = int.MinValue;

    /// <summary>Assigned by the client when it sends a request, and carried back by the response.</summary>
    public int operationId = UnassignedId;

    /// <summary>A <see cref="RelayOperationCode"/> for requests and responses, a <see cref="RelayEventCode"/> for events.</summary>
    public abstract int Code { get; }

    /// <summary>Throws if the message cannot be encoded: the empty text would be a valid message with every member zero.</summary>
    public static string Serialize(OperationBase message)
    {
        using var body = new MemoryStream();
        Serializer.NonGeneric.Serialize(body, message);
        return Convert.ToBase64String(body.GetBuffer(), 0, (int)body.Length);
    }

    /// <summary><c>null</c> if the text is not an encoded <typeparamref name="T"/>.</summary>
    public static T? Deserialize<T>(string? text) where T : OperationBase => (T?)Deserialize(typeof(T), text);

    /// <summary><c>null</c> if the text is not an encoded message of that type.</summary>
    public static OperationBase? Deserialize(Type type, string? text)
    {
        if (text == null) return null;
        try
        {
            return (OperationBase)Serializer.NonGeneric.Deserialize(type, new MemoryStream(Convert.FromBase64String(text)));
        }
        catch (Exception)
        {
            // Malformed input surfaces as many exception types, including those thrown by the records' own setters.
            return null;
        }
    }

    /// <summary>Cuts an encoded message into its parts. The empty text gives one empty part.</summary>
    public static IEnumerable<(string Data, int Index, bool IsLast)> Split(string text)
    {
        int index = 0, start = 0;
        for (; text.Length - start > OperationMaxLength; start += OperationMaxLength) yield return (text.Substring(start, OperationMaxLength), index++, false);
        yield return (text[start..], index, true);
    }
}
