/*
 * Gives the caster copies of cards picked from their deck and hand, one random value to a pick.
 * The played skill and the forecast both run GetDaList, the first with the input's values, the
 * second with newly drawn ones. Picking ends after param3 cards, with nothing to pick from, or
 * after a card that costs less than param2.
 */
namespace ZarnGame;

/// <summary>Draws copies of the caster's own cards until a cheap one comes.</summary>
public class Dicewright_SuperDetective_V2_ChCard : CharacterActiveSkillCardBase
{
    public const string detectiveEffectName = "Detective";

    public override int getRandomRequireCount() => (int)cardLevelExcel!.param3;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDaList(model, input, input.randomValues);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        GetDaList(model, input, RandomGenerator.NextValues(getRandomRequireCount()));

    public List<DisplayActionBase> GetDaList(BattleModel model, UsingCardInput input, List<double> randomValues)
    {
        var (caster, numbers) = (model.players[input.casterIndex], cardLevelExcel!);
        var actions = new List<DisplayActionBase>
        {
            new PerformanceDA(TriggerEvent.Dicewright_SuperDetector_Ult), caster.currentSlot!.ShowEffect(detectiveEffectName),
        };
        // A card that is played brings more values than it asks for.
        foreach (var value in randomValues.Take((int)numbers.param3))
        {
            // Null means that deck and hand are both empty; the show above is still returned.
            if (GetOneCardFromDeck(caster, value) is not { } card) break;
            // The copy gets this skill's level, not the level of the card it was picked from.
            actions.Add(new GainOneCardDA(
                caster.playerIndex, card.cardBaseExcel!.id, numbers.cardLevel, ECardGetType.Skill, targetIndex: -1, canGetMoreCards: true,
                closeAnimation: false));
            // Tested after the copy is added, so the cheap card is given too. With param2 = 3,
            // costs of 5, 3 and 2 give three cards, as 3 is not below 3.
            if (card.cardLevelExcel!.manaCost < numbers.param2) break;
        }
        return actions;
    }

    /// <summary>The card stays where it is.</summary>
    public static AbstractZarnCardBase? GetOneCardFromDeck(PlayerBase player, double randomValue)
    {
        // A new list, so picking leaves deck and hand alone, and one card can come up more than
        // once.
        List<AbstractZarnCardBase> cards = [.. player.cardControl.deck, .. player.cardControl.hands.Values];
        return cards.Count == 0 ? null : cards.ChooseBy(randomValue);
    }
}
