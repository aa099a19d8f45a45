/*
 * Plays whole battles with table-driven personalities and judges their habits from what happened.
 * Play sets up and finishes a battle against an opponent that only walks. The tests then read the
 * queue of past actions, grouped by turn through CardsByRound, or the habits gathered by a
 * HabitWatcher.
 */
namespace ZarnGame;

/// <summary>A computer player of the shipped tables in a battle whose other seat only walks.</summary>
public class RuleBaseAITests
{
    private static ContestBattle Play(string personality, int seed) => Play(personality, seed, out _);

    private static ContestBattle Play(string personality, int seed, out PlayHabits habits)
    {
        ShippedContent.Load();
        var player = new Contestant(personality);
        var battle = new ContestBattle(seed, static () =>
        {
            var setting = new RandomSetup(Players: 2).Make();
            setting.startRule = new();
            return setting;
        }, player, new Contestant("Dice"));
        // The watcher is attached before the battle is played, and its habits are read only
        // afterwards.
        var watcher = new HabitWatcher(battle);
        battle.Play(seed, static (_, _) => { });
        habits = watcher.HabitsOf(player);
        return battle;
    }

    /// <summary>
    /// Turns without a card or skill form no group. The players aren't told apart, which works
    /// because the other seat only walks.
    /// </summary>
    private static IEnumerable<IGrouping<int, PlayerInputActionBase>> CardsByRound(ContestBattle battle) =>
        battle.pastPIAQueue.Where(static pia => pia is UseCardPIAction or UseActiveSkillPIAction).GroupBy(static pia => pia.turn);

    [Fact]
    public void ABeginnerPlaysFewCardsInATurnAndNoneAtFirst()
    {
        for (var seed = 0; seed < 5; seed++)
        {
            var rounds = CardsByRound(Play("Pe00001", seed)).ToList();
            // Assert.All passes on an empty list, so a beginner who never plays a card has to be
            // caught here.
            Assert.NotEmpty(rounds);
            Assert.All(rounds, static round => Assert.True(round.Key >= 2 && round.Count() <= 4));
        }
    }

    [Fact]
    public void ABombIsFollowedByItsMissile()
    {
        const int Bomb = 1, Missile = 2;
        var combos = Enumerable.Range(0, 40).SelectMany(static seed => CardsByRound(Play("Pe00003", seed)))
            .Select(static round => round.OfType<UseCardPIAction>().Select(static use => use.useCardInput.cardId).ToList());
        // The missile must come directly after the turn's first bomb. If the bomb was the last
        // card, ElementAtOrDefault gives 0, which is no missile. One such turn in all the battles
        // is enough.
        Assert.Contains(combos, static cards => cards.IndexOf(Bomb) is >= 0 and var place && cards.ElementAtOrDefault(place + 1) == Missile);
    }

    [Fact]
    public void NobodySitsOnTheirManaWhileACardCouldBringANewOne()
    {
        const int Battles = 400;
        const double MostIdleTurns = 1.35;
        string[] ruled = ["Pe00001", "Pe00002", "Pe00003", "Pe00004"];
        ShippedContent.Load();
        var idle = 0;
        // The seed also picks the personality, so each of the four plays 100 battles. The sum is
        // shared between threads, hence Interlocked; the limit of 1.35 allows 540 idle turns in
        // total.
        Parallel.For(0, Battles, seed =>
        {
            Play(ruled[seed % ruled.Length], seed, out var habits);
            Interlocked.Add(ref idle, habits.IdleTurns);
        });

        Assert.InRange((double)idle / Battles, 0, MostIdleTurns);
    }
}
