/*
 * Shares a gift, named by a player item ID, with a list of receivers and adds a text.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UserSendShareGiftRequest : RequestBase
{
    [ProtoMember(10)] public string? content;
    [ProtoMember(20)] public string? playerItemID;
    [ProtoMember(30)] public List<string>? receiverKeys;

    public UserSendShareGiftRequest() { }

    /// <summary>
    /// The text comes first, so callers that skip it must pass null or use named arguments.
    /// </summary>
    public UserSendShareGiftRequest(string? content, string? playerItemID = null, List<string>? receiverKeys = null)
    {
        this.content = content;
        this.playerItemID = playerItemID;
        this.receiverKeys = receiverKeys;
    }

    public override int Code => (int)RelayOperationCode.UserSendShareGiftOperation;
}
