/*
 * Announces a rejected friend invitation, with a result code and the ID of a player.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RejectFriendInviteEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public string? rejectPlayerID;

    public RejectFriendInviteEvent() { }

    /// <summary>
    /// The ID is null if only a result is passed.
    /// </summary>
    public RejectFriendInviteEvent(GameOPResultCode result, string? rejectPlayerID = null)
    {
        Result = result;
        this.rejectPlayerID = rejectPlayerID;
    }

    public override int Code => (int)RelayEventCode.RejectFriendInviteEvent;
}
