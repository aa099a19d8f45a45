/*
 * Carries the answer to a friend's fight invitation, which is identified by its waiting room.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReplyFriendFightInviteRequest : RequestBase
{
    [ProtoMember(10)] public int waitingRoomID;
    /// <summary>
    /// Defaults to false, both in the constructor and when the field is missing from the wire.
    /// </summary>
    [ProtoMember(20)] public bool AccectOrRefuse;

    public ReplyFriendFightInviteRequest() { }

    public ReplyFriendFightInviteRequest(int waitingRoomID, bool accectOrRefuse = false)
    {
        this.waitingRoomID = waitingRoomID;
        AccectOrRefuse = accectOrRefuse;
    }

    public override int Code => (int)RelayOperationCode.ReplyFriendFightInviteOperation;
}
