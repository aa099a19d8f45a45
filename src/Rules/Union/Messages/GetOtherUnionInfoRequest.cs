/*
 * Asks about several unions at once: despite its singular name, unionKey is a list, and may be
 * null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOtherUnionInfoRequest : RequestBase
{
    [ProtoMember(10)] public List<int>? unionKey;

    public GetOtherUnionInfoRequest() { }

    public GetOtherUnionInfoRequest(List<int>? unionKey) => this.unionKey = unionKey;

    public override int Code => (int)RelayOperationCode.GetOtherUnionInfoOperation;
}
