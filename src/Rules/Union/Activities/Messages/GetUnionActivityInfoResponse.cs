/*
 * Answers GetUnionActivityInfoRequest for both of its types, so it joins the members for
 * information with those for a reward. The result code, the type and the key come first, and the
 * rest is optional. A reader has to expect null in whatever the sender didn't pass.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionActivityInfoResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public GetUnionActivityInfoType type;
    [ProtoMember(30)] public int activityKey;
    /// <summary>
    /// The numbers, not the names, identify the members in the serialized data. Renumbering one
    /// would make a peer with the old number lose or misread it.
    /// </summary>
    [ProtoMember(310)] public Dictionary<EUnionActivityType, UnionActivityDBEntity>? currentActivty;
    [ProtoMember(315)] public UnionActivityDBEntity? targetActivity;
    [ProtoMember(320)] public ShoppingActivityDBEntity? shoppingData;
    [ProtoMember(340)] public Dictionary<EUnionActivityType, List<int>>? historyActivtyTable;
    [ProtoMember(510)] public FinalRewardData? finalReward;
    [ProtoMember(520)] public List<ChestDBEntity>? chests;
    [ProtoMember(530)] public UnionActivityLeaderboardRewardDBEntity? leaderboardDB;

    public GetUnionActivityInfoResponse() { }

    /// <summary>
    /// Built from a result code alone, the response has the type GetInfo, because that is the zero
    /// value. Pass the type as well if the reader must tell a refused GetReward from it.
    /// </summary>
    public GetUnionActivityInfoResponse(
        GameOPResultCode resultCode,
        GetUnionActivityInfoType type = default,
        int activityKey = 0,
        Dictionary<EUnionActivityType, UnionActivityDBEntity>? currentActivty = null,
        UnionActivityDBEntity? targetActivity = null,
        ShoppingActivityDBEntity? shoppingData = null,
        Dictionary<EUnionActivityType, List<int>>? historyActivtyTable = null,
        FinalRewardData? finalReward = null,
        List<ChestDBEntity>? chests = null,
        UnionActivityLeaderboardRewardDBEntity? leaderboardDB = null)
    {
        this.resultCode = resultCode;
        this.type = type;
        this.activityKey = activityKey;
        this.currentActivty = currentActivty;
        this.targetActivity = targetActivity;
        this.shoppingData = shoppingData;
        this.historyActivtyTable = historyActivtyTable;
        this.finalReward = finalReward;
        this.chests = chests;
        this.leaderboardDB = leaderboardDB;
    }

    public override int Code => (int)RelayOperationCode.GetUnionActivityInfo;
}
