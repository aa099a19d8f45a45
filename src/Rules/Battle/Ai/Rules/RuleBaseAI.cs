namespace ZarnGame;

/// <summary>
/// Acts by a list of rules: the first one whose states hold and whose action is possible decides. Rules have a cooldown,
/// and only so many act in a turn; then the dice are thrown.
/// </summary>
public class RuleBaseAI : AIDecisionMakerBaseV2
{
    /// <summary>With more mana than this, any card is worth playing for the one that is drawn in its place.</summary>
    private const int PlentyOfMana = 60;

    /// <summary>The turns of each rule's uses, by its row.</summary>
    private readonly Dictionary<string, Stack<int>> m_usedAction = [];
    /// <summary>Steps of a combo that has begun.</summary>
    private readonly Queue<PlayerInputActionBase> m_nextSteps = [];
    private readonly RuleBaseAI_NewbieUseCardActionChecker m_newbie = new();
    private readonly RuleBaseAI_ComboActionChecker m_combos = new();
    private readonly AI_ActiveSkillActionChecker m_skill = new();

    private int m_turnOfLastCard = -1;

    /// <summary>Without a rule set (<c>null</c>) the AI always throws the dice.</summary>
    public AI_RuleBaseExcelEntity? ruleBaseAIExcel;

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        if (AI_PersonalityExcelManager.Instance.GetDataByID(personality.personalityID) is { } row)
            ruleBaseAIExcel = AI_RuleBaseExcelManager.Instance.GetDataByID(row.ClassStringParam(personality.cardUsageLimit));
        m_usedAction.Clear();
        m_nextSteps.Clear();
        m_turnOfLastCard = -1;
    }

    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        var controller = battleInputClass.controller;
        var action = m_nextSteps.TryDequeue(out var step) && step.CheckAction(controller).IsGeneralSuccsess() && IsSafe(step, controller) ? step : null;
        if (action == null && ruleBaseAIExcel != null && CheckAbleToAction(ownPlayer, controller.dataModel))
            foreach (var rule in GetDetailExcelList(controller.dataModel))
            {
                if (rule.GetActionExcel() is not { } row || !CheckMeetDetailState(ownPlayer, controller.dataModel, rule)) continue;
                if (row.actionType == EAIRuleBaseActionType.Auto)
                {
                    // The action may already lead to the next question, or to the next turn.
                    RecordAction(rule, controller.dataModel.turnCount);
                    await base.DecideActionFunction(ownPlayer, battleInputClass, Note);
                    return;
                }
                action = MakeAction(ownPlayer, controller, row);
                if (action == null || !IsSafe(action, controller))
                {
                    action = null;
                    m_nextSteps.Clear();
                    continue;
                }
                RecordAction(rule, controller.dataModel.turnCount);
                break;
            }
        if (action == null)
        {
            m_nextSteps.Clear();
            action = await ActWithoutGain(ownPlayer, battleInputClass) ?? new RollDicePIAction(ownPlayer.playerIndex);
        }
        Note(action);
        battleInputClass.PIACombo(action);

        void Note(PlayerInputActionBase chosen)
        {
            if (chosen is UseCardPIAction or UseActiveSkillPIAction) m_turnOfLastCard = controller.dataModel.turnCount;
            callBack?.Invoke(chosen);
        }
    }

    /// <summary>In a turn without a card, plays the cheapest that does no harm, so that nobody sits on their mana with a hand that doesn't suit them.</summary>
    protected override async Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass)
    {
        if (ruleBaseAIExcel == null || ownPlayer.currentMana <= PlentyOfMana) return null;
        if (m_turnOfLastCard == battleInputClass.controller.dataModel.turnCount) return null;
        var trials = new CardTrials(this, battleInputClass);
        foreach (var card in CardCombinations.GetCandidates(ownPlayer).Where(static card => card.isFromDeck).OrderBy(GetManaCost))
        {
            if (await trials.FindBestUse(card) is not { } use) continue;
            var action = new UseCardPIAction(ownPlayer.playerIndex, use);
            if (action.CheckAction(battleInputClass.controller).IsGeneralSuccsess() && IsSafe(action, battleInputClass.controller)) return action;
        }
        return null;
    }

    /// <summary>The rules name a card and a target, but don't say that it may hit its own player.</summary>
    private bool IsSafe(PlayerInputActionBase action, BattleController controller) => action switch
    {
        UseCardPIAction { targetCard: { } card } use => IsSafe(controller.dataModel, card, use.useCardInput),
        UseActiveSkillPIAction { targetCard: { } skill } use => IsSafe(controller.dataModel, skill, use.useCardInput),
        _ => true,
    };

    private PlayerInputActionBase? MakeAction(PlayerBase player, BattleController controller, AI_RuleBaseActionExcelEntity row) => row.actionType switch
    {
        EAIRuleBaseActionType.Newbie => m_newbie.GetNewbieAction(player, controller, row),
        EAIRuleBaseActionType.Combo => m_combos.GetComboAction(player, controller, row, m_nextSteps),
        EAIRuleBaseActionType.ActiveSkill => m_skill.GetUsingActiveSkillPIA(
            player, controller, Enum.TryParse(row.strParam1, out EPuzzleAIUseCardType type) ? type : EPuzzleAIUseCardType.None, row.strParam2),
        _ => null,
    };

    /// <summary>Whether one more rule may act in this turn.</summary>
    public bool CheckAbleToAction(PlayerBase player, BattleModel model)
    {
        int limit = RuleBaseAI_ActLimitChecker.GetActLimit(player, model, ruleBaseAIExcel!.actLimit);
        return limit < 0 || m_usedAction.Values.Sum(uses => uses.Count(turn => turn == model.turnCount)) < limit;
    }

    /// <summary>The rules that have cooled down, the most important first.</summary>
    public List<AI_RuleBaseDetailExcelEntity> GetDetailExcelList(BattleModel model) =>
    [
        .. AI_RuleBaseDetailExcelManager.Instance.GetDetialList(ruleBaseAIExcel!.ID)
            .Where(rule => !m_usedAction.TryGetValue(rule.ID, out var uses) || model.turnCount >= uses.Peek() + rule.coolDown)
            .OrderBy(static rule => rule.priority),
    ];

    public static bool CheckMeetDetailState(PlayerBase player, BattleModel model, AI_RuleBaseDetailExcelEntity rule) =>
        rule.GetStateExcelList().TrueForAll(state => RuleBaseAI_StateChecker.CheckMeetState(player, model, state));

    public void RecordAction(AI_RuleBaseDetailExcelEntity rule, int turn)
    {
        if (!m_usedAction.TryGetValue(rule.ID, out var uses)) m_usedAction.Add(rule.ID, uses = []);
        uses.Push(turn);
    }
}
