/*
 * Asks to leave the battle room. It names neither room nor player and holds just a dummy number.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerLeaveBattleRoomRequest : RequestBase
{
    [ProtoMember(10)] public int dummy;

    public PlayerLeaveBattleRoomRequest() { }

    public PlayerLeaveBattleRoomRequest(int dummy) => this.dummy = dummy;

    public override int Code => (int)RelayOperationCode.PlayerLeaveBattleRoomOperation;
}
