/*
 * Decides in three steps: the next card of a plan already begun, else a fresh valuation of the
 * combinations, else the dice. The plan is the state kept between calls, and Init has to empty it
 * before a new personality is used. Derived classes change which combinations are tried and how
 * they are valued, while the choice itself stays here.
 */
namespace ZarnGame;

/// <summary>
/// Chooses like <see cref="AIDecisionMakerBase"/>, synchronously. It also tries cards that the player can't pay for yet, and throws the dice to save
/// for one that is clearly the best.
/// </summary>
public class AIDecisionMakerBaseQuick : AbstractAIDecisionMakerQuickBattleUse
{
    private readonly CardPlan m_plan = new();

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        m_plan.Clear();
    }

    /// <summary>
    /// The action leaves only through callBack; unlike the asynchronous version, this one doesn't
    /// pass it to PIACombo itself.
    /// </summary>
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
        // Cards that are too dear stay in only beside something affordable, and only while the
        // skill isn't due. With 30 mana, costs of 20 and 50 are both tried; 50 alone leaves an
        // empty list, and the dice are thrown.
        var combinations = CardCombinations.WorthTrying(
            GetListOfCardCombination(CardCombinations.GetCandidates(ownPlayer, onlyAffordable: false)), ownPlayer,
            battleInputClass.controller.dataModel.turnCount);
        if (combinations.Count == 0) return null;
        var values = new List<DecisionResult>();
        // Rest() never suspends in this class, so the task is already complete.
        GetListOfDecisionResult(values, combinations, battleInputClass).GetAwaiter().GetResult();
        if (Log != null) LogAll(values);
        var taste = new DecisionTaste(AIPlayer);
        var choice = taste.GetMaxValueInput(values);
        // Looks at the chosen result alone, so trials that lost don't trigger the check.
        if (choice.DieChanceOffset > 0) battleInputClass.OnCheckLethal();
        // A null from here makes the caller throw the dice.
        return m_plan.Begin(choice, ownPlayer, battleInputClass.controller, taste);
    }

    /// <summary>
    /// Call it only when Log is set. Each use is paired with the card at the same position.
    /// </summary>
    private void LogAll(List<DecisionResult> values)
    {
        foreach (var (index, value) in values.Index())
        {
            var uses = string.Concat(value.ListOfActions.Zip(value.usedCard, static (input, card) =>
                $"{card.GetName()}, Slot={input.targetSlot},param1={input.otherParam1},\n"));
            Log!($"Decision{index}:diceChance={value.DieChanceOffset}  value={value.PointOffset}, cost={value.DecisionCost}, " +
                $"manaPreserve ={value.manaPreserve}\nCards:{uses}");
        }
    }

    /// <summary>
    /// Copies of a card are not merged: two of the same card make two combinations.
    /// </summary>
    public virtual List<List<AbstractZarnCardBase>> GetListOfCardCombination(List<AbstractZarnCardBase> hand)
    {
        List<List<AbstractZarnCardBase>> combinations = [.. hand.Select(static card => new List<AbstractZarnCardBase> { card })];
        CardCombinations.AddCombo(combinations, hand, AIPlayer);
        return combinations;
    }

    /// <summary>
    /// An override must return a task that completes without suspending, because DecideAnew blocks
    /// on it.
    /// </summary>
    public virtual Task GetListOfDecisionResult(
        List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations, BattleInputExecutorBase battleInputClass) =>
        new CardTrials(this, battleInputClass).ValueCombinations(results, combinations);
}
