/*
 * Asks for account data by userSNID; it needs a complete login, and a reconnect resends it until
 * it is answered.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetPreviusBindingAccountDataRequest : RequestBase
{
    [ProtoMember(10)] public string? userSNID;

    public GetPreviusBindingAccountDataRequest() { }

    public GetPreviusBindingAccountDataRequest(string? userSNID) => this.userSNID = userSNID;

    public override int Code => (int)RelayOperationCode.GetPreviusBindingAccountDataOperation;
}
