/*
 * Sends the wanted union as a UnionDBEntity; the type allows null, so a receiver must test before
 * reading.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CreateUnionRequest : RequestBase
{
    [ProtoMember(10)] public UnionDBEntity? unionDBData;

    public CreateUnionRequest() { }

    public CreateUnionRequest(UnionDBEntity? unionDBData) => this.unionDBData = unionDBData;

    public override int Code => (int)RelayOperationCode.CreateUnionOperation;
}
