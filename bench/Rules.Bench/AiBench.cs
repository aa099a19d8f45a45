/*
 * Measures two kinds of computer player in processor time of the whole process. Play lets two
 * equal opponents fight battles of fixed seeds and collects the time of their decisions, while
 * Search starts a look-ahead at chosen moments of random battles and counts the positions visited.
 * Run calls each twice on the same seeds, and only the second call is reported.
 */
using ZarnGame;
using ZarnGame.MiniMaxAI;

/// <summary>What the computer players cost: the usual opponent's battles and decisions, and the look-ahead's positions.</summary>
internal static class AiBench
{
    private const int Battles = 200;

    public static void Run(RandomSetup duel)
    {
        Play(duel, []);
        var decisions = new List<double>();
        var start = Environment.CpuUsage.TotalTime;
        Play(duel, decisions);
        decisions.Sort();
        Console.WriteLine($"the usual opponent: {Battles / (Environment.CpuUsage.TotalTime - start).TotalSeconds:0.0} battles a second, " +
            $"{decisions[decisions.Count / 2]:0.00} ms for the median decision, {decisions.Average():0.00} ms for the mean one");

        Search(duel);
        start = Environment.CpuUsage.TotalTime;
        // The left operand is evaluated first, so the search has ended before the processor time
        // is read.
        Console.WriteLine($"the look-ahead: {Search(duel) / (Environment.CpuUsage.TotalTime - start).TotalSeconds:0} positions a second");
    }

    private static void Play(RandomSetup duel, List<double> decisionMilliseconds)
    {
        Contestant first = new(nameof(AIDecisionMakerBaseV2)), second = new(nameof(AIDecisionMakerBaseV2));
        for (var seed = 0; seed < Battles; seed++)
        {
            var battle = new ContestBattle(seed, duel.Make, first, second);
            (int inputs, double spent) = (0, 0);
            battle.Play(seed, (_, time) =>
            {
                // Time adds up until a new input shows in the queue: steps of 2, 3 and 4 ms, with
                // the input after the last, make one decision of 9 ms.
                spent += time.TotalMilliseconds;
                if (battle.pastPIAQueue.Count == inputs) return;
                // Other inputs aren't recorded, but spent is still reset below, so their time
                // doesn't burden the next decision.
                if (battle.pastPIAQueue.Skip(inputs).First() is RollDicePIAction or UseCardPIAction or UseActiveSkillPIAction) decisionMilliseconds.Add(spent);
                inputs = battle.pastPIAQueue.Count;
                spent = 0;
            });
        }
    }

    private static long Search(RandomSetup duel)
    {
        long positions = 0;
        for (var seed = 0; seed < 20; seed++)
            RandomBattle.Play(seed, duel.Make, battle =>
            {
                // Searches only where a player may act in turn 4, so that the positions are
                // comparable from run to run.
                if (battle.dataModel is not { turnCount: 4, modelState: EBattleModelState.AcceptInputAction } model) return;
                var score = new ScoreCalculator(model.currentPlayerIndex, AIPlayerData.OfBot());
                var search = new MiniMaxSearch(new ThreeDiceStepControllerHandler(battle, 2, score, 2), 2, CancellationToken.None);
                search.FindBestTurn();
                positions += search.Visited;
            });
        return positions;
    }
}
