using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// Plays a match of two computer accounts only when somebody wants to see it. A running one is played up to the present round and goes on in a
/// room, whose result counts. For one that has been decided by lot, battles are played until the same account wins, and that one is its replay.
/// </summary>
internal sealed class KnockoutComputerBattles : ServerService, IReplayList
{
    private const int LatestFirstRound = 3;
    private const int MostAttempts = 20;

    /// <summary>The lot may have favoured an account that hardly ever wins. After so many battles, its opponent begins with less life each time.</summary>
    private const int FairAttempts = 8;

    public EReplayListType ListType => EReplayListType.Knockout;

    private KnockoutReferee Referee => Get<KnockoutReferee>();

    /// <summary>Plays the match up to now and opens its room; <c>null</c> if it needs none.</summary>
    public Preparation? MissingRoom(KnockoutSeason season, KnockoutFightDBEntity fight)
    {
        if (!LacksRoom(season, fight)) return null;

        var (setting, seated) = Arrange(fight);
        var round = Math.Min(LatestFirstRound, 1 + (int)(Now - season.Bracket.GetFightTime(fight.tier).Start).TotalMinutes);
        return Preparation.OnPool($"room {fight.GetCombinedId()}", () => ComputerBattle.Play(setting, seated, round).Inputs, inputs =>
        {
            var place = setting.KnockOutFightData!;
            if (Get<KnockoutSeasons>().Current(place.seasonKey) is { } now && LacksRoom(now, now.Bracket.getFight(place.tier, place.gameIndex)!))
                Get<BattleRooms>().Open(setting, seated, inputs);
        });
    }

    /// <summary>Plays the match and stores its replay; <c>null</c> if it needs none.</summary>
    public Preparation? MissingReplay(KnockoutSeason season, KnockoutFightDBEntity fight)
    {
        if (season.Games.GetValueOrDefault(fight.key) is not { battleRecordKey: < 0 } game || season.RoomIds.ContainsKey(fight.key)) return null;

        var (setting, seated) = Arrange(fight);
        var (place, winner, end) = (setting.KnockOutFightData!, fight.GetWinnerKey(), game.finishTime);
        return Preparation.OnPool($"replay {fight.GetCombinedId()}", () => PlayUntilWonBy(winner, setting, seated, end), record =>
        {
            if (record != null && Get<KnockoutSeasons>().Find(place.seasonKey) is { } stored)
                stored.Games[place.key].battleRecordKey = Get<ReplayStore>().Add(record, setting);
        });
    }

    public Preparation? Missing(GetListReplaySetting query, Account viewer) => Get<KnockoutSeasons>().Current(query.otherParam) is { } season
        ? season.Bracket.getAllFightInOneTier(query.arenaLv).Values.Select(fight => MissingReplay(season, fight)).FirstOrDefault(static play => play != null)
        : null;

    public List<int> KeysFor(GetListReplaySetting query, Account viewer, int limit) => Get<KnockoutSeasons>().Peek(query.otherParam) is { } season
        ? [.. season.Bracket.getAllFightInOneTier(query.arenaLv).Values.Select(fight => season.Games.GetValueOrDefault(fight.key)?.battleRecordKey ?? -1)
            .Where(static key => key >= 0).Take(limit)]
        : [];

    private static CompleteBattleReplay? PlayUntilWonBy(string? winner, BattleSetting setting, List<Participant> seated, DateTime end)
    {
        for (var attempt = 0; attempt < MostAttempts; attempt++)
        {
            var battle = ComputerBattle.Play(attempt < FairAttempts ? setting : Favouring(winner, setting, attempt - FairAttempts + 1), seated);
            if (!battle.battleSetting.playerInfoList.Exists(info => info is { rank: 1, isTie: false } && info.playerAccountId == winner)) continue;

            battle.MoveEndTo(end);
            return ReplayStore.RecordOf(battle);
        }
        return null;
    }

    private static BattleSetting Favouring(string? winner, BattleSetting setting, int steps)
    {
        const int PercentPerStep = 8;
        setting = Serializer.DeepClone(setting);
        foreach (var info in setting.playerInfoList.Where(info => info.playerAccountId != winner)) info.lifeRatio -= steps * PercentPerStep;
        return setting;
    }

    private bool LacksRoom(KnockoutSeason season, KnockoutFightDBEntity fight) =>
        fight.battleStatus == EKnockoutBattleStatus.IsFighting && Referee.IsComputerMatch(fight) && Referee.RoomOf(season, fight) == null;

    private (BattleSetting Setting, List<Participant> Seated) Arrange(KnockoutFightDBEntity fight)
    {
        var mode = Get<KnockoutMode>();
        var seated = fight.GetPlayerKeys().ConvertAll(mode.SeatComputer);
        seated[0].Entry.KnockOutFightData = Serializer.DeepClone(fight);
        return (BattleRooms.MakeSetting(mode, seated), seated);
    }
}
