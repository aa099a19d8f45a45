/*
 * Reports the outcome of starting an AI test battle as a result code, without any details of the
 * battle.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class QuickStartTestAIBattleResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public QuickStartTestAIBattleResponse() { }

    public QuickStartTestAIBattleResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.QuickStartTestAIBattleOperation;
}
