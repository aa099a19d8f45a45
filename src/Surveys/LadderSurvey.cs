using System.Globalization;

namespace ZarnGame.Surveys;

/// <summary>
/// Whether the ladder's opponents are worth beating: how often each stretch of it wins against the one below, and how the computer players use what they
/// have. The README of the simulation says which figures are good.
/// </summary>
public static class LadderSurvey
{
    private const int Stretch = 100;
    /// <summary>The share of its draws below which a card is as good as absent from its deck.</summary>
    private const double LeastShare = 0.05;
    /// <summary>Fewer draws say nothing about a card.</summary>
    private const int LeastDraws = 40;

    private sealed record Duel(
        AI_PersonalityExcelEntity Upper, AI_PersonalityExcelEntity Lower, bool IsUpperWinner, PlayHabits UpperHabits, PlayHabits LowerHabits);

    public static string Run(int firstSeed, int count)
    {
        var ladder = AI_PersonalityExcelManager.Instance.GetLadder();
        var duels = BalanceSurvey.Sample(firstSeed, count, seed => Play(seed, ladder));
        var habits = ladder.ToDictionary(static row => row, row => HabitsOf(row, duels));
        return string.Join('\n',
        [
            .. ladder.GroupBy(static row => StretchOf(row)).OrderBy(static stretch => stretch.Key)
                .Select(stretch => Line(stretch.Key, [.. duels.Where(duel => StretchOf(duel.Upper) == stretch.Key)], Sum(stretch.Select(row => habits[row])))),
            .. ladder.Select(row => Line(row, duels, habits[row])),
        ]);
    }

    /// <summary>Lets a computer player of the ladder fight its neighbours until every card of its deck has been played.</summary>
    /// <returns>The names of the cards that it played in none of the duels.</returns>
    public static List<string> FindUnplayed(AI_PersonalityExcelEntity row, int mostDuels)
    {
        var ladder = AI_PersonalityExcelManager.Instance.GetLadder();
        var neighbour = ladder.Where(other => other != row).MinBy(other => Math.Abs(other.AI_ELO - row.AI_ELO))!;
        HashSet<int> unplayed = [.. DeckPool.CardsOf(row)];
        for (var seed = 0; seed < mostDuels && unplayed.Count > 0; seed++) RandomGenerator.RunWith(ExperimentRandom.ForPlayers(seed), () =>
        {
            var player = BalanceSurvey.AtOwnLevel(row);
            BalanceSurvey.Play(seed, player, BalanceSurvey.AtOwnLevel(neighbour), row.AI_ELO, battle => battle.OnChange += change =>
            {
                if (change is PlayCardDA { input.isFromDeck: true } play && battle.PlayerAt(play.playerIndex) == player)
                    unplayed.Remove(play.playCard.cardBaseExcel!.id);
            });
        });
        return [.. unplayed.Select(static card => DeckPool.Find(card).cardName)];
    }

    /// <summary>Two neighbouring stretches meet in the upper one's arena.</summary>
    private static Duel Play(int seed, List<AI_PersonalityExcelEntity> ladder)
    {
        var upper = BalanceSurvey.Pick(ladder.FindAll(static row => StretchOf(row) > 0));
        var lower = BalanceSurvey.Pick(ladder.FindAll(row => StretchOf(row) == StretchOf(upper) - Stretch));
        var (strong, weak) = (BalanceSurvey.AtOwnLevel(upper), BalanceSurvey.AtOwnLevel(lower));
        var begins = RandomGenerator.nextInt(0, 2) == 0;
        HabitWatcher? watcher = null;
        var duel = BalanceSurvey.Play(seed, begins ? strong : weak, begins ? weak : strong, upper.AI_ELO, battle => watcher = new(battle));
        return new(upper, lower, duel.Winner == strong, watcher!.HabitsOf(strong), watcher.HabitsOf(weak));
    }

    private static int StretchOf(AI_PersonalityExcelEntity row) => row.AI_ELO / Stretch * Stretch;

    private static PlayHabits HabitsOf(AI_PersonalityExcelEntity row, List<Duel> duels) => Sum(
        duels.Where(duel => duel.Upper == row).Select(static duel => duel.UpperHabits)
            .Concat(duels.Where(duel => duel.Lower == row).Select(static duel => duel.LowerHabits)));

    private static PlayHabits Sum(IEnumerable<PlayHabits> parts)
    {
        var sum = new PlayHabits();
        foreach (var part in parts) sum.Add(part);
        return sum;
    }

    private static string Line(int stretch, List<Duel> duels, PlayHabits habits)
    {
        var wins = duels.Count == 0 ? ""
            : $"wins {BalanceSurvey.Percent(duels, static duel => duel.IsUpperWinner)} of {duels.Count} against {stretch - Stretch}; ";
        return string.Create(CultureInfo.InvariantCulture,
            $"""rating from {stretch}: {wins}in a duel {(double)habits.IdleTurns / habits.Battles:0.00} idle turns, {
                (double)habits.MissedKills / habits.Battles:0.000} missed kills, {(double)habits.WastedCards / habits.Battles:0.00} wasted cards, {
                (double)habits.OwnGoals / habits.Battles:0.000} own goals""");
    }

    private static string Line(AI_PersonalityExcelEntity row, List<Duel> duels, PlayHabits habits)
    {
        List<Duel> above = duels.FindAll(duel => duel.Lower == row), below = duels.FindAll(duel => duel.Upper == row);
        var unplayed = habits.Cards.Where(static card => card.Value.Drawn >= LeastDraws && card.Value.Played < LeastShare * card.Value.Drawn);
        return $"{row.AI_ELO} {row.personalityName}: wins {BalanceSurvey.Percent(below, static duel => duel.IsUpperWinner)} against the stretch below, " +
            $"{BalanceSurvey.Percent(above, static duel => !duel.IsUpperWinner)} against the one above" +
            string.Concat(unplayed.Select(static card =>
                $"; hardly plays {DeckPool.Find(card.Key).cardName} ({card.Value.Played} of {card.Value.Drawn})"));
    }
}
