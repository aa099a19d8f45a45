/*
 * Asks for pieces to be combined into decorations. Left at its default of 0, combineNum is refused
 * by DecoPieceCombineGOP, which needs at least 1.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DecoPieceCombineRequest : RequestBase
{
    [ProtoMember(10)] public string? decoID;
    [ProtoMember(20)] public int combineNum;

    public DecoPieceCombineRequest() { }

    public DecoPieceCombineRequest(string? decoID, int combineNum = 0)
    {
        this.decoID = decoID;
        this.combineNum = combineNum;
    }

    public override int Code => (int)RelayOperationCode.DecoPieceCombineOperation;
}
