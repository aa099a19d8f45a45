/*
 * Sends the invitation code that a player entered; EnterInvitationCodeResponse answers it under
 * the same operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterInvitationCodeRequest : RequestBase
{
    [ProtoMember(10)] public string? invitationCode;

    public EnterInvitationCodeRequest() { }

    public EnterInvitationCodeRequest(string? invitationCode) => this.invitationCode = invitationCode;

    public override int Code => (int)RelayOperationCode.EnterInvitationCodeOperation;
}
