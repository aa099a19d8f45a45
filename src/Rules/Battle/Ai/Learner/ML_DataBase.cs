namespace ZarnGame;

/// <summary>A part of a position as a learner reads it: a flat list of integers in a fixed order.</summary>
public class ML_DataBase
{
    public virtual List<int> GetMLEncode() => [];

    /// <summary>Each value's position among the enumeration's values; negative values come last.</summary>
    public static Dictionary<T, int> GetLookUpDictionaryOfEnum<T>() where T : struct, Enum =>
        Enum.GetValues<T>().Index().ToDictionary(static entry => entry.Item, static entry => entry.Index);

    protected static int Flag(bool isSet) => isSet ? 1 : 0;

    /// <summary>A 1 at the value's index among zeros; a value out of range gives only zeros.</summary>
    protected static IEnumerable<int> OneHot(int value, int length) => Enumerable.Range(0, length).Select(index => Flag(index == value));

    protected static IEnumerable<int> EncodeAll(IEnumerable<ML_DataBase?> records) => records.SelectMany(static record => record?.GetMLEncode() ?? []);
}
