/*
 * Announces an accepted friend invitation, with the accepting player and a dictionary of friend
 * data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReplyFriendInviteEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public string? acceptPlayer;
    [ProtoMember(30)] public Dictionary<string, SmallPlayerData>? friendStatus;

    public ReplyFriendInviteEvent() { }

    public ReplyFriendInviteEvent(GameOPResultCode result, string? acceptPlayer = null, Dictionary<string, SmallPlayerData>? friendStatus = null)
    {
        Result = result;
        this.acceptPlayer = acceptPlayer;
        this.friendStatus = friendStatus;
    }

    /// <summary>
    /// The event code is PlayerAcceptFriendEvent, unlike the class name, so search for that name
    /// when tracing this message.
    /// </summary>
    public override int Code => (int)RelayEventCode.PlayerAcceptFriendEvent;
}
