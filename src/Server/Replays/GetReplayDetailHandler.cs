namespace ZarnGame;

public sealed class GetReplayDetailHandler : RequestHandler<GetReplayDetailRequest, GetReplayDetailResponse>
{
    protected override GameOPResultCode Handle(GetReplayDetailRequest request, GetReplayDetailResponse response, Account sender)
    {
        int key = request.replayRecordKey;
        if (Get<ReplayTable>().Find(key) is not { } stored)
            return GameOPResultCode.ReplayNotFound;
        // The client can't play a record of another version.
        if (stored.recordBase.version == new APKVersion(sender.Player.lastGameVersion).fullIntVersion)
        {
            var mark = Get<ReplayMarkTable>().Open(sender.Key, key);
            if (!mark.HasWatched)
                stored.recordBase.views++;
            mark.HasWatched = true;
            sender.Player.totalReplayView++;
        }

        response.replay = new CompleteBattleReplay { recordBase = stored.recordBase, players = stored.players, cardDatas = stored.cards };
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
}
