namespace ZarnGame;

/// <summary>The usual opponent: tries every card, and then every two that are useful on their own.</summary>
public class AIDecisionMakerBaseV2 : AIDecisionMakerBase
{
    public override List<List<AbstractZarnCardBase>> GetListOfCardCombination(List<AbstractZarnCardBase> hand) =>
        CardCombinations.OfOneCard(hand);

    public override Task GetListOfDecisionResult(
        List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations, BattleInputExecutorBase battleInputClass) =>
        new CardTrials(this, battleInputClass).ValueCardsAndPairs(results, combinations);
}
