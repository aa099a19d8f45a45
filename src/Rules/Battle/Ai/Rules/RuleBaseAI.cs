namespace ZarnGame;

/// <summary>
/// Acts by a list of rules: the first one whose states hold and whose action is possible decides. Rules have a cooldown,
/// and only so many act in a turn; then the dice are thrown.
/// </summary>
public class RuleBaseAI : SpendingDecisionMaker
{
    /// <summary>The turns of each rule's uses, by its row.</summary>
    private readonly Dictionary<string, Stack<int>> m_usedAction = [];
    /// <summary>Steps of a combo that has begun.</summary>
    private readonly Queue<PlayerInputActionBase> m_nextSteps = [];
    private readonly RuleBaseAI_NewbieUseCardActionChecker m_newbie = new();
    private readonly RuleBaseAI_ComboActionChecker m_combos = new();
    private readonly AI_ActiveSkillActionChecker m_skill = new();

    /// <summary>Without a rule set (<c>null</c>) the AI always throws the dice.</summary>
    public AI_RuleBaseExcelEntity? ruleBaseAIExcel;

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        if (AI_PersonalityExcelManager.Instance.GetDataByID(personality.personalityID) is { } row)
            ruleBaseAIExcel = AI_RuleBaseExcelManager.Instance.GetDataByID(row.ClassStringParam(personality.cardUsageLimit));
        m_usedAction.Clear();
        m_nextSteps.Clear();
    }

    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        var controller = battleInputClass.controller;
        var action = m_nextSteps.TryDequeue(out var step) && step.IsOfUse(controller) && IsSafe(step, controller) ? step : null;
        var mayAct = ruleBaseAIExcel != null && CheckAbleToAction(ownPlayer, controller.dataModel);
        if (action == null && mayAct && (action = await Escape(battleInputClass)) != null) Record(nameof(Escape), controller.dataModel.turnCount);
        if (action == null && mayAct)
            foreach (var rule in GetDetailExcelList(controller.dataModel))
            {
                if (rule.GetActionExcel() is not { } row || !CheckMeetDetailState(ownPlayer, controller.dataModel, rule)) continue;
                if (row.actionType == EAIRuleBaseActionType.Auto)
                {
                    // The action may already lead to the next question, or to the next turn.
                    RecordAction(rule, controller.dataModel.turnCount);
                    await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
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
            var mayPlay = mayAct || (ruleBaseAIExcel != null && controller.dataModel.HasPlayedCardThisTurn);
            action = (mayPlay ? await ActWithoutGain(ownPlayer, battleInputClass) : null) ?? new RollDicePIAction(ownPlayer.playerIndex);
        }
        callBack?.Invoke(action);
        battleInputClass.PIACombo(action);
    }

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
        var limit = RuleBaseAI_ActLimitChecker.GetActLimit(player, model, ruleBaseAIExcel!.actLimit);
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

    public void RecordAction(AI_RuleBaseDetailExcelEntity rule, int turn) => Record(rule.ID, turn);

    private void Record(string action, int turn)
    {
        if (!m_usedAction.TryGetValue(action, out var uses)) m_usedAction.Add(action, uses = []);
        uses.Push(turn);
    }
}
