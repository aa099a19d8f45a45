/*
 * Reports the outcome of a layout purchase or change, under the same operation Code as its
 * request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EditPlayerDecoDeckResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public EditPlayerDecoDeckResponse() { }

    public EditPlayerDecoDeckResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.EditPlayerDecoDeckOperation;
}
