/*
 * Event for the waiting room of a friend fight, with a result, the opponents' names, the fightFair
 * flag and the room's id. The names are null unless given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FriendFightWaitingRoomEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<string>? opponentNameList;
    [ProtoMember(30)] public bool fightFair;
    /// <summary>
    /// Stays -1 until a room id is given, whichever constructor is used.
    /// </summary>
    [ProtoMember(40)] public int friendRoomId = -1;

    public FriendFightWaitingRoomEvent() { }

    public FriendFightWaitingRoomEvent(GameOPResultCode result, List<string>? opponentNameList = null, bool fightFair = false, int friendRoomId = -1)
    {
        Result = result;
        this.opponentNameList = opponentNameList;
        this.fightFair = fightFair;
        this.friendRoomId = friendRoomId;
    }

    public override int Code => (int)RelayEventCode.FriendFightWaitingRoomEvent;
}
