/*
 * Asks for a registration with the given login data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RegisterRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    public RegisterRequest() { }

    /// <summary>
    /// Null becomes an empty LoginData, unlike in the constructor above.
    /// </summary>
    public RegisterRequest(LoginData? loginData) => this.loginData = loginData ?? new LoginData();

    public override int Code => (int)RelayOperationCode.RegisterOperation;
}
