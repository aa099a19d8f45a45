namespace ZarnGame;

/// <summary>The usual opponent: tries every card, and then every two that are useful on their own. The best players try whole turns.</summary>
public class AIDecisionMakerBaseV2 : AIDecisionMakerBase
{
    /// <summary>What the best players keep for the card that they draw.</summary>
    private const int ManaForTheNextCard = 20;
    /// <summary>In points; the card that is drawn is worth about that much. More is lost where an enemy is led past a trap, for instance.</summary>
    private const float MostLossForTheNextCard = 40;

    /// <summary>How many uses of cards the best players try before a decision.</summary>
    protected virtual int TrialsOfATurn => 100;

    private bool SeesPlans => new DecisionTaste(AIPlayer).SeesPlans;

    public override List<List<AbstractZarnCardBase>> GetListOfCardCombination(List<AbstractZarnCardBase> hand) =>
        CardCombinations.OfOneCard(hand);

    public override Task GetListOfDecisionResult(
        List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations, BattleInputExecutorBase battleInputClass)
    {
        var trials = new CardTrials(this, battleInputClass);
        return SeesPlans ? trials.ValueTurns(results, TrialsOfATurn) : trials.ValueCardsAndPairs(results, combinations);
    }

    /// <summary>
    /// Whoever doesn't take the best card needs this, or they would walk into a trap with the way out in their hand. The weakest players don't look ahead.
    /// </summary>
    protected override async Task<PlayerInputActionBase?> Escape(BattleInputExecutorBase battleInputClass) =>
        AIPlayer.aiUsingCardType is EAIUsingCardType.UsingCardWithMiddleDownEfficiency or EAIUsingCardType.UsingCardWithMiddleUpEfficiency
            ? await new CardTrials(this, battleInputClass).FindEscape(action =>
                action.IsOfUse(battleInputClass.controller) && IsSafe(action, battleInputClass.controller))
            : null;

    /// <summary>The best players don't let cards that suit no moment block their hand.</summary>
    protected override Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass) =>
        SeesPlans ? PlayForTheNextCard(ownPlayer, battleInputClass, ManaForTheNextCard) : base.ActWithoutGain(ownPlayer, battleInputClass);

    /// <summary>The cheapest card of the hand that does no harm, for the one that is drawn in its place.</summary>
    /// <param name="manaToKeep">Must be left afterwards.</param>
    protected async Task<PlayerInputActionBase?> PlayForTheNextCard(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, int manaToKeep)
    {
        var controller = battleInputClass.controller;
        var trials = new CardTrials(this, battleInputClass);
        foreach (var card in CardCombinations.GetCandidates(ownPlayer)
            .Where(card => ownPlayer.cardControl.hands.ContainsValue(card) && ownPlayer.currentMana - GetManaCost(card) >= manaToKeep).OrderBy(GetManaCost))
        {
            if (await trials.FindBestUse(card) is not { PointOffset: > -MostLossForTheNextCard, ListOfActions: [var use, ..] }) continue;
            var action = new UseCardPIAction(ownPlayer.playerIndex, use);
            if (!action.IsOfUse(controller) || !IsSafe(action, controller)) continue;
            if (LeavesOthersAlone(action, controller.dataModel)) return action;
        }
        return null;
    }

    /// <summary>
    /// An attack that finds no enemy in reach would be aimed at the player's own bombs. An enemy who is brought near hits back, and one who is kept from
    /// walking meets fewer traps.
    /// </summary>
    private bool LeavesOthersAlone(UseCardPIAction action, BattleModel model)
    {
        var after = Copy(model);
        action.targetCard!.PreExecuteAtModel(after, action.useCardInput);
        return OwnTraps.Count(after) >= OwnTraps.Count(model) && after.getEnemyPlayer(action.playerIndex)
            .TrueForAll(enemy => enemy.Place == model.players[enemy.playerIndex].Place && WalksAs(enemy, model.players[enemy.playerIndex]));

        static bool WalksAs(PlayerBase player, PlayerBase before) => PossibleMoves(player).SequenceEqual(PossibleMoves(before));
    }

    /// <summary>Whether a card that wasn't chosen for its gain does its own player no harm.</summary>
    protected bool IsSafe(PlayerInputActionBase action, BattleController controller) =>
        action.GetUse() is not { } use || IsSafe(controller.dataModel, use.Card, use.Input);
}
