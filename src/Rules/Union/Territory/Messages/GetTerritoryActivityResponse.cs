/*
 * Answers the territory activity request with a result code and the event data. The data is null
 * when the sender gives only the code, so a reader tests it first.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryActivityResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode resultCode;
    [ProtoMember(2)] public UnionActivity_TerritoryEventData? territoryEventData;

    public GetTerritoryActivityResponse() { }

    public GetTerritoryActivityResponse(GameOPResultCode resultCode, UnionActivity_TerritoryEventData? territoryEventData = null)
    {
        this.resultCode = resultCode;
        this.territoryEventData = territoryEventData;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryActivityOperation;
}
