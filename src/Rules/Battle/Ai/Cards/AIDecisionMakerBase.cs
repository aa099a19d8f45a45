namespace ZarnGame;

/// <summary>
/// Tries every way to play each card, and the combinations that its personality knows, and takes the one that suits the
/// personality. Derived classes say which combinations there are.
/// </summary>
public class AIDecisionMakerBase : AbstractAIDecisionMakerBaseClass
{
    /// <summary>The remaining cards of the chosen combination, played one per call.</summary>
    protected CardPlan Plan { get; } = new();

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        Plan.Clear();
    }

    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        await base.DecideActionFunction(ownPlayer, battleInputClass, callBack);
        var action = Plan.TakeNextPossible(ownPlayer.playerIndex, battleInputClass.controller)
            ?? await Escape(battleInputClass)
            ?? await DecideAnew(ownPlayer, battleInputClass)
            ?? await ActWithoutGain(ownPlayer, battleInputClass)
            ?? new RollDicePIAction(ownPlayer.playerIndex);
        callBack?.Invoke(action);
        battleInputClass.PIACombo(action);
    }

    /// <summary>A card that saves the player from their next walk; <c>null</c> if that is safe enough, or no card helps.</summary>
    protected virtual Task<PlayerInputActionBase?> Escape(BattleInputExecutorBase battleInputClass) => Task.FromResult<PlayerInputActionBase?>(null);

    /// <summary>What to do when no card is worth playing; <c>null</c> to throw the dice.</summary>
    protected virtual Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass) =>
        Task.FromResult<PlayerInputActionBase?>(null);

    /// <returns>null if no card is worth playing.</returns>
    private async Task<PlayerInputActionBase?> DecideAnew(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass)
    {
        var combinations = CardCombinations.WorthTrying(
            GetListOfCardCombination(CardCombinations.GetCandidates(ownPlayer)), ownPlayer, battleInputClass.controller.dataModel.turnCount);
        if (combinations.Count == 0) return null;

        var values = new List<DecisionResult>();
        await GetListOfDecisionResult(values, combinations, battleInputClass);
        var choice = GetMaxValueInput(values);
        if (choice.DieChanceOffset > 0) battleInputClass.OnCheckLethal();
        return Plan.Begin(choice, ownPlayer, battleInputClass.controller, new DecisionTaste(AIPlayer));
    }

    public virtual DecisionResult GetMaxValueInput(List<DecisionResult> values) => new DecisionTaste(AIPlayer).GetMaxValueInput(values);

    public virtual List<List<AbstractZarnCardBase>> GetListOfCardCombination(List<AbstractZarnCardBase> hand) =>
        CardCombinations.KnownTo(AIPlayer, hand);

    /// <summary>Adds the best way to play each combination.</summary>
    public virtual Task GetListOfDecisionResult(
        List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations, BattleInputExecutorBase battleInputClass) =>
        new CardTrials(this, battleInputClass).ValueCombinations(results, combinations);
}
