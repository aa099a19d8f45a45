/*
 * Carries login data to a room server, whose answer has the same code; EndsWithConnection is true,
 * so a reconnect does not resend it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The login at a room server.</summary>
[ProtoContract]
public sealed class LoginServantRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    public LoginServantRequest() { }

    /// <summary>
    /// Null becomes an empty LoginData.
    /// </summary>
    public LoginServantRequest(LoginData? loginData) => this.loginData = loginData ?? new LoginData();

    public override int Code => (int)RelayOperationCode.LoginServantOperation;
    public override bool HandleRequestInServant => true;
}
