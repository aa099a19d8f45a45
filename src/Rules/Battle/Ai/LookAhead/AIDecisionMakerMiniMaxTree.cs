using ZarnGame.MiniMaxAI;

namespace ZarnGame;

/// <summary>Looks several turns ahead. The search runs on the thread pool and the game polls for its result.</summary>
public class AIDecisionMakerMiniMaxTree : AbstractAIDecisionMakerBaseClass
{
    private const int LeastDepth = 3;
    private const double SecondsBetweenLooks = 1;

    private int m_maxDepth = GameDefinitions.Instance.MINIMAX_TREE_AI_MAX_DEPTH;
    private int m_maxCardsPerTurn = GameDefinitions.Instance.MINIMAX_TREE_AI_MAX_CARDS_PER_TURN;
    private int m_startUseOneCardRound = GameDefinitions.Instance.MINIMAX_TREE_AI_START_USE_ONE_CARD_ROUND;
    private readonly double m_maxThinkTime = GameDefinitions.Instance.MINIMAX_TREE_AI_MAX_THINK_TIME;
    private readonly float m_timeLeftBeforeTurnEnd = GameDefinitions.Instance.MINIMAX_TREE_AI_TIME_LEFT_BEFORE_TURN_END;
    private IScoreCalculator? m_score;

    private bool m_thinksAtOnce;

    /// <summary>Makes the search synchronous, for headless battles. The depth is reduced because no time limit stops it.</summary>
    public void ThinkAtOnce()
    {
        m_thinksAtOnce = true;
        m_maxDepth = LeastDepth;
    }

    /// <param name="maxDepth">The current position counts as depth 1.</param>
    public void SetMaxDepthAndMaxCards(int maxDepth, int maxCardsPerTurn, int startUseOneCardRound)
    {
        m_maxDepth = maxDepth;
        m_maxCardsPerTurn = maxCardsPerTurn;
        m_startUseOneCardRound = startUseOneCardRound;
    }

    protected virtual IScoreCalculator MakeScore(int playerIndex) => new ScoreCalculator(playerIndex, AIPlayer);

    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
        m_score ??= MakeScore(ownPlayer.playerIndex);
        var controller = battleInputClass.controller;
        var start = controller.clock.Now;
        var (decisions, depth, searchStart) = await Search(controller);
        var action = TransfromToControllerValidPIA(decisions.FirstOrDefault()?.Pia, controller) ?? new RollDicePIAction(ownPlayer.playerIndex);
        action.aiThinkSeconds = (float)(controller.clock.Now - start);
        action.aiStartThinkSeconds = (float)(searchStart - start);
        action.maxDepth = depth;
        callBack?.Invoke(action);
        battleInputClass.PIACombo(action);
    }

    /// <returns>The best turn; its depth is 0 when there was no time for it.</returns>
    private async Task<(List<AIDecision> Turn, int Depth, double Start)> Search(BattleController controller)
    {
        for (var depth = m_maxDepth; ; depth--)
        {
            var start = controller.clock.Now;
            using var tooLate = CancellationTokenSource.CreateLinkedTokenSource(commonCTSToken);
            var search = RunTreeSearch(controller, depth, tooLate.Token);
            // The shallowest search is never begun again: on a slow machine that would go on for ever.
            while (!search.IsCompleted && (depth <= LeastDepth || controller.clock.Now - start <= m_maxThinkTime))
            {
                if (controller.battleTimeControl?.GetActionTime() < m_timeLeftBeforeTurnEnd)
                {
                    await tooLate.CancelAsync();
                    return ([], 0, start);
                }
                await controller.clock.Wait(SecondsBetweenLooks);
                commonCTSToken.ThrowIfCancellationRequested();
            }
            if (search.Exception?.InnerException is { } fault)
            {
                CustomWebLog.Send("MiniMaxAI_Error", $"{fault.GetType().Name}:{fault.Message}", GenerateLogParam(controller, start, depth));
                MorviaLogger.m_errorLogger($"[AI ERROR] The look-ahead failed: {fault}");
                return ([], depth, start);
            }
            if (search.IsCompleted) return (await search, depth, start);
            await tooLate.CancelAsync();
        }
    }

    private static Dictionary<string, string> GenerateLogParam(BattleController controller, double start, int depth) =>
        new(controller.battleSetting.playerInfoList.Select(static (info, index) => KeyValuePair.Create($"playerKey_{index}", info.playerAccountId)))
        {
            ["turn"] = $"{controller.dataModel.turnCount}",
            ["currentPlayerIndex"] = $"{controller.dataModel.currentPlayerIndex}",
            ["time"] = $"{TimeControl.GetNowTime():s}",
            ["thinkTime"] = $"{TimeSpan.FromSeconds(controller.clock.Now - start)}",
            ["depth"] = $"{depth}",
        };

    /// <summary>The copy of the battle is made before this returns; afterwards the search touches nothing else.</summary>
    private Task<List<AIDecision>> RunTreeSearch(BattleController controller, int depth, CancellationToken token)
    {
        var battle = new ThreeDiceStepControllerHandler(controller, m_maxCardsPerTurn, m_score!, m_startUseOneCardRound);
        var chances = new SeededRandom(RandomGenerator.nextInt(0, int.MaxValue));
        List<AIDecision> Run()
        {
            List<AIDecision> best = [];
            RandomGenerator.RunWith(chances, () => best = new MiniMaxSearch(battle, depth - 1, token).FindBestTurn());
            return best;
        }
        return m_thinksAtOnce ? Task.FromResult(Run()) : Task.Run(Run, token);
    }

    /// <summary>Builds a fresh, equivalent action, because the one found by the search holds state from the copy it ran on.</summary>
    /// <returns>null if the action is not legal in the real battle.</returns>
    private static PlayerInputActionBase? TransfromToControllerValidPIA(PlayerInputActionBase? found, BattleController controller)
    {
        PlayerInputActionBase? action = found switch
        {
            UseCardPIAction use => new UseCardPIAction(use.playerIndex, use.useCardInput.Clone()),
            UseActiveSkillPIAction use => new UseActiveSkillPIAction(use.playerIndex, use.useCardInput.Clone()),
            _ => null,
        };
        return action?.CheckAction(controller).IsGeneralSuccsess() == true ? action : null;
    }
}
