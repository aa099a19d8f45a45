/*
 * Reports whether combining pieces succeeded, as a result code under the same operation Code as
 * the request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DecoPieceCombineResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public DecoPieceCombineResponse() { }

    public DecoPieceCombineResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.DecoPieceCombineOperation;
}
