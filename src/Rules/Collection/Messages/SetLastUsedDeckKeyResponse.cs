/*
 * Reports the outcome of recording the last used deck as a result code, without repeating battle
 * kind or key.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SetLastUsedDeckKeyResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SetLastUsedDeckKeyResponse() { }

    public SetLastUsedDeckKeyResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SetLastUsedDeckKeyOperation;
}
