/*
 * Asks for the short data of several players at once by their keys;
 * GetOtherPlayerSmallDataResponse returns the table.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOtherPlayerSmallDataRequest : RequestBase
{
    [ProtoMember(10)] public List<string>? playerKeys;

    public GetOtherPlayerSmallDataRequest() { }

    public GetOtherPlayerSmallDataRequest(List<string>? playerKeys) => this.playerKeys = playerKeys;

    public override int Code => (int)RelayOperationCode.GetOtherPlayerSmallDataOperation;
}
