using System.Reflection;

namespace ZarnGame;

/// <summary>
/// The game's settings. The values here are the defaults; the parameter table replaces those it names.
/// </summary>
public partial class GameDefinitions
{
    public static GameDefinitions Instance => GameContext.Current.Tables.Definitions;

    /// <summary>Writes the table's values into the fields they name. A value that does not fit changes nothing at all.</summary>
    public void ApplyParameters(IEnumerable<ParamExcelEntity> parameters)
    {
        var changes = parameters.Select(row => (Field: FindField(row.id), Value: ParseValue(row))).ToList();
        foreach (var (field, value) in changes) field.SetValue(this, value);
    }

    public int GetMaxEloPointByArenaType(EArenaType type) =>
        type == EArenaType.Standard ? MAX_ELO_POINT : int.MaxValue;

    /// <summary>The cards that a new player owns, by the starting set they drew.</summary>
    public List<int> GetStartCardList_New(int index) =>
        [.. StartCardList_Public, .. index switch { 3 => StartCardList_3, 2 => StartCardList_2, _ => StartCardList_1 }];

    public int GetFirstCharacter_New(int index) => index switch { 3 => FirstChar_3, 2 => FirstChar_2, _ => FirstChar_1 };

    public List<int> GetFirstDeck_New(int index) => index switch { 3 => FirstDeck_3, 2 => FirstDeck_2, _ => FirstDeck_1 };

    private static object ParseValue(ParamExcelEntity row)
    {
        try
        {
            return CellConverter.Parse(row.value, FindField(row.id).FieldType);
        }
        catch (FormatException fault)
        {
            throw new FormatException($"Parameter {row.id}: {fault.Message}", fault);
        }
    }

    private static FieldInfo FindField(string name) =>
        typeof(GameDefinitions).GetField(name, BindingFlags.Public | BindingFlags.Instance)
        ?? throw new FormatException($"Parameter {name} names no setting");
}
