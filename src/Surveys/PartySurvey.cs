/*
 * Measures for each FFA arena how often battles end by elimination, how long they last and how
 * often each seat wins. Run samples battles by seed on boards picked from the arena, Play turns
 * each into a Party record, and Line condenses the records into one line of text. The arenas are
 * played lazily, one whenever the caller asks for the next line.
 */
namespace ZarnGame.Surveys;

/// <summary>How parties end: four equal computer players with random party decks, everybody against everybody.</summary>
public static class PartySurvey
{
    internal const int Seats = 4;
    private const int DeckSize = 8;

    public static IEnumerable<string> Run(int firstSeed, int battlesOfEach) =>
        ArenaExcelManager.Instance.GetListByType(EArenaType.FFA)
            .Select(arena => Line(arena, BalanceSurvey.Sample(firstSeed, battlesOfEach, seed => Play(seed, arena, BalanceSurvey.Pick(arena.mapIds)))));

    /// <summary>
    /// Needs at least one party. With an even count the median is the upper middle: rounds 5, 7, 9,
    /// 12 give index 2, so 9.
    /// </summary>
    private static string Line(ArenaExcelEntity arena, List<Party> parties) =>
        $"{arena.arenaName}: {BalanceSurvey.Percent(parties, static party => party.IsElimination)} by elimination, " +
        $"median round {parties.Select(static party => party.Rounds).Order().ElementAt(parties.Count / 2)}, the seats win " +
        string.Join(", ", Enumerable.Range(0, Seats).Select(seat => BalanceSurvey.Percent(parties, party => party.WinningSeat == seat)));

    /// <param name="watch">Gets the battle before its first turn.</param>
    internal static Party Play(int seed, ArenaExcelEntity arena, int board, Action<ContestBattle>? watch = null)
    {
        // Picked once for the whole table, so the four seats differ only in their decks.
        var mind = BalanceSurvey.Pick(AI_PersonalityExcelManager.Instance.GetLadder().FindAll(static row => row.classExcelID == "Standard"));
        return Play(seed, board, [.. Enumerable.Range(0, Seats).Select(_ => new Contestant(mind.personalityID) { Deck = DrawDeck(arena.arenaLv) })], watch);
    }

    internal static Party Play(int seed, int board, Contestant[] players, Action<ContestBattle>? watch = null)
    {
        var battle = new ContestBattle(seed, () => MakeSetting(board), players);
        watch?.Invoke(battle);
        var winner = battle.Play(seed, static (_, _) => { });
        // A winner that is not among the players gives seat -1, which counts for no seat's share.
        return new(Array.IndexOf(players, winner), battle.dataModel.turnCount, battle.EndedByElimination);
    }

    internal static List<int> Boards() => [.. ArenaExcelManager.Instance.GetListByType(EArenaType.FFA).SelectMany(static arena => arena.mapIds)];

    private static BattleSetting MakeSetting(int board)
    {
        var setting = BalanceSurvey.MakeBattle(board, Seats);
        setting.arenaType = EArenaType.FFA;
        // A race of its own for each seat, 0 to 3, leaves nobody with an ally.
        foreach (var (seat, info) in setting.playerInfoList.Index()) info.belongRace = seat;
        return setting;
    }

    /// <summary>
    /// Cards take the arena's level unless they start higher: in arena 3 a card whose lowest level
    /// is 5 is played at 5.
    /// </summary>
    private static List<KeyValuePair<int, int>> DrawDeck(int arenaLevel) =>
        PartyDeck.Draw(arenaLevel, DeckSize).ConvertAll(card => KeyValuePair.Create(card, Math.Max(arenaLevel, BalanceSurvey.LowestLevel(card))));

    internal sealed record Party(int WinningSeat, int Rounds, bool IsElimination);
}
