/*
 * Replaces the combinations and their valuation, and leaves plan, choice and dice to the base
 * class.
 */
namespace ZarnGame;

/// <summary><see cref="AIDecisionMakerBaseV2"/> in the form of <see cref="AIDecisionMakerBaseQuick"/>.</summary>
public class AIDecisionMakerBaseV2Quick : AIDecisionMakerBaseQuick
{
    /// <summary>
    /// Copies with the same id and isFromDeck count once; the personality's known combinations are
    /// not added.
    /// </summary>
    public override List<List<AbstractZarnCardBase>> GetListOfCardCombination(List<AbstractZarnCardBase> hand) =>
        CardCombinations.OfOneCard(hand);

    public override Task GetListOfDecisionResult(
        List<DecisionResult> results, List<List<AbstractZarnCardBase>> combinations, BattleInputExecutorBase battleInputClass) =>
        new CardTrials(this, battleInputClass).ValueCardsAndPairs(results, combinations);
}
