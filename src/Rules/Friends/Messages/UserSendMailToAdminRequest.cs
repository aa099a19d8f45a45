/*
 * Sends a text from a user to the admins, with no title or receiver list, unlike SendMailRequest.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UserSendMailToAdminRequest : RequestBase
{
    [ProtoMember(10)] public string? content;

    public UserSendMailToAdminRequest() { }

    public UserSendMailToAdminRequest(string? content) => this.content = content;

    public override int Code => (int)RelayOperationCode.UserSendMailToAdminOperation;
}
