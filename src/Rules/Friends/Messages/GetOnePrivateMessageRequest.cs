/*
 * Asks for part of the private chat with one player, giving a player key, an index and a message
 * count.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOnePrivateMessageRequest : RequestBase
{
    [ProtoMember(10)] public string? requirePlayerKey;
    [ProtoMember(20)] public int nowEndIndex;
    [ProtoMember(30)] public int numberOfMessageToGet;

    public GetOnePrivateMessageRequest() { }

    /// <summary>
    /// Both numbers default to 0, which protobuf-net leaves off the wire and the reader gets back
    /// as 0.
    /// </summary>
    public GetOnePrivateMessageRequest(string? requirePlayerKey, int nowEndIndex = 0, int numberOfMessageToGet = 0)
    {
        this.requirePlayerKey = requirePlayerKey;
        this.nowEndIndex = nowEndIndex;
        this.numberOfMessageToGet = numberOfMessageToGet;
    }

    public override int Code => (int)RelayOperationCode.GetOnePrivateMessageOperation;
}
