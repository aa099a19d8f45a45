/*
 * Asks for a chest for a given arena level, without opening it or naming a type.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetChestRequest : RequestBase
{
    [ProtoMember(20)] public int arenaLv;

    public GetChestRequest() { }

    public GetChestRequest(int arenaLv) => this.arenaLv = arenaLv;

    public override int Code => (int)RelayOperationCode.GetChestOperation;
}
