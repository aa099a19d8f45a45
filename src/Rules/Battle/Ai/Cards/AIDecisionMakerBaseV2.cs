namespace ZarnGame;

/// <summary>The usual opponent: tries every card, and then every two that are useful on their own.</summary>
public class AIDecisionMakerBaseV2 : AIDecisionMakerBase
{
    /// <summary>What the best players keep for the card that they draw.</summary>
    private const int ManaForTheNextCard = 20;
    /// <summary>So little mana doesn't keep them from any other card.</summary>
    private const int NextToNothing = 2;
    /// <summary>A hand of free cards could go round for ever.</summary>
    private const int MostCardsInATurn = 8;
    /// <summary>In points; the card that is drawn is worth about that much. More is lost where an enemy is led past a trap, for instance.</summary>
    private const float MostLossForTheNextCard = 40;
    private const string TrapTag = "trap";

    public override List<List<AbstractZarnCardBase>> GetListOfCardCombination(List<AbstractZarnCardBase> hand) =>
        CardCombinations.OfOneCard(hand);

    public override Task GetListOfDecisionResult(
        List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations, BattleInputExecutorBase battleInputClass) =>
        new CardTrials(this, battleInputClass).ValueCardsAndPairs(results, combinations);

    /// <summary>
    /// Whoever doesn't take the best card needs this, or they would walk into a trap with the way out in their hand. The weakest players don't look ahead.
    /// </summary>
    protected override async Task<PlayerInputActionBase?> Escape(BattleInputExecutorBase battleInputClass) =>
        AIPlayer.aiUsingCardType is EAIUsingCardType.UsingCardWithMiddleDownEfficiency or EAIUsingCardType.UsingCardWithMiddleUpEfficiency
            ? await new CardTrials(this, battleInputClass).FindEscape(action =>
                action.CheckAction(battleInputClass.controller).IsGeneralSuccsess() && IsSafe(action, battleInputClass.controller))
            : null;

    /// <summary>What costs next to nothing is played first, for a greater choice.</summary>
    protected override Task<PlayerInputActionBase?> MakeRoom(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass) =>
        WantsAnotherCard(battleInputClass)
            ? PlayForTheNextCard(ownPlayer, battleInputClass, ownPlayer.currentMana - NextToNothing, playsAttacks: false)
            : base.MakeRoom(ownPlayer, battleInputClass);

    /// <summary>The best players don't let cards that suit no moment block their hand.</summary>
    protected override Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass) =>
        WantsAnotherCard(battleInputClass)
            ? PlayForTheNextCard(ownPlayer, battleInputClass, ManaForTheNextCard, playsAttacks: false)
            : base.ActWithoutGain(ownPlayer, battleInputClass);

    private bool WantsAnotherCard(BattleInputExecutorBase battleInputClass) =>
        new DecisionTaste(AIPlayer).SeesPlans && battleInputClass.controller.dataModel.CardsPlayedThisTurn < MostCardsInATurn;

    /// <summary>The cheapest card of the hand that does no harm, for the one that is drawn in its place.</summary>
    /// <param name="manaToKeep">Must be left afterwards.</param>
    protected async Task<PlayerInputActionBase?> PlayForTheNextCard(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, int manaToKeep, bool playsAttacks)
    {
        var controller = battleInputClass.controller;
        var trials = new CardTrials(this, battleInputClass);
        // An attack that hits nobody looks silly, so it comes last.
        foreach (var card in CardCombinations.GetCandidates(ownPlayer).Where(card =>
            card.isFromDeck && !NeedsPlan(card) && ownPlayer.currentMana - GetManaCost(card) >= manaToKeep && (playsAttacks || !IsAttack(card)))
            .OrderBy(IsAttack).ThenBy(GetManaCost))
        {
            if (await trials.FindBestUse(card) is not { PointOffset: > -MostLossForTheNextCard, ListOfActions: [var use, ..] }) continue;
            var action = new UseCardPIAction(ownPlayer.playerIndex, use);
            if (action.CheckAction(controller).IsGeneralSuccsess() && IsSafe(action, controller) && SparesOwnTraps(action, controller.dataModel)) return action;
        }
        return null;
    }

    /// <summary>
    /// An obstacle stops its own player as well as anybody else. An enemy who is brought near hits back, and one who is kept from walking meets fewer traps.
    /// </summary>
    private static bool NeedsPlan(AbstractZarnCardBase card) => card.GetTargetType() == EBattleTargetType.EnemyPlayer
        ? ForcedStop.IsMove(card)
        : card.cardBaseExcel!.cardTags.Contains(TrapTag) && !card.cardBaseExcel.DealsDamage;

    /// <summary>What is laid on the road waits for somebody, and a ride brings its player on, so they are no attacks here.</summary>
    private static bool IsAttack(AbstractZarnCardBase card) => card.cardBaseExcel!.CardDisplayType == ECardDisplayType.Attack
        && card.GetTargetType() != EBattleTargetType.EmptySpace && !card.cardBaseExcel.cardTags.Contains(TrapTag) && card is not RandomPutKNPCCard
        && !ForcedStop.IsMove(card);

    /// <summary>An attack that finds no enemy in reach would be aimed at the player's own bombs.</summary>
    private bool SparesOwnTraps(UseCardPIAction action, BattleModel model)
    {
        var after = Copy(model);
        action.targetCard!.PreExecuteAtModel(after, action.useCardInput);
        return OwnTraps.Count(after) >= OwnTraps.Count(model);
    }

    /// <summary>Whether a card that wasn't chosen for its gain does its own player no harm.</summary>
    protected bool IsSafe(PlayerInputActionBase action, BattleController controller) => action switch
    {
        UseCardPIAction { targetCard: { } card } use => IsSafe(controller.dataModel, card, use.useCardInput),
        UseActiveSkillPIAction { targetCard: { } skill } use => IsSafe(controller.dataModel, skill, use.useCardInput),
        _ => true,
    };
}
