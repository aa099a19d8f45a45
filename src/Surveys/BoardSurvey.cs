/*
 * Plays batches of seeded battles on each board and reports every seat's share of the wins,
 * marking boards where a share falls outside its band. Run lists the boards, Measure plays until
 * the shares are settled or the limit is reached, and Line writes the result. The queries are
 * lazy, so battles are played only as the caller reads the lines.
 */
namespace ZarnGame.Surveys;

/// <summary>How often each seat wins on every board that a match can draw: duels between neighbours of the ladder, and parties.</summary>
public static class BoardSurvey
{
    /// <summary>
    /// The limit is checked only between batches, so mostBattles is in effect rounded up: 1000
    /// leads to 1200 battles.
    /// </summary>
    private const int BattlesAtOnce = 400;

    /// <summary>
    /// Centred on the even shares, 0.5 and 0.25.
    /// </summary>
    private static readonly Band EvenDuel = new(0.47, 0.53), EvenParty = new(0.2, 0.3);

    /// <param name="mostBattles">On one board. It gets fewer if they already show whether its seats are even.</param>
    /// <param name="only">A row of the arena setting table; <c>null</c> for all boards.</param>
    public static IEnumerable<string> Run(int firstSeed, int mostBattles, int? only)
    {
        var duels =
            from arena in ArenaExcelManager.Instance.GetListByType(EArenaType.Standard)
            where arena.minELO >= 0
            from board in arena.mapIds
            where only == null || only == board
            select Line(arena, board, EvenDuel, Measure(firstSeed, mostBattles, 2, EvenDuel, seed => WinningSeatOfDuel(seed, arena, board)));
        var parties =
            from arena in ArenaExcelManager.Instance.GetListByType(EArenaType.FFA)
            from board in arena.mapIds
            where only == null || only == board
            select Line(arena, board, EvenParty,
                Measure(firstSeed, mostBattles, PartySurvey.Seats, EvenParty, seed => PartySurvey.Play(seed, arena, board).WinningSeat));
        return duels.Concat(parties);
    }

    private static string Line(ArenaExcelEntity arena, int board, Band band, List<WinShare> seats) =>
        $"{arena.arenaName}, board {board} ({ArenaSettingExcelManager.Instance.GetMapNameByID(board)}): the seats win {string.Join("; ", seats)}" +
        (seats.Exists(seat => seat.IsOutside(band)) ? " UNFAIR" : "");

    private static List<WinShare> Measure(int firstSeed, int mostBattles, int seats, Band band, Func<int, int> playToWinningSeat)
    {
        var wins = new int[seats];
        List<WinShare> shares = [];
        // The first batch needs its own condition, as the empty list has no unsettled seat and
        // would end the loop.
        for (var played = 0; played < mostBattles && (played == 0 || shares.Exists(seat => !seat.IsSettled(band))); played += BattlesAtOnce)
        {
            // Seeds go on where the last batch stopped, so none repeats. Battles without a winner
            // give -1 and are left out of the total too.
            foreach (var seat in BalanceSurvey.Sample(firstSeed + played, BattlesAtOnce, playToWinningSeat).Where(static seat => seat >= 0)) wins[seat]++;
            shares = [.. wins.Select(own => WinShare.Of(own, wins.Sum()))];
        }
        return shares;
    }

    private static int WinningSeatOfDuel(int seed, ArenaExcelEntity arena, int board)
    {
        // Only the first pick has to be from the arena; its neighbour may be rated just outside.
        // The board is passed on, so the rating doesn't choose it.
        var rows = AI_PersonalityExcelManager.Instance.GetLadder().FindAll(row => row.AI_ELO >= arena.minELO && row.AI_ELO <= arena.maxELO);
        var (first, second, rating) = BalanceSurvey.PickNeighbours(rows);
        var winner = BalanceSurvey.Play(seed, first, second, rating, board: board).Winner;
        return winner == null ? -1 : winner == first ? 0 : 1;
    }
}
