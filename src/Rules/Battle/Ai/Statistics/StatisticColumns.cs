/*
 * Turns a hero id or a column name into a value of a statistics row. HeroWinRateRow asks HeroName
 * for the column name first, while card rows build the name themselves; both then call Value,
 * which finds the property by reflection and remembers it.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Morvia.Game.Entity;

/// <summary>Reads the columns of statistics by the hero or card that they stand for.</summary>
internal static class StatisticColumns
{
    /// <summary>
    /// Keyed by row type as well as name, since a PropertyInfo belongs to a type. Null is stored
    /// too, so a missing column is searched for only once.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), PropertyInfo?> Columns = [];

    /// <summary>
    /// Each name must equal a property of HeroWinRateRow exactly, including case.
    /// </summary>
    private static readonly Dictionary<int, string> Heroes = new()
    {
        [1011] = "Zephine",
        [1021] = "Sorrel",
        [1031] = "Vyx",
        [1041] = "Dunmoor",
        [1051] = "Pimsy",
        [1061] = "LadyVostra",
        [1071] = "Harrowdel",
        [1081] = "Tobrick",
        [1091] = "Corvin",
        [1101] = "Tomaki",
        [1111] = "Korrinel",
        [1121] = "Dicewright",
        [1131] = "PrincessYlvane",
        [1141] = "OldFarrow",
        [1151] = "Pipkin",
        [1161] = "Fennick",
        [1171] = "SamuraiDorin",
        [1301] = "LadyVostra_Pirate",
        [1302] = "Dicewright_SuperDetector",
        [1303] = "Corvin_SpaceWarrior",
        [1305] = "Sorrel_Wizzard",
        [1306] = "Vyx_SnowGirl",
        [1307] = "Tomaki_TechNinja",
        [1308] = "Harrowdel_Suit",
        [1309] = "Harrowdel_Gravos",
        [1311] = "Korrinel_KungFu",
        [1312] = "Pipkin_Mafia",
    };

    public static string HeroName(int heroId) => Heroes.GetValueOrDefault(heroId, "");

    /// <summary>
    /// The type test turns both a missing property and one that isn't a float into 0.
    /// </summary>
    public static float Value(object row, string column) =>
        Columns.GetOrAdd((row.GetType(), column), static key => key.Item1.GetProperty(key.Item2))?.GetValue(row) is float value ? value : 0;
}
