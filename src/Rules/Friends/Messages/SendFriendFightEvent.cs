/*
 * Carries a friend's fight invitation, with the inviter's small data, a room ID and the fair-fight
 * flag.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendFriendFightEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public SmallPlayerData? inviterSmallData;
    [ProtoMember(30)] public int inviteRoomID;
    [ProtoMember(40)] public bool fightFair;

    public SendFriendFightEvent() { }

    /// <summary>
    /// Whatever is left out becomes null, 0 or false, and the receiver can't tell an omitted 0 or
    /// false from a given one.
    /// </summary>
    public SendFriendFightEvent(GameOPResultCode result, SmallPlayerData? inviterSmallData = null, int inviteRoomID = 0, bool fightFair = false)
    {
        Result = result;
        this.inviterSmallData = inviterSmallData;
        this.inviteRoomID = inviteRoomID;
        this.fightFair = fightFair;
    }

    public override int Code => (int)RelayEventCode.SendFriendFightEvent;
}
