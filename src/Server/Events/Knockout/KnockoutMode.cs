/*
 * Joins the bracket to matchmaking and battle rooms. A search carries the place of a match as
 * three texts, which Admit checks with the referee. MakeEntry attaches a copy of that fight, and
 * Arrange passes the copy on to the room's setting. When a room opens or is abandoned, the copy's
 * place leads back to the stored fight, which is the one to change.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>One match of the bracket, at the mode's card levels. A search names it by season key, tier and game index.</summary>
public sealed class KnockoutMode() : BattleMode(EGameMode.KnockoutFairFight)
{
    public override bool IsPublic => true;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        var input = request.mmInputData!;
        if (PlaceOf(input.otherParams) is not var (seasonKey, tier, gameIndex)) return GameOPResultCode.KnockOut_Queue_DataError;
        if (Get<KnockoutSeasons>().Current(seasonKey) is not { } season) return GameOPResultCode.KnockOut_Queue_SeasonTimeError;

        // A place that parses may name no fight; CheckQueue refuses null, so the fight can be used
        // without a check after it.
        var fight = season.Bracket.getFight(tier, gameIndex);
        var result = Get<KnockoutReferee>().CheckQueue(season, fight, sender.Key);
        if (!result.IsGeneralSuccsess()) return result;

        // Accepts compares the texts themselves, so both searches need the same spelling: "07" is
        // read as 7 but doesn't equal "7".
        input.otherParams = fight!.GetSearchParams();
        // If nobody is queued any more when time runs out, the referee's WhoHasCome compares these
        // times; the default value means never queued.
        if (fight.leftPlayerKey == sender.Key) fight.leftWaitingTime = Now;
        else fight.rightWaitingTime = Now;
        return base.Admit(request, response, sender);
    }

    public override ZezMM_MatchingData MakeEntry(Account account, int deckKey, List<string> otherParams)
    {
        var entry = base.MakeEntry(account, deckKey, otherParams);
        var info = entry.playerInfo;
        info.playerCardsLevelTable =
            info.playerCardsLevelTable.ToDictionary(static card => card.Key, static card => KnockoutCards.LevelOf(card.Key, card.Value));
        // The run must be stored by now; Current, which Admit calls, sees to that.
        if (PlaceOf(otherParams) is var (seasonKey, tier, gameIndex))
            entry.KnockOutFightData = Serializer.DeepClone(Get<KnockoutSeasons>().Peek(seasonKey)!.Bracket.getFight(tier, gameIndex));
        return entry;
    }

    public override bool Accepts(ZezMM_MatchingData searcher, ZezMM_MatchingData other) => searcher.otherParams!.SequenceEqual(other.otherParams!);

    /// <summary>
    /// Against a person the searcher has to wait for that person's own search.
    /// </summary>
    public override bool FillsSeatsFor(Participant searcher) => Accounts.Peek(OpponentOf(searcher))!.IsComputer;

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated) => SeatComputer(OpponentOf(seated[0]));

    public Participant SeatComputer(string playerKey) => Get<ComputerPlayers>().Seat(Get<ComputerPlayers>().ProfileOf(playerKey)!, this);

    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        // Only the first participant's entry is read, so KnockoutComputerBattles sets the fight on
        // its first seat.
        var fight = setting.KnockOutFightData = participants[0].Entry.KnockOutFightData!;
        DrawBoardAndSeats(setting, participants, Get<KnockoutSeasons>().Peek(fight.seasonKey)!.Row.randomMapIDList);

        // Growth follows from the levels of the whole collection, so the lifted levels would favour whoever owns more cards.
        foreach (var participant in participants) participant.Entry.playerInfo.wrapperForGrowthLv = new();
    }

    /// <summary>
    /// The room id makes RoomOf find the battle, which bars further queueing. It stays after the
    /// room closes, and so tells WhoHasCome that there was a battle.
    /// </summary>
    public override void OnOpened(BattleRoom room)
    {
        var place = room.Setting.battleSetting.KnockOutFightData!;
        var season = Get<KnockoutSeasons>()[place.seasonKey];
        season.RoomIds[place.key] = room.Id;
        Get<KnockoutReferee>().MarkRunning(season.Bracket.getFight(place.tier, place.gameIndex)!);
    }

    /// <summary>
    /// The run may have been closed and removed meanwhile, and Reopen ignores a match that is
    /// already decided.
    /// </summary>
    public override void OnAbandoned(BattleRoom room)
    {
        var place = room.Setting.battleSetting.KnockOutFightData!;
        if (Get<KnockoutSeasons>().Find(place.seasonKey) is { } season) Get<KnockoutReferee>().Reopen(season.Bracket.getFight(place.tier, place.gameIndex)!);
    }

    private static string OpponentOf(Participant player) => player.Entry.KnockOutFightData!.GetPlayerKeys().Find(key => key != player.Key)!;

    private static (int SeasonKey, int Tier, int GameIndex)? PlaceOf(List<string>? texts) =>
        texts is [var first, var second, var third]
        && int.TryParse(first, out int seasonKey) && int.TryParse(second, out int tier) && int.TryParse(third, out int gameIndex)
            ? (seasonKey, tier, gameIndex)
            : null;
}
