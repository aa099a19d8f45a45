/*
 * Builds the copies in a fixed order: the anti-robbery check, an effect on the target's slot, then
 * a performance and a copy for each card taken. The forecast skips the check and the show. Both
 * take their ids from CardsOf, so they draw on the same pool.
 */
namespace ZarnGame;

/// <summary>Copies cards from all that the target has had.</summary>
public class Dicewright_ChCard : CardCopyingSkillBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        // When the check stops the skill, the actions it put into answer are returned alone;
        // otherwise the skill appends its own to that same list.
        if (!CheckAbleToRob(model, input.casterIndex, input.targetPlayerIndex, out var answer)) return answer;
        var cards = CardsOf(model, input);
        answer.Add(model.players[input.targetPlayerIndex].currentSlot!.ShowEffect("StealSky"));
        if (cards.Count == 0) return answer;

        foreach (var (i, copy) in Copy(cards, StartFor(cards, input), ECardGetType.DicewrightActiveSkill, input).Index())
        {
            answer.Add(new PerformanceDA(TriggerEvent.Dicewright_Ult));
            answer.Add(copy);
            // The panel start follows the first copy: two copies give show, copy, start, show,
            // copy, end.
            if (i == 0) answer.Add(new PanelControlDA(ControlPanelType.DicewrightActiveStart));
        }
        answer.Add(new PanelControlDA(ControlPanelType.DicewrightActiveEnd));
        return answer;
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        CopyAnywhere(CardsOf(model, input), ECardGetType.DicewrightActiveSkill, input);

    /// <summary>
    /// Sorting by key keeps the id order independent of how allCards enumerates.
    /// </summary>
    private static List<int> CardsOf(BattleModel model, UsingCardInput input) => [.. model.players[input.targetPlayerIndex].cardControl.allCards
        .OrderBy(static card => card.Key)
        .Select(static card => card.Value.cardBaseExcel!.id)];

    /// <summary>Whether no secret of the target stops it.</summary>
    public static bool CheckAbleToRob(BattleModel model, int casterIndex, int targetIndex, out List<DisplayActionBase> checkAntiRobDA) =>
        !model.players[targetIndex].CheckAntiRobbery(casterIndex, model, out checkAntiRobDA);
}
