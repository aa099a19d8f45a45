/*
 * Asks to delete the friend named by FriendID; DeleteFriendResponse answers under the same
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeleteFriendRequest : RequestBase
{
    [ProtoMember(10)] public string? FriendID;

    public DeleteFriendRequest() { }

    public DeleteFriendRequest(string? friendID) => FriendID = friendID;

    public override int Code => (int)RelayOperationCode.DeleteFriendOperation;
}
