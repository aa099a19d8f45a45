/*
 * Finds the match in the named run and reports its status, whether the sender may queue for it and
 * whether they may watch. Missing uses MissingRoom first, so that the room of a computer battle
 * can be prepared before the referee is asked for it.
 */
namespace ZarnGame.Server;

/// <summary>Says whether the sender may fight a match or watch it. Both verdicts are in the response, which is no refusal if the match exists.</summary>
public sealed class TryEnterKnockoutBattleHandler : RequestHandler<TryEnterKnockoutBattleRequest, TryEnterKnockoutBattleResponse>
{
    protected override Preparation? Missing(TryEnterKnockoutBattleRequest request, Account sender) =>
        Get<KnockoutSeasons>().MissingForFight(request.seasonKey, request.tier, request.gameIndex, Get<KnockoutComputerBattles>().MissingRoom);

    protected override GameOPResultCode Handle(TryEnterKnockoutBattleRequest request, TryEnterKnockoutBattleResponse response, Account sender)
    {
        // If the run or the match is not found, the same code goes into both verdicts and is also
        // returned as the refusal.
        if (Get<KnockoutSeasons>().Current(request.seasonKey) is not { } season)
            return response.selfQueueCheck = response.watchCheck = GameOPResultCode.KnockOut_Queue_SeasonTimeError;
        if (season.Bracket.getFight(request.tier, request.gameIndex) is not { } fight)
            return response.selfQueueCheck = response.watchCheck = GameOPResultCode.KnockOut_Queue_FightDataError;

        var referee = Get<KnockoutReferee>();
        response.fight = fight;
        response.fightStatus = season.Bracket.GetFightStatus(fight.tier, Now);
        response.hasPlayer = fight.isPlayerInThisFight(sender.Key);
        response.selfQueueCheck = referee.CheckQueue(season, fight, sender.Key);
        // A player of the match gets no room setting here, so their watch verdict is a refusal
        // even while the room exists. For others the verdict depends on whether the referee has a
        // room.
        response.roomSetting = response.hasPlayer ? null : referee.RoomOf(season, fight)?.SettingForWatchers();
        response.watchCheck = response.roomSetting == null ? GameOPResultCode.BattleRoom_CannotInspect : GameOPResultCode.Success;
        return GameOPResultCode.Success;
    }
}
