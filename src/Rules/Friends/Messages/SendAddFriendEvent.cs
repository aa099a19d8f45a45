/*
 * Notifies a client about an add-friend request, with a result code and the small data of one
 * player.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendAddFriendEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public SmallPlayerData? NewFriendSmallPlayerData;

    public SendAddFriendEvent() { }

    /// <summary>
    /// The player data is null if only a result is given.
    /// </summary>
    public SendAddFriendEvent(GameOPResultCode result, SmallPlayerData? newFriendSmallPlayerData = null)
    {
        Result = result;
        NewFriendSmallPlayerData = newFriendSmallPlayerData;
    }

    public override int Code => (int)RelayEventCode.SendAddFriendEvent;
}
