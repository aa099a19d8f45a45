using System.Text.RegularExpressions;

namespace ZarnGame;

public static partial class CardDescDisplayer
{
    /// <summary>
    /// Replaces the terms of a card text, such as "{Poison}", by their entries, and the terms inside those. The
    /// table's ids include the braces. Unknown terms stay, and so does a term inside its own explanation.
    /// </summary>
    public static string DecoderRecursively(string text, IReadOnlyDictionary<string, string>? terms) =>
        terms == null ? text : Decode(text, terms, []);

    private static string Decode(string text, IReadOnlyDictionary<string, string> terms, HashSet<string> open) =>
        Terms().Replace(text, term =>
        {
            if (!terms.TryGetValue(term.Value, out string? entry) || !open.Add(term.Value)) return term.Value;
            var decoded = Decode(entry, terms, open);
            open.Remove(term.Value);
            return decoded;
        });

    [GeneratedRegex("({.*?})")]
    private static partial Regex Terms();
}
