/*
 * Carries the login data to the server, which accepts it before the login is complete;
 * EndsWithConnection is therefore true and a reconnect does not resend it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LogInRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    public LogInRequest() { }

    public LogInRequest(LoginData? loginData) => this.loginData = loginData ?? new LoginData();

    public override int Code => (int)RelayOperationCode.LogInOperation;
    public override bool HandleEventWhenNotFullLogin => true;
}
