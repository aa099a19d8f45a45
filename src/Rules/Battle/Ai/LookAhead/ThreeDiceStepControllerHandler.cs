namespace ZarnGame.MiniMaxAI;

/// <summary>
/// The battle that a search plays: each decision runs on its own copy, and undoing drops that copy. Card uses per turn are limited, and three throws
/// stand for all dice results.
/// </summary>
/// <param name="maxUseCardDecisionsCount">Uses of cards or the skill in one turn.</param>
/// <param name="useOneCardRound">From this turn on, counted from now, there is one use at most.</param>
public sealed class ThreeDiceStepControllerHandler(
    BattleController inputController, int maxUseCardDecisionsCount, IScoreCalculator scoreCalculator, int useOneCardRound) : IBattleControllerHandler
{
    private readonly AISimulateBattleController m_controller = new(inputController);
    private readonly Stack<Position> m_past = [];
    private int m_round = 1;
    private int m_uses;

    private readonly record struct Position(BattleModel Model, int Round, int Uses);

    private BattleModel Model => m_controller.dataModel;

    public float GetScore() => scoreCalculator.GetScore(Model);

    public List<AIDecision> GetDecisions()
    {
        if (m_controller.IsEnding || Model.getCurrentPlayer() is not { } player) return [];
        var decisions = new List<AIDecision>();
        // The turn being decided always gets the full number of card uses.
        var mostUses = m_round > 1 && m_round >= useOneCardRound ? Math.Min(1, maxUseCardDecisionsCount) : maxUseCardDecisionsCount;
        if (m_uses < mostUses)
            foreach (var card in CardTargetGenerator.GetAllUsableCards(player))
                foreach (var use in CardTargetGenerator.GetPIAList(Model, player, card))
                    if (use.CheckAction(m_controller).IsGeneralSuccsess()) decisions.Add(new(use));
        decisions.AddRange(GetThrows(player));
        return decisions;
    }

    private static IEnumerable<AIDecision> GetThrows(PlayerBase player)
    {
        var settings = GameDefinitions.Instance;
        var dice = player.buffCarrier.GetTotalDiceCount();
        var isSure = player.diceBuffQueue.Count > 0 || player.buffCarrier.IsFreezeMoving();
        for (var value = settings.BATTLE_DICE_MINVALUE; value <= settings.BATTLE_DICE_MAXVALUE; value++)
        {
            if (value % 2 == 1 && !isSure) continue;
            yield return new(new RollDicePIAction(player.playerIndex)
            {
                diceList = [.. Enumerable.Repeat(value, dice)], modelRandomValue = RandomGenerator.nextDouble(0, 1),
            });
            if (isSure) break;
        }
    }

    public void ExecuteDecision(AIDecision decision)
    {
        int player = Model.currentPlayerIndex, turn = Model.turnCount;
        m_past.Push(new(Model, m_round, m_uses++));
        // The position stays as it is until the decision is undone, so a lazy copy is enough.
        m_controller.dataModel = Model.CopyLazilyToPlayOn();
        m_controller.EnqueuePlayerInputAction(decision.Pia);
        // A player killed by their own card throws no dice.
        while (!m_controller.IsEnding && Model.getCurrentPlayer() is { status: EPlayerStatus.Death } dead) m_controller.MainSequence_SomeoneTurnEnd(dead);
        if (Model.currentPlayerIndex != player || Model.turnCount != turn)
        {
            m_round = m_round + 1;
            m_uses = 0;
        }
    }

    public void RollbackDecision(int decisionCount)
    {
        for (; decisionCount > 0; decisionCount--) (m_controller.dataModel, m_round, m_uses) = m_past.Pop();
    }
}
