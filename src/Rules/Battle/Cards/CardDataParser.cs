using System.Reflection;

namespace ZarnGame;

/// <summary>Makes cards, passives and starting buffs from the class names that the tables give.</summary>
public partial class CardDataParser
{
    private readonly Dictionary<string, AbstractZarnCardBase> cardTable = [];
    private readonly Dictionary<string, ConstructorInvoker> passiveTable = [];
    private readonly Dictionary<string, ConstructorInvoker> variableBuffTable = [];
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
            else if (type.IsAssignableTo(typeof(CharacterPassiveBuffBase))) passiveTable.TryAdd(type.Name, ConstructorOf(type));
            else if (type.IsAssignableTo(typeof(VariableAbilityBuffBase))) variableBuffTable.TryAdd(type.Name, ConstructorOf(type));
        }
        isInit = true;
    }

    /// <summary>Creates a card of that class, or returns <c>null</c> for an unknown name. The caller sets its rows.</summary>
    public AbstractZarnCardBase? GetCardClassByName(string name) => cardTable.GetValueOrDefault(name)?.Clone();

    public CharacterPassiveBuffBase? GetPassiveClassByName(string name, CardLevelExcelEntity levelRow) =>
        (CharacterPassiveBuffBase?)passiveTable.GetValueOrDefault(name)?.Invoke(levelRow);

    /// <param name="indexList">The buff's place in the record's list of numbers.</param>
    public VariableAbilityBuffBase? GetVariableBuffClassByName(string name, SingleBattleStartingBuffDBEntity record, int indexList) =>
        (VariableAbilityBuffBase?)variableBuffTable.GetValueOrDefault(name)?.Invoke(record, indexList);

    private static ConstructorInvoker ConstructorOf(Type type) => ConstructorInvoker.Create(type.GetConstructors().Single());
}
