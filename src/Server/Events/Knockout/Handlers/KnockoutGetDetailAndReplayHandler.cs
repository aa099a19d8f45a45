namespace ZarnGame;

/// <summary>The game of a match with its replay. The response stays empty for a match without a battle.</summary>
public sealed class KnockoutGetDetailAndReplayHandler : ConnectionRequestHandler<KnockoutGetDetailAndReplayRequest, KnockoutGetDetailAndReplayResponse>
{
    protected override GameOPResultCode? Handle(KnockoutGetDetailAndReplayRequest request, Reply<KnockoutGetDetailAndReplayResponse> reply)
    {
        var seasons = Get<KnockoutSeasons>();
        if (seasons.Current(request.seasonKey) is not { } season || season.Bracket.getFight(request.tier, request.gameIndex) is not { } fight)
            return GameOPResultCode.KnockOut_Queue_FightDataError;

        var (playerKey, fightKey) = (reply.Sender.Key, fight.key);
        return reply.SendAfter(Get<KnockoutComputerBattles>().MissingReplay(season, fight), () =>
        {
            var game = reply.Response.fightDetail = seasons.Peek(request.seasonKey)?.Games.GetValueOrDefault(fightKey);
            reply.Response.simpleReplay = Get<ReplayStore>().EntryFor(playerKey, game?.battleRecordKey ?? -1);
            return GameOPResultCode.Success;
        });
    }
}
