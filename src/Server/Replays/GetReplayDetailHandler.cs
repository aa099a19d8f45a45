/*
 * Opens one replay. Header, players and cards come from ReplayTable, and the large playback part
 * is read from ReplayBodyTable only if the client wants it. A view is counted on the way if the
 * replay has the present version.
 */
namespace ZarnGame.Server;

public sealed class GetReplayDetailHandler : RequestHandler<GetReplayDetailRequest, GetReplayDetailResponse>
{
    protected override GameOPResultCode Handle(GetReplayDetailRequest request, GetReplayDetailResponse response, Account sender)
    {
        var key = request.replayRecordKey;
        if (Get<ReplayTable>().Find(key) is not { } stored) return GameOPResultCode.ReplayNotFound;
        // No client plays a battle of other rules.
        if (stored.recordBase.version == GameContent.Version.fullIntVersion) CountView(stored.recordBase, sender);

        response.replay = new CompleteBattleReplay { recordBase = stored.recordBase, players = stored.players, cardDatas = stored.cards };
        // A missing body is no error: the answer then holds the light part and hasReplay isn't
        // set.
        if (request.needFullReplay && Get<ReplayBodyTable>().Peek(key) is { } body)
        {
            response.hasReplay = true;
            response.replay.piaList = body.Inputs;
            response.singleBattleEvent = body.SingleBattleEvent;
            response.unionBossFight = body.UnionBossFight;
            response.territoryStage = body.TerritoryStage;
        }
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// The replay counts each viewer once, by their mark, while the viewer's own total rises every
    /// time: three openings add 1 to views and 3 to totalReplayView.
    /// </summary>
    private void CountView(BattleRecordDBEntity header, Account viewer)
    {
        var mark = Get<ReplayMarkTable>().Open(viewer.Key, header.key);
        if (!mark.HasWatched) header.views++;
        mark.HasWatched = true;
        viewer.Player.totalReplayView++;
    }
}
