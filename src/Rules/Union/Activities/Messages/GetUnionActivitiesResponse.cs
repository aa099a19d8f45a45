/*
 * Answers GetUnionActivitiesRequest with two tables keyed by the type of activity, and has a
 * queryHistory flag like the request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionActivitiesResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode resultCode;
    /// <summary>
    /// Holds one activity for a type, whereas the history below has a list of numbers for it.
    /// </summary>
    [ProtoMember(2)] public Dictionary<EUnionActivityType, UnionActivityDBEntity>? currentActivities;
    [ProtoMember(3)] public Dictionary<EUnionActivityType, List<int>>? historyActivities;
    [ProtoMember(4)] public bool queryHistory;

    public GetUnionActivitiesResponse() { }

    /// <summary>
    /// A refusal can be built from the result code alone; both tables are then null.
    /// </summary>
    public GetUnionActivitiesResponse(
        GameOPResultCode resultCode,
        Dictionary<EUnionActivityType, UnionActivityDBEntity>? currentActivities = null,
        Dictionary<EUnionActivityType, List<int>>? historyActivities = null,
        bool queryHistory = false)
    {
        this.resultCode = resultCode;
        this.currentActivities = currentActivities;
        this.historyActivities = historyActivities;
        this.queryHistory = queryHistory;
    }

    public override int Code => (int)RelayOperationCode.GetUnionActivitiesOperation;
}
