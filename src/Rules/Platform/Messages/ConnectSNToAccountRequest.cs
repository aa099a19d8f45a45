/*
 * Sends login data to connect to an account; the server accepts it before the login is complete,
 * so a reconnect does not resend it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ConnectSNToAccountRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    public ConnectSNToAccountRequest() { }

    public ConnectSNToAccountRequest(LoginData? loginData) => this.loginData = loginData;

    public override int Code => (int)RelayOperationCode.ConnectSNToAccountOperation;
    public override bool HandleEventWhenNotFullLogin => true;
}
