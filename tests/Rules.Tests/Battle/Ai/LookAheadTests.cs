/*
 * Tests MiniMaxSearch first on small invented games and then on real battles. ToldGame implements
 * the handler the search works through: it lists decisions, executes them, rolls them back and
 * scores the position reached. The battle tests use the same search on a live battle, once
 * directly and once through two seats whose decision makers think while the clock is stepped.
 */
using ZarnGame.MiniMaxAI;

namespace ZarnGame;

public class LookAheadTests
{
    /// <summary>A game told as a tree: the path of card ids and dice leads to a score.</summary>
    private sealed class ToldGame(Dictionary<string, float> scores) : IBattleControllerHandler
    {
        /// <summary>
        /// Decisions executed and not yet rolled back, the latest on top. A stack enumerates from
        /// the top, so Path reverses it to read in playing order.
        /// </summary>
        private readonly Stack<string> m_path = [];

        private string Path => string.Join(' ', m_path.Reverse());

        /// <summary>
        /// Must mirror Make: a decision made from "c1" has to be named "c1" again, or the path
        /// would no longer match the keys of the scores.
        /// </summary>
        private static string Name(AIDecision decision) => decision.Pia switch
        {
            UseCardPIAction use => $"c{use.useCardInput.cardId}",
            RollDicePIAction dice => $"d{dice.diceList[0]}",
            _ => "",
        };

        public List<AIDecision> GetDecisions()
        {
            // The trailing space keeps whole words together, so "c1" is not taken for the start of
            // "c12". After "c1" in a game with "c1 d2" and "c1 d4", the next words are d2 and d4;
            // at the end of a told path the list is empty.
            var prefix = Path.Length == 0 ? "" : Path + " ";
            return [.. scores.Keys.Where(path => path.StartsWith(prefix, StringComparison.Ordinal) && path.Length > prefix.Length)
                .Select(path => path[prefix.Length..].Split(' ')[0]).Distinct().Select(Make)];
        }

        private static AIDecision Make(string name) => new(name[0] == 'c'
            ? new UseCardPIAction(0, new UsingCardInput { cardId = int.Parse(name[1..]) })
            : new RollDicePIAction(0) { diceList = [int.Parse(name[1..])] });

        public void ExecuteDecision(AIDecision decision) => m_path.Push(Name(decision));

        public void RollbackDecision(int decisionCount)
        {
            for (; decisionCount > 0; decisionCount--) m_path.Pop();
        }

        /// <summary>
        /// Throws for a path that is not a key, so the search may ask for scores only where the
        /// told game has one.
        /// </summary>
        public float GetScore() => scores[Path];

        public string Best(int depth)
        {
            var best = string.Join(' ', new MiniMaxSearch(this, depth, default).FindBestTurn().Select(Name));
            // The search has to roll back every decision it executed, whatever it found.
            Assert.Empty(m_path);
            return best;
        }
    }

    /// <summary>
    /// Card 1 averages (30 + 30) / 2 = 30, card 2 (70 - 20) / 2 = 25 and the bare throw (10 + 40) /
    /// 2 = 25. Picking by the best single throw would choose card 2 for its 70.
    /// </summary>
    [Fact]
    public void DiceAreAveragedBeforeTurnsAreCompared() => Assert.Equal("c1 d2", new ToldGame(new()
    {
        ["c1 d2"] = 30, ["c1 d4"] = 30, ["c2 d2"] = 70, ["c2 d4"] = -20, ["d2"] = 10, ["d4"] = 40,
    }).Best(depth: 1));

    /// <summary>
    /// After card 1 the enemy can choose between -50 and 90 and takes -50; after card 2 the choice
    /// is 10 or 20 and leaves 10. The better worst case wins, although card 1 holds the highest
    /// score.
    /// </summary>
    [Fact]
    public void TheEnemyAnswersWithWhatIsWorstForUs() => Assert.Equal("c2 d2", new ToldGame(new()
    {
        ["c1 d2 c3 d2"] = -50, ["c1 d2 d2"] = 90, ["c2 d2 c3 d2"] = 10, ["c2 d2 d2"] = 20,
    }).Best(depth: 2));

    [Fact]
    public void OfEquallyGoodTurnsTheFirstIsTakenAndWithoutATurnNone()
    {
        Assert.Equal("c1 d2", new ToldGame(new() { ["c1 d2"] = 5, ["c2 d2"] = 5 }).Best(depth: 1));
        Assert.Equal("", new ToldGame(new() { [""] = 5 }).Best(depth: 1));
    }

    /// <summary>Asks the search at questions of random battles, and leaves the battle as it was.</summary>
    [Fact]
    public void ASearchGoesBackToWhereItBegan()
    {
        ShippedContent.Load();
        var searches = 0;
        for (var seed = 0; seed < 6; seed++)
            RandomBattle.Play(seed, new RandomSetup().Make, battle =>
            {
                if (battle.dataModel.modelState != EBattleModelState.AcceptInputAction || battle.dataModel.turnCount % 5 != 0) return;
                // Copied before the search, because the handler executes and rolls back decisions
                // on the live battle itself.
                var before = battle.dataModel.CopyForAI();
                var score = new ScoreCalculator(battle.dataModel.currentPlayerIndex, AIPlayerData.OfBot());
                var handler = new ThreeDiceStepControllerHandler(battle, 1, score, 1);
                var scoreBefore = handler.GetScore();
                Assert.NotEmpty(new MiniMaxSearch(handler, 1, default).FindBestTurn());
                Assert.Equal(scoreBefore, handler.GetScore());
                Assert.Null(GraphDifference.Find(before, battle.dataModel.CopyForAI(), "counter", "m_walks", "m_searches", "logger"));
                searches++;
            });
        Assert.True(searches > 5, $"{searches} searches");
    }

    /// <summary>The battle's clock is stepped while the search runs on a thread of its own.</summary>
    [Fact]
    public void TheSearchRunsBesideTheBattle()
    {
        ShippedContent.Load();
        var setting = new RandomSetup(Players: 2).Make();
        setting.startRule = new();
        var battle = new HeadlessBattleController();
        battle.SetData(setting);
        for (var i = 0; i < 2; i++)
        {
            var mind = new AIDecisionMakerMiniMaxTree();
            mind.Init(new AIPlayerData());
            mind.SetMaxDepthAndMaxCards(maxDepth: 2, maxCardsPerTurn: 1, startUseOneCardRound: 1);
            battle.playerInputs.Add(i, new LocalAIBattleInput { aiDecisionMaker = mind });
        }
        battle.Init();
        battle.StartGame();

        PlayerInputActionBase? Found() => battle.pastPIAQueue.FirstOrDefault(static pia => pia is RollDicePIAction or UseCardPIAction);
        // Each poll moves the battle's clock by 0.02 and then sleeps, which gives the search
        // thread real time to finish. The wait fails after a minute without a throw or a card.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            battle.Step(0.02);
            Thread.Sleep(5);
            return Found() != null;
        }, TimeSpan.FromMinutes(1)));
        // A search that was given up has no depth.
        Assert.True(Found()!.maxDepth >= 2);
        foreach (var seat in battle.playerInputs.Values) seat.Leave();
    }
}
