/*
 * Submits an invitation code, which InputInvitationCodeResponse answers under the same operation
 * code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class InputInvitationCodeRequest : RequestBase
{
    [ProtoMember(10)] public string? invitationCode;

    /// <summary>
    /// Must be declared, because the other constructor suppresses the implicit one that
    /// protobuf-net needs.
    /// </summary>
    public InputInvitationCodeRequest() { }

    public InputInvitationCodeRequest(string? invitationCode) => this.invitationCode = invitationCode;

    public override int Code => (int)RelayOperationCode.InputInvitationCodeOperation;
}
