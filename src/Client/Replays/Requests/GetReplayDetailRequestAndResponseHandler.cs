/*
 * Requests one record and decides whether it can play. OnSuccess leaves quietly without a record,
 * refuses one of another version, counts the view, brings the cached list entry and the new one
 * into line, and starts the replay only while the player is in the lobby.
 */
namespace ZarnGame.Client;

/// <summary>Fetches a whole record and plays it.</summary>
public sealed class GetReplayDetailRequestAndResponseHandler(
    int replayRecordKey,
    bool needFullReplay = true,
    int singleBattleMainKey = -1,
    UnionReplayRequestData? unionReplayData = null,
    Action<GetReplayDetailResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetReplayDetailResponse>(callback)
{
    public TerritoryStageDBEntity? territoryStageDBEntity { get; init; }

    public override bool BlocksInput => true;

    public override void Send() => Send(new GetReplayDetailRequest(replayRecordKey, needFullReplay, singleBattleMainKey, unionReplayData));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(GetReplayDetailResponse response)
    {
        if (response.replay is not { } record) return;
        if (!record.recordBase.IsOfThisVersion())
        {
            ErrorHandle(GameOPResultCode.ReplayVersionNotMatch);
            return;
        }
        // Counted before the checks below, so a view counts even if no playback follows.
        Player.playerDBEntity!.totalReplayView++;
        var entry = record.GetSimpleReplay();
        if (ClientDataController.Instance.fromServerData.replayList.TryGetValue(record.recordBase.key, out var cached))
        {
            // The cached entry gets the fresh header, while the new entry takes over the like and
            // the type that the cache knows.
            cached.recordBase = record.recordBase;
            entry.liked = cached.liked;
            entry.replayType = cached.replayType;
        }
        // An accepted invitation may have begun a battle meanwhile.
        if (!response.hasReplay || BattleFlow.Instance.Place != PlayerPlace.Lobby) return;
        // The stage in the response comes first; the one set by the caller only fills a gap.
        ReplaySource source = new(record, entry, response.singleBattleEvent, response.unionBossFight, response.territoryStage ?? territoryStageDBEntity);
        if (!BattleBridgeController.Instance.StartReplay(source)) ErrorHandle(GameOPResultCode.ReplayDataError);
    }
}
