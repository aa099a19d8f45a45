/*
 * Asks for a player's whole data; GetAllPlayerDataResponse answers under the same operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAllPlayerDataRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    /// <summary>
    /// For protobuf-net, which creates the object before filling it; loginData is null until then.
    /// </summary>
    public GetAllPlayerDataRequest() { }

    public GetAllPlayerDataRequest(LoginData? loginData) => this.loginData = loginData ?? new LoginData();

    public override int Code => (int)RelayOperationCode.GetAllDataOperation;
    public override bool HandleEventWhenNotFullLogin => true;
    public override bool HandleRequestInServant => true;
}
