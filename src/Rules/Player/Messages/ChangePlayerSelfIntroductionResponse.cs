/*
 * Reports how the change of the introduction went, under the same operation code as
 * ChangePlayerSelfIntroductionRequest, with the result code as its only field.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerSelfIntroductionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ChangePlayerSelfIntroductionResponse() { }

    public ChangePlayerSelfIntroductionResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ChangePlayerSelfIntroductionOperation;
}
