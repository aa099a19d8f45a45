using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>Players 0 and 1 are one team, 2 is alone; it is player 0's turn.</summary>
public abstract partial class GodsFixture : BoardFixture
{
    protected const int Life = 3000;

    /// <summary>What actions don't take back: ids and statistics run on.</summary>
    private static readonly string[] RunsOn =
        ["modelType", "m_modelType", "counter", nameof(BattleModel.nextNPCID), nameof(BattleModel.allPastDA),
            nameof(BattleModel.pastDAQueue), nameof(BattleModel.logger)];

    protected GodsFixture() : base(0, 0, 1)
    {
        GiveHeroes(Life);
        Put(1, 3, 0, EDirection.Up);
        Put(2, 3, 3, EDirection.Left);
        Model.currentPlayerIndex = 0;
    }

    protected IEnumerable<AbilityBuffBase> Buffs(int player) => Player(player).buffCarrier.buffDictionary.Values;

    protected T Give<T>(int player, T buff) where T : AbilityBuffBase
    {
        Run(Player(player).buffCarrier.AddBuff(buff, Model, int.MinValue, shouldExclusive: false));
        return (T)Buffs(player).Last(held => held is T);
    }

    /// <summary>Applies actions, and gives their names without "DA".</summary>
    protected string Run(List<DisplayActionBase>? actions)
    {
        foreach (var action in actions ?? []) action.ExcuteOutside(Model);
        return string.Join(' ', (actions ?? []).Select(static action => action.GetType().Name[..^2]));
    }

    /// <summary>Applies actions and takes them back, which must leave the battle as it was.</summary>
    protected string TryOut(Func<List<DisplayActionBase>?> act)
    {
        var before = new BattleModel(Model, EBattleModelType.Data);
        var actions = act() ?? [];
        var names = Run(actions);
        foreach (var action in Enumerable.Reverse(actions)) action.UndoOutside(Model);
        Assert.Null(GraphDifference.Find(before, Model, RunsOn));
        return names;
    }

    protected List<DisplayActionBase> Hurt(int player, int value, EDamageSourceType source = EDamageSourceType.Missile, EDamageType type = default) =>
        [new ReceiveDamageDA(player, new DamageData(source) { damageType = type, originValue = value })];

    /// <summary>A value under the strength that all these heroes have.</summary>
    protected int Strong(int value) => (int)Math.Round(value * Player(0).info.getAttackRatio() / 100.0);

    [GeneratedRegex("-?[0-9]+")]
    private static partial Regex Number { get; }

    /// <summary>The numbers in a text.</summary>
    protected static IEnumerable<int> Numbers(string text) => Number.Matches(text).Select(static match => int.Parse(match.Value));

    protected IEnumerable<int> NumbersTold(AbilityBuffBase buff) =>
        Numbers(buff.GetRealDesc(Model.players.Find(player => player.buffCarrier.buffDictionary.ContainsValue(buff)), Model));

    /// <summary>A card of level 4 with numbers of the test's own.</summary>
    protected static T Card<T>(params float[] numbers) where T : AbstractZarnCardBase
    {
        var row = BaseCardExcelManager.Instance.GetList().First(static row => row.cardFunctionID == typeof(T).Name);
        var card = (T)CardDataParser.Instance.MakeCard(row.id);
        float At(int index) => numbers.ElementAtOrDefault(index);
        card.cardLevelExcel = new() { cardID = row.id, cardLevel = 4, param1 = At(0), param2 = At(1), param3 = At(2), param4 = At(3) };
        return card;
    }
}
