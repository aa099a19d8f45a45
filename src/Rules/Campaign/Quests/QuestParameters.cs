using System.Globalization;

namespace ZarnGame;

/// <summary>Reads the text parameters of a quest's row, and counts by them.</summary>
internal static class QuestParameters
{
    /// <summary>Pieces that name no value are dropped.</summary>
    public static List<T> ListOf<T>(string text) where T : struct, Enum => [.. MorViaFunctions.StringToStringList(text).Select(ValueOf<T>).OfType<T>()];

    public static T? ValueOf<T>(string name) where T : struct, Enum => Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : null;

    public static int NumberOf(string text, int otherwise) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : otherwise;

    /// <summary>How often the value is listed. An empty list matches everything once.</summary>
    public static int Matches<T>(this List<T> listed, T? value) where T : struct, Enum => listed.Count == 0 ? 1 : listed.Count(entry => entry.Equals(value));

    public static bool NamesWonder(string name, EWonderType type) => name == "None" || ValueOf<EWonderType>(name) == type;

    /// <summary>What one hit adds to a quest. Heals and reflected damage add nothing.</summary>
    public static int AmountOf(DamageData hit, string progressType) => hit.damageType != EDamageType.NormalDamage ? 0
        : progressType == nameof(EDamageProgressType.dealDamageValue) ? hit.getFinalValue()
        : hit.getFinalValue() >= 1 ? 1 : 0;
}

public enum EDamageProgressType
{
    /// <summary>Counts like <see cref="dealDamageTime"/>.</summary>
    None = 0,

    /// <summary>One for each hit.</summary>
    dealDamageTime = 1,

    dealDamageValue = 2,
}
