/*
 * Sends the login data to bind; the server takes it only after a complete login, and a reconnect
 * resends it until it is answered.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BindingWithSocialNetRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? bindingData;

    public BindingWithSocialNetRequest() { }

    public BindingWithSocialNetRequest(LoginData? bindingData) => this.bindingData = bindingData;

    public override int Code => (int)RelayOperationCode.BindingWithSocialNetOperation;
}
