/*
 * Gives card tests a common start and the means to play cards without shipped numbers. CardOn and
 * Card build a card from an area and a few numbers, Use plays it for the first player and executes
 * what it returns, and Give puts a buff on a player at once. They all work on the fixture's one
 * model, so the effects of several uses add up within a test.
 */
namespace ZarnGame;

/// <summary>Three players with heroes, of whom the first is alone against two, and cards with numbers of the test's own.</summary>
public abstract class CardFixture : BoardFixture
{
    protected CardFixture() : base(0, 1, 1)
    {
        GiveHeroes(life: 1000);
        foreach (var player in Model.players) player.currentMana = 50;
        Model.currentPlayerIndex = 0;
    }

    protected static T CardOn<T>(DistanceStruct area, params float[] numbers) where T : AbstractZarnCardBase, new()
    {
        // Numbers that a test leaves out are 0.
        float Number(int i) => numbers.ElementAtOrDefault(i);
        return new T
        {
            cardBaseExcel = new BaseCardExcelEntity { id = 1, areaRule = area.rule, areaDistance = area.range },
            cardLevelExcel = new CardLevelExcelEntity
            {
                cardID = 1, cardLevel = 1, param1 = Number(0), param2 = Number(1), param3 = Number(2), param4 = Number(3), param5 = Number(4),
            },
        };
    }

    protected static T Card<T>(params float[] numbers) where T : AbstractZarnCardBase, new() => CardOn<T>(default, numbers);

    /// <summary>The first player uses it.</summary>
    protected List<DisplayActionBase> Use(AbstractZarnCardBase card, int target = 0, int x = 0, int y = 0, int param = 0, params double[] random)
    {
        // The card is used directly, without checkUsing, so price and reach can't refuse it.
        var actions = card.useThisCard(Model, new UsingCardInput
        {
            casterIndex = 0, targetPlayerIndex = target, targetSlot = new(x, y), otherParam1 = param, randomValues = [.. random],
        });
        // Where is lazy, so an action is asked whether it is pointless after those before it have
        // run. The returned list also holds the skipped ones.
        foreach (var action in actions.Where(action => !action.IsPointless(Model))) action.ExcuteOutside(Model);
        return actions;
    }

    protected int Life(int index) => Player(index).currentLife;

    protected void Give(int index, AbilityBuffBase buff)
    {
        foreach (var action in Player(index).buffCarrier.AddBuff(buff, Model)) action.ExcuteOutside(Model);
    }

    protected IEnumerable<AbilityBuffBase> Buffs(int index) => Player(index).buffCarrier.buffDictionary.Values;
}
