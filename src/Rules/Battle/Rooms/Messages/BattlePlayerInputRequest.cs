/*
 * Carries one player's battle input to the room given by roomId, and is marked for handling in the
 * servant. BattlePlayerInputResponse answers under the same operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BattlePlayerInputRequest : RequestBase
{
    [ProtoMember(10)] public int roomId;
    [ProtoMember(20)] public string? playerId;
    [ProtoMember(30)] public PlayerInputActionBase? action;

    /// <summary>
    /// protobuf-net creates the message through this constructor before it fills the members.
    /// </summary>
    public BattlePlayerInputRequest() { }

    public BattlePlayerInputRequest(int roomId, string? playerId = null, PlayerInputActionBase? action = null)
    {
        this.roomId = roomId;
        this.playerId = playerId;
        this.action = action;
    }

    public override int Code => (int)RelayOperationCode.BattlePlayerInputOperation;
    public override bool HandleRequestInServant => true;
}
