/*
 * Looks up a match by tier and index in the named run and answers with its game and replay entry.
 * Missing runs first with MissingReplay, so that a computer battle's replay can be prepared before
 * Handle reads it.
 */
namespace ZarnGame.Server;

/// <summary>The game of a match with its replay. The response stays empty for a match without a battle.</summary>
public sealed class KnockoutGetDetailAndReplayHandler : RequestHandler<KnockoutGetDetailAndReplayRequest, KnockoutGetDetailAndReplayResponse>
{
    protected override Preparation? Missing(KnockoutGetDetailAndReplayRequest request, Account sender) =>
        Get<KnockoutSeasons>().MissingForFight(request.seasonKey, request.tier, request.gameIndex, Get<KnockoutComputerBattles>().MissingReplay);

    protected override GameOPResultCode Handle(KnockoutGetDetailAndReplayRequest request, KnockoutGetDetailAndReplayResponse response, Account sender)
    {
        if (Get<KnockoutSeasons>().Current(request.seasonKey) is not { } season
            || season.Bracket.getFight(request.tier, request.gameIndex) is not { } fight) return GameOPResultCode.KnockOut_Queue_FightDataError;

        // Without a stored game the detail is null, and the replay is asked for with key -1.
        response.fightDetail = season.Games.GetValueOrDefault(fight.key);
        response.simpleReplay = Get<ReplayStore>().EntryFor(sender.Key, response.fightDetail?.battleRecordKey ?? -1);
        return GameOPResultCode.Success;
    }
}
