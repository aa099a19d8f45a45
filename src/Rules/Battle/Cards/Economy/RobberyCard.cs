/*
 * Picks a run of card ids from the target's deck and gives the caster cards made from them, at
 * this card's own level; nothing is taken from the target. GetEffects uses the input's random
 * value and respects the secret against robbery, while GetForecast draws its own start and skips
 * that check.
 */
namespace ZarnGame;

/// <summary>Copies cards of the target.</summary>
public class RobberyCard : AbstractZarnCardBase
{
    public override int getRandomRequireCount() => 1;

    /// <returns>The ids of the robbed cards.</returns>
    public List<int> CheckAbleToRob(
        BattleModel model, int casterIndex, int targetIndex, UsingCardInput input, out List<DisplayActionBase> checkAntiRobDA)
    {
        var target = model.players[targetIndex];
        var cards = target.GetDeckCardIdList();
        var robbed = TakeFrom(cards, RandomValue.ToIndex(input.randomValues[0], cards.Count));
        // A blocked robbery returns an empty list, so GetEffects then yields only the secret's
        // reaction.
        return target.buffCarrier.CheckAntiRobbery(casterIndex, model, out checkAntiRobDA) ? [] : robbed;
    }

    /// <summary>
    /// The run wraps round the deck: 5 cards, start 4 and count 3 give indexes 4, 0, 1. A count
    /// above the deck size repeats ids.
    /// </summary>
    private List<int> TakeFrom(List<int> cards, int start) => cards.Count == 0
        ? []
        : [.. Enumerable.Range(start, Math.Max(0, (int)cardLevelExcel!.param1)).Select(i => cards[i % cards.Count])];

    /// <summary>
    /// Ids without a substitute come back unchanged.
    /// </summary>
    public static int CheckToReplaceCard(int cardId) => RobberyRevertCardTable.replaceIdDic.GetValueOrDefault(cardId, cardId);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var robbed = CheckAbleToRob(model, input.casterIndex, input.targetPlayerIndex, input, out var answer);
        // Store the level of the copies in the player's info, for the battle's record.
        if (robbed.Count > 0) GetCaster(model, input).info.cardMustHaveLevel.Add(cardBaseExcel!.id);
        return [.. answer, .. Gain(robbed, input)];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var cards = model.players[input.targetPlayerIndex].GetDeckCardIdList();
        return [.. Gain(TakeFrom(cards, RandomGenerator.nextInt(0, cards.Count)), input)];
    }

    private IEnumerable<DisplayActionBase> Gain(List<int> robbed, UsingCardInput input) => robbed.Select(id => new GainOneCardDA(
        input.casterIndex, CheckToReplaceCard(id), cardLevelExcel!.cardLevel, ECardGetType.Robber, targetIndex: -1, canGetMoreCards: true,
        closeAnimation: false));
}
