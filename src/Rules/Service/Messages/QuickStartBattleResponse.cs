/*
 * Reports the outcome of a quick battle start as a result code, without any details of the room.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class QuickStartBattleResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public QuickStartBattleResponse() { }

    public QuickStartBattleResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.QuickStartBattleOperation;
}
