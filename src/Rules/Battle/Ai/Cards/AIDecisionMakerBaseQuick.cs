namespace ZarnGame;

/// <summary>Makes the same choice as <see cref="AIDecisionMakerBase"/>, synchronously.</summary>
public class AIDecisionMakerBaseQuick : AbstractAIDecisionMakerQuickBattleUse
{
    private readonly CardPlan m_plan = new();

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        m_plan.Clear();
    }

    public override void DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        var controller = battleInputClass.controller;
        var action = m_plan.TakeNextPossible(ownPlayer.playerIndex, controller);
        if (action != null) Log?.Invoke($"Buffered Command:{action.GetPIALog()}");
        else action = DecideAnew(ownPlayer, battleInputClass) ?? new RollDicePIAction(ownPlayer.playerIndex);
        callBack?.Invoke(action);
    }

    private PlayerInputActionBase? DecideAnew(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass)
    {
        var combinations = GetListOfCardCombination(CardCombinations.GetCandidates(ownPlayer));
        if (!CardCombinations.HasThingsToDo(combinations, ownPlayer.currentMana)) return null;
        var values = new List<DecisionResult>();
        // Rest() never suspends in this class, so the task is already complete.
        GetListOfDecisionResult(values, combinations, battleInputClass).GetAwaiter().GetResult();
        if (Log != null) LogAll(values);
        var taste = new DecisionTaste(AIPlayer);
        return m_plan.Begin(taste.GetMaxValueInput(values), ownPlayer, battleInputClass.controller, taste);
    }

    private void LogAll(List<DecisionResult> values)
    {
        foreach (var (index, value) in values.Index())
        {
            string uses = string.Concat(value.ListOfActions.Zip(value.usedCard, static (input, card) =>
                $"{card.GetName()}, Slot={input.targetSlot},param1={input.otherParam1},\n"));
            Log!($"Decision{index}:diceChance={value.DieChanceOffset}  value={value.PointOffset}, cost={value.DecisionCost}, " +
                $"manaPreserve ={value.manaPreserve}\nCards:{uses}");
        }
    }

    public virtual List<List<AbstractZarnCardBase>> GetListOfCardCombination(List<AbstractZarnCardBase> hand) =>
        CardCombinations.KnownTo(AIPlayer, hand);

    public virtual Task GetListOfDecisionResult(
        List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations, BattleInputExecutorBase battleInputClass) =>
        new CardTrials(this, battleInputClass).ValueCombinations(results, combinations);
}
