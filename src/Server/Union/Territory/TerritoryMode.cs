/*
 * Matchmaking rules for the territory war. Admit lets a player search, Accepts pairs two
 * searchers, MakeOpponent seats a computer player when one is needed, and Arrange puts the stage
 * into the battle's settings. They all rest on StageOf, which reads the stage from the parameters,
 * or on UnionKeyOf.
 */
namespace ZarnGame.Server;

/// <summary>A duel for points on one stage of the territory war, against a member of another union. The parameters are the run's key and the stage's.</summary>
public sealed class TerritoryMode() : BattleMode(EGameMode.UnionTerritoryFight)
{
    /// <summary>A computer opponent is drawn from this many whose rating is nearest.</summary>
    private const int Choices = 4;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        if (Get<Unions>().PeekOf(sender.Key) == null) return GameOPResultCode.NotInUnionError;
        if (Get<TerritoryWar>().Current is not { } run || !run.Record.IsActivityOpen(Now)) return GameOPResultCode.UnionActivity_EventIsClosed;
        // StageOf finds stages of any known war, hence the comparison with the current one.
        // Malformed parameters give null, which never equals the key, so they are refused here
        // too.
        if (StageOf(request.mmInputData!.otherParams)?.ActivityKey != run.Key) return GameOPResultCode.UnionActivityDataNotMatch;
        return base.Admit(request, response, sender);
    }

    public override bool Accepts(ZezMM_MatchingData searcher, ZezMM_MatchingData other) =>
        StageOf(searcher.otherParams)?.Key == StageOf(other.otherParams)?.Key
        && UnionKeyOf(searcher.playerInfo.playerAccountId) != UnionKeyOf(other.playerInfo.playerAccountId)
        && base.Accepts(searcher, other);

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated)
    {
        var (computers, player) = (Get<ComputerPlayers>(), seated[0]);
        var own = UnionKeyOf(player.Key);
        // Sorted before the filter, so Take keeps the nearest that qualify. For a player at 1500,
        // computers at 1490, 1530, 1450 and 1600 are kept and one at 1700 is not. Those without a
        // union or in the player's own are passed over.
        var near = computers.Profiles.OrderBy(profile => Math.Abs(profile.RatingOn(Now) - player.Entry.eloValue))
            .Where(profile => UnionKeyOf(computers.AccountOf(profile).Key) is { } key && key != own).Take(Choices).ToList();
        return computers.Seat(RandomGenerator.GetRandomOneElementFromList(near)!, this);
    }

    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        // The battle gets its own copy, so changes to the setting can't reach the war's stored
        // stage. Both players are on the same stage, so the first one's parameters will do.
        var stage = setting.unionTerritoryStageDBEntity = ProtoBuf.Serializer.DeepClone(StageOf(participants[0].Entry.otherParams)!);
        DrawBoardAndSeats(setting, participants, [stage.GetStageExcelEntity()!.mapId]);
    }

    /// <summary>
    /// Null for a player in no union.
    /// </summary>
    private int? UnionKeyOf(string playerKey) => Get<Unions>().PeekOf(playerKey)?.Key;

    /// <summary>
    /// Takes exactly two numbers: "7" and "12" mean stage 12 of run 7. Another count, a text that
    /// isn't a number, or an unknown run or stage gives null.
    /// </summary>
    private TerritoryStageDBEntity? StageOf(List<string>? parameters) =>
        parameters is [var first, var second] && int.TryParse(first, out int runKey) && int.TryParse(second, out int stageKey)
            ? Get<TerritoryWar>().Peek(runKey)?.War!.stageDBEntities.Find(stage => stage.Key == stageKey)
            : null;
}
