/*
 * Answers a PlayerLeaveBattleRoomRequest with a result code alone; PlayerLeaveGameEvent is the
 * message that names a leaving player.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerLeaveBattleRoomResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public PlayerLeaveBattleRoomResponse() { }

    public PlayerLeaveBattleRoomResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.PlayerLeaveBattleRoomOperation;
}
