/*
 * Answers a BattlePlayerInputRequest with a result code alone; the accepted input itself travels
 * in BattlePlayerInputEvent.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BattlePlayerInputResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public BattlePlayerInputResponse() { }

    public BattlePlayerInputResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.BattlePlayerInputOperation;
}
