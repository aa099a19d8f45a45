/*
 * Rebuilds the list of rules that scored in a solo fight. InitRule keeps the score points whose
 * row ID is among the event's rule names, and AddRule clones a line for each; a caller can also
 * add lines itself and fill them with Show.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lists what each point rule of the event has earned in a fight.</summary>
[NeedsRect]
public class SingleModeResult_RuleRegion : Component
{
    [Part] public SingleRuleInResult singleRulePre = null!;
    [Part] public Transform populateSingleRulePlace = null!;

    /// <returns>The sum of the listed points.</returns>
    public long InitRule(BattleModel model, int playerIndex, SingleBattleMainDBEntity? soloEvent)
    {
        populateSingleRulePlace.RemoveAllChilds();
        // Without an event the set is empty, so no score passes the filter and the sum is 0.
        var rules = soloEvent?.pointRuleDic.Values.Select(static rule => rule.ruleName).ToHashSet() ?? [];
        var earned = model.GetScorePoints(playerIndex)?.FindAll(score => rules.Contains(score.row.ID)) ?? [];
        foreach (var (row, points) in earned) AddRule().Init(row, points);
        return earned.Sum(static score => score.points);
    }

    public SingleRuleInResult AddRule()
    {
        var line = SceneObject.Instantiate(singleRulePre.Object, populateSingleRulePlace);
        line.Active = true;
        return line.GetComponent<SingleRuleInResult>()!;
    }
}
