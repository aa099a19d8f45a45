/*
 * Answers SendInvitationMailRewardRequest with a result code only; the mail has its own field in
 * SendInvitationMailRewardEvent.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendInvitationMailRewardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SendInvitationMailRewardResponse() { }

    public SendInvitationMailRewardResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SendInvitationCodeReward;
}
