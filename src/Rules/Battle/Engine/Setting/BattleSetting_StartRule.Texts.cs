/*
 * Converts a start rule to and from its replay text, and to a separate text for the log. The
 * replay text has three parts split by '/': type, offers and counts. Ids must not contain any of
 * the separators '/', ';', '=' or ':', or they will not read back as written.
 */
using System.Globalization;

namespace ZarnGame;

// The rule as text: for replay records, such as "BlessSelection/0=A:B;1=C:D/0=1;1=1", and for the log.
public partial class BattleSetting_StartRule
{
    private const string Nothing = "EMPTY";

    /// <summary>The text of replay records.</summary>
    public string ToJsonString() => string.Join(
        '/', startRuleType,
        string.Join(';', byPlayersParams.Select(static offer => $"{offer.Key}={string.Join(':', offer.Value)}")),
        string.Join(';', byPlayerAllowCount.Select(static count => $"{count.Key}={count.Value}")));

    /// <summary>A text that can't be read gives a battle without choices.</summary>
    public void DeserialzeWithString(string? text)
    {
        // Clears old entries first, since Read adds to the dictionaries and a key already there
        // would throw.
        InitWithNone();
        if (text is null or "" or Nothing) return;
        try { Read(text.Split('/')); }
        catch (Exception fault) when (fault is FormatException or OverflowException or ArgumentException or IndexOutOfRangeException)
        {
            // Read may have filled some fields before it failed; this drops them.
            InitWithNone();
        }
    }

    /// <summary>
    /// Throws on bad input and leaves the clean-up to the caller. A text with fewer than three
    /// parts fails on the index.
    /// </summary>
    private void Read(string[] parts)
    {
        startRuleType = Enum.Parse<EBattleStartRuleType>(parts[0]);
        // Enum.Parse also accepts numbers with no named member, so those are refused here.
        if (!Enum.IsDefined(startRuleType)) throw new FormatException();
        // "1=" gives player 1 an empty list, not a list with one empty id.
        foreach (var (player, ids) in ReadEntries(parts[1])) byPlayersParams.Add(player, ids == "" ? [] : [.. ids.Split(':')]);
        foreach (var (player, count) in ReadEntries(parts[2]))
            byPlayerAllowCount.Add(player, int.Parse(count, CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Skips entries without exactly one '=', so an empty part gives no entries; a key that is no
    /// number throws.
    /// </summary>
    private static IEnumerable<(int player, string value)> ReadEntries(string part) =>
        from entry in part.Split(';')
        let sides = entry.Split('=')
        where sides.Length == 2
        select (int.Parse(sides[0], CultureInfo.InvariantCulture), sides[1]);

    /// <summary>
    /// For reading only; DeserialzeWithString expects the other format.
    /// </summary>
    public override string ToString() =>
        $"[startRuleType] {startRuleType}\n" +
        $"[byPlayerAllowCount] {string.Concat(byPlayerAllowCount.Select(static count => $"({count.Key},{count.Value})"))}\n" +
        $"[byPlayersParams] {string.Concat(byPlayersParams.Select(static offer =>
            $"({offer.Key}={string.Concat(offer.Value.Select(static id => $"{id},"))})"))}\n";
}
