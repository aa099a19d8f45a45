/*
 * Answers ChangeTitleRequest with a result code; neither the target nor the new title is sent
 * back.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangeTitleResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ChangeTitleResponse() { }

    public ChangeTitleResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ChangeTitleOperation;
}
