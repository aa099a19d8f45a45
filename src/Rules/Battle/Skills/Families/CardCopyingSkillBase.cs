namespace ZarnGame;

/// <summary>Copies cards that lie one after the other, as many as its first number says.</summary>
public abstract class CardCopyingSkillBase : CharacterActiveSkillCardBase
{
    public override int getRandomRequireCount() => 1;

    /// <param name="cards">Base card ids. When they run out, it goes on with the first.</param>
    protected List<DisplayActionBase> Copy(List<int> cards, int start, ECardGetType getType, UsingCardInput input) => cards.Count == 0
        ? []
        : [.. Enumerable.Range(start, Math.Max(0, (int)cardLevelExcel!.param1)).Select(i => Copy(cards[i % cards.Count], getType, input))];

    private GainOneCardDA Copy(int id, ECardGetType getType, UsingCardInput input)
    {
        var lowest = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(id)?.cardLevel ?? 1;
        return new(
            input.casterIndex, RobberyCard.CheckToReplaceCard(id), Math.Max(lowest, cardLevelExcel!.cardLevel), getType, input.targetPlayerIndex,
            canGetMoreCards: true, closeAnimation: false);
    }

    protected static int StartFor(List<int> cards, UsingCardInput input) => RandomValue.ToIndex(input.randomValues[0], cards.Count);

    /// <summary>The AI has no random values yet.</summary>
    protected List<DisplayActionBase> CopyAnywhere(List<int> cards, ECardGetType getType, UsingCardInput input) =>
        cards.Count == 0 ? [] : Copy(cards, RandomGenerator.nextInt(0, cards.Count), getType, input);
}
