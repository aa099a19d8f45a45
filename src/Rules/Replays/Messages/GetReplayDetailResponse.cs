/*
 * Reply to GetReplayDetailRequest: a result, the replay if there is one, and optional rows on the
 * event, boss fight or territory stage.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetReplayDetailResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public CompleteBattleReplay? replay;
    /// <summary>
    /// Not derived from the replay: a caller that passes a replay must set this flag too, or it
    /// stays false.
    /// </summary>
    [ProtoMember(30)] public bool hasReplay;
    [ProtoMember(40)] public SingleBattleMainDBEntity? singleBattleEvent;
    [ProtoMember(50)] public UnionBossFightStageDBEntity? unionBossFight;
    /// <summary>
    /// Has no constructor parameter, so it must be assigned after construction.
    /// </summary>
    [ProtoMember(60)] public TerritoryStageDBEntity? territoryStage;

    public GetReplayDetailResponse() { }

    public GetReplayDetailResponse(
        GameOPResultCode result,
        CompleteBattleReplay? replay = null,
        bool hasReplay = false,
        SingleBattleMainDBEntity? singleBattleEvent = null,
        UnionBossFightStageDBEntity? unionBossFight = null)
    {
        Result = result;
        this.replay = replay;
        this.hasReplay = hasReplay;
        this.singleBattleEvent = singleBattleEvent;
        this.unionBossFight = unionBossFight;
    }

    public override int Code => (int)RelayOperationCode.GetReplayDetailOperation;
}
