namespace ZarnGame;

/// <summary>Makes cards, passives and starting buffs from the class names that the tables give.</summary>
public partial class CardDataParser
{
    private readonly Dictionary<string, AbstractZarnCardBase> cardTable = [];
    private readonly Dictionary<string, Type> passiveTable = [];
    private readonly Dictionary<string, Type> variableBuffTable = [];
    private bool isInit;

    public static CardDataParser Instance { get; } = new();

    private CardDataParser() => init();

    public void init()
    {
        if (isInit) return;
        foreach (var type in typeof(CardDataParser).Assembly.GetTypes())
        {
            if (!type.IsClass || type.IsAbstract) continue;
            if (type.IsAssignableTo(typeof(AbstractZarnCardBase)) && !cardTable.ContainsKey(type.Name))
                cardTable.Add(type.Name, (AbstractZarnCardBase)Activator.CreateInstance(type)!);
            else if (type.IsAssignableTo(typeof(CharacterPassiveBuffBase))) passiveTable.TryAdd(type.Name, type);
            else if (type.IsAssignableTo(typeof(VariableAbilityBuffBase))) variableBuffTable.TryAdd(type.Name, type);
        }
        isInit = true;
    }

    /// <summary>Creates a card of that class, or returns <c>null</c> for an unknown name. The caller sets its rows.</summary>
    public AbstractZarnCardBase? GetCardClassByName(string name) => cardTable.GetValueOrDefault(name)?.Clone();

    public CharacterPassiveBuffBase? GetPassiveClassByName(string name, CardLevelExcelEntity levelRow) =>
        Make<CharacterPassiveBuffBase>(passiveTable, name, levelRow);

    /// <param name="indexList">The buff's place in the record's list of numbers.</param>
    public VariableAbilityBuffBase? GetVariableBuffClassByName(string name, SingleBattleStartingBuffDBEntity record, int indexList) =>
        Make<VariableAbilityBuffBase>(variableBuffTable, name, record, indexList);

    private static T? Make<T>(Dictionary<string, Type> table, string name, params object[] arguments) where T : class =>
        table.TryGetValue(name, out var type) ? (T)Activator.CreateInstance(type, arguments)! : null;
}
