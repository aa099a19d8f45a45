using System.Globalization;

namespace ZarnGame.Surveys;

/// <summary>
/// The figures by which the tables are tuned, from duels like those of the ladder: the computer players' own decks and levels on the boards of their arenas.
/// </summary>
public static class BalanceSurvey
{
    /// <summary>How far apart the ratings of two rivals may be.</summary>
    private const int Neighbourhood = 60;

    private static List<AI_PersonalityExcelEntity> Ladder => AI_PersonalityExcelManager.Instance.GetLadder();

    /// <summary>How and when duels between neighbours end, and what the first turn is worth.</summary>
    public static string Endings(int firstSeed, int count)
    {
        var duels = Play(firstSeed, count, static () => PickNeighbours(Ladder));
        var byThird = duels.GroupBy(static duel => Math.Min(duel.Rating / 333, 2)).OrderBy(static third => third.Key);
        return string.Join('\n', [Line("all", duels), .. byThird.Select(static third => Line($"rating from {third.Key * 333}", [.. third]))]);

        static string Line(string title, List<Duel> some) =>
            $"{title}: {some.Count} duels, {Percent(some, static duel => duel.IsElimination)} by elimination, " +
            $"median round {some.Select(static duel => duel.Rounds).Order().ElementAt(some.Count / 2)}, " +
            $"the first seat wins {Percent(some.FindAll(static duel => duel.Winner != null), static duel => duel.Winner == duel.First)}";
    }

    /// <summary>Somebody of <paramref name="rows"/> and a neighbour on the ladder, in any order.</summary>
    internal static (Contestant First, Contestant Second, int Rating) PickNeighbours(List<AI_PersonalityExcelEntity> rows)
    {
        var one = Pick(rows);
        var other = Pick(Ladder.FindAll(row => Math.Abs(row.AI_ELO - one.AI_ELO) <= Neighbourhood));
        return RandomGenerator.nextInt(0, 2) == 0 ? (AtOwnLevel(one), AtOwnLevel(other), one.AI_ELO) : (AtOwnLevel(other), AtOwnLevel(one), one.AI_ELO);
    }

    private static List<Duel> Play(int firstSeed, int count, Func<(Contestant First, Contestant Second, int Rating)> pair) =>
        Sample(firstSeed, count, seed =>
        {
            var (first, second, rating) = pair();
            return Play(seed, first, second, rating);
        });

    /// <summary>Runs an experiment for each seed, on all cores; the results don't depend on that.</summary>
    internal static List<T> Sample<T>(int firstSeed, int count, Func<int, T> experiment)
    {
        var results = new T[count];
        Parallel.For(0, count, index =>
        {
            var seed = firstSeed + index;
            RandomGenerator.RunWith(ExperimentRandom.ForPlayers(seed), () => results[index] = experiment(seed));
        });
        return [.. results];
    }

    /// <param name="rating">Selects the arena.</param>
    /// <param name="watch">Gets the battle before its first turn.</param>
    /// <param name="board"><c>null</c> for any of the arena.</param>
    internal static Duel Play(int seed, Contestant first, Contestant second, int rating, Action<ContestBattle>? watch = null, int? board = null)
    {
        var battle = new ContestBattle(seed, () => board is { } wanted ? MakeBattle(wanted, 2) : MakeDuel(rating), first, second);
        watch?.Invoke(battle);
        var winner = battle.Play(seed, static (_, _) => { });
        return new(first, second, winner, rating, battle.dataModel.turnCount, battle.EndedByElimination);
    }

    /// <summary>On any board of the rating's arena, as the server draws it.</summary>
    internal static BattleSetting MakeDuel(int rating) => MakeBattle(Pick(ArenaExcelManager.Instance.GetDataByELO(rating, EArenaType.Standard)!.mapIds), 2);

    internal static BattleSetting MakeBattle(int board, int players)
    {
        var setting = new RandomSetup(board, players).MakeWithoutBlessings();
        ArenaSettingExcelManager.Instance.GetDataByID(board)!.GiveSeatMana(setting.playerInfoList);
        return setting;
    }

    internal static Contestant AtOwnLevel(AI_PersonalityExcelEntity row) => new(row.personalityID, atOwnLevel: true);

    internal static int LowestLevel(int card) => CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)!.cardLevel;

    internal static T Pick<T>(List<T> list) => list[RandomGenerator.nextInt(0, list.Count)];

    internal static string Percent<T>(List<T> list, Func<T, bool> holds) =>
        string.Create(CultureInfo.InvariantCulture, $"{100.0 * list.Count(holds) / Math.Max(1, list.Count):0.0} %");

    internal sealed record Duel(Contestant First, Contestant Second, Contestant? Winner, int Rating, int Rounds, bool IsElimination);
}
