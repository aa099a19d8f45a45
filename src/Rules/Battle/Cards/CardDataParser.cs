namespace ZarnGame;

/// <summary>Makes cards, passives and starting buffs from the class names that the tables give.</summary>
public class CardDataParser
{
    public static CardDataParser Instance { get; } = new();

    /// <summary>A new card of that class, or none for an unknown name. Its rows are still to be set.</summary>
    public AbstractZarnCardBase? GetCardClassByName(string name) => throw new NotImplementedException();

    public CharacterPassiveBuffBase? GetPassiveClassByName(string name, CardLevelExcelEntity levelRow) =>
        throw new NotImplementedException();

    /// <param name="indexList">The buff's place in the record's list of numbers.</param>
    public VariableAbilityBuffBase? GetVariableBuffClassByName(string name, SingleBattleStartingBuffDBEntity record, int indexList) =>
        throw new NotImplementedException();

    public void init() => throw new NotImplementedException();
}
