/*
 * Invites an AI friend by ID and name, the same pair that SendAddAIFriendGOP adds to
 * pendingAIFriend.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendAddAIFriendRequest : RequestBase
{
    [ProtoMember(10)] public string? aiID;
    [ProtoMember(20)] public string? aiName;

    public SendAddAIFriendRequest() { }

    public SendAddAIFriendRequest(string? aiID, string? aiName = null)
    {
        this.aiID = aiID;
        this.aiName = aiName;
    }

    public override int Code => (int)RelayOperationCode.SendAddAIFriendOperation;
}
