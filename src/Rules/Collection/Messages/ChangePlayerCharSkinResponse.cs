/*
 * Reports the outcome of a character skin change as a result code alone, under the same operation
 * code as the request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerCharSkinResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ChangePlayerCharSkinResponse() { }

    public ChangePlayerCharSkinResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ChangePlayerCharSkinOperation;
}
