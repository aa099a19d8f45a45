/*
 * Answers an EnterInvitationCodeRequest with a result and, optionally, the id of the code's owner,
 * which is null when only a result is given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterInvitationCodeResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public string? codeOwnerID;

    public EnterInvitationCodeResponse() { }

    public EnterInvitationCodeResponse(GameOPResultCode result, string? codeOwnerID = null)
    {
        Result = result;
        this.codeOwnerID = codeOwnerID;
    }

    public override int Code => (int)RelayOperationCode.EnterInvitationCodeOperation;
}
