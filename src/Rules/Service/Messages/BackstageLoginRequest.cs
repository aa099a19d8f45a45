/*
 * Carries the login data for a backstage login, and may be handled before the sender is fully
 * logged in.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BackstageLoginRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    public BackstageLoginRequest() { }

    /// <summary>
    /// Null is replaced by an empty LoginData.
    /// </summary>
    public BackstageLoginRequest(LoginData? loginData) => this.loginData = loginData ?? new LoginData();

    public override int Code => (int)RelayOperationCode.BackstageLoginOperation;
    public override bool HandleEventWhenNotFullLogin => true;
    public override bool HandleRequestInServant => true;
}
