namespace ZarnGame;

/// <summary>Says whether the sender may fight a match or watch it. Both verdicts are in the response, which is no refusal if the match exists.</summary>
public sealed class TryEnterKnockoutBattleHandler : ConnectionRequestHandler<TryEnterKnockoutBattleRequest, TryEnterKnockoutBattleResponse>
{
    protected override GameOPResultCode? Handle(TryEnterKnockoutBattleRequest request, Reply<TryEnterKnockoutBattleResponse> reply)
    {
        string playerKey = reply.Sender.Key;
        var season = Get<KnockoutSeasons>().Current(request.seasonKey);
        var fight = season?.Bracket.getFight(request.tier, request.gameIndex);
        var preparation = fight == null ? null : Get<KnockoutComputerBattles>().MissingRoom(season!, fight);
        return reply.SendAfter(preparation, () => Answer(request, reply.Response, playerKey));
    }

    private GameOPResultCode Answer(TryEnterKnockoutBattleRequest request, TryEnterKnockoutBattleResponse response, string playerKey)
    {
        if (Get<KnockoutSeasons>().Current(request.seasonKey) is not { } season)
            return response.selfQueueCheck = response.watchCheck = GameOPResultCode.KnockOut_Queue_SeasonTimeError;
        if (season.Bracket.getFight(request.tier, request.gameIndex) is not { } fight)
            return response.selfQueueCheck = response.watchCheck = GameOPResultCode.KnockOut_Queue_FightDataError;

        var referee = Get<KnockoutReferee>();
        (response.fight, response.fightStatus) = (fight, season.Bracket.GetFightStatus(fight.tier, Now));
        (response.hasPlayer, response.selfQueueCheck) = (fight.isPlayerInThisFight(playerKey), referee.CheckQueue(season, fight, playerKey));
        response.roomSetting = response.hasPlayer ? null : referee.RoomOf(season, fight)?.SettingForWatchers();
        response.watchCheck = response.roomSetting == null ? GameOPResultCode.BattleRoom_CannotInspect : GameOPResultCode.Success;
        return GameOPResultCode.Success;
    }
}
