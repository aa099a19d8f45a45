/*
 * Answers GetNewSharedUnionGiftRequest with a result code; its field is spelled result in lower
 * case, unlike most responses here.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetNewSharedUnionGiftResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public GetNewSharedUnionGiftResponse() { }

    public GetNewSharedUnionGiftResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.GetNewSharedUnionGiftOperation;
}
