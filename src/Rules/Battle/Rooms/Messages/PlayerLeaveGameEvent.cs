/*
 * Reports that a player has left, with a result code and the player's ID, which is a string here
 * and null if not given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerLeaveGameEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public string? leavePlayerID;

    public PlayerLeaveGameEvent() { }

    public PlayerLeaveGameEvent(GameOPResultCode resultCode, string? leavePlayerID = null)
    {
        this.resultCode = resultCode;
        this.leavePlayerID = leavePlayerID;
    }

    public override int Code => (int)RelayEventCode.PlayerLeaveGameEvent;
}
