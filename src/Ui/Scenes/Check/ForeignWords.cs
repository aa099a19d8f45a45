using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace ZarnGame.Ui;

/// <summary>
/// Recognises a missing translation: a word that only the texts of other languages use, or a name of the code such as a text's id.
/// Names of players and heroes are in no text or in all languages, so they pass.
/// </summary>
internal sealed partial class ForeignWords
{
    private static readonly ConcurrentDictionary<string, ForeignWords> Known = new();

    /// <summary>It starts with the words that code shows when it has nothing to show.</summary>
    private readonly HashSet<string> foreign = new(StringComparer.OrdinalIgnoreCase) { "Error", "null", "NaN", "TODO", "ZarnGame" };
    private readonly HashSet<string> ids = [];

    private ForeignWords(string language)
    {
        foreach (var other in Localizer.Languages.Where(other => other != language)) foreign.UnionWith(WordsOf(other));
        var own = WordsOf(language).ToHashSet(StringComparer.OrdinalIgnoreCase);
        foreign.ExceptWith(own);
        ids.UnionWith(TextsOf(language).Select(text => text.Key).Where(id => CodeName.IsMatch(id) && !own.Contains(id)));
    }

    /// <summary>A Latin word of three letters or more, or one Chinese character.</summary>
    [GeneratedRegex(@"[A-Za-z]{3,}|\p{IsCJKUnifiedIdeographs}")]
    private static partial Regex Word { get; }

    [GeneratedRegex(@"^[A-Za-z]\w*([a-z][A-Z]|_)\w*$")]
    private static partial Regex CodeName { get; }

    [GeneratedRegex(@"<[^>]*>|\{[^}]*\}")]
    private static partial Regex Markup { get; }

    public static ForeignWords In(string language) => Known.GetOrAdd(language, static code => new(code));

    public IEnumerable<string> FindIn(string shown) => ids.Contains(shown) ? [shown] : Word.Matches(shown).Select(word => word.Value).Where(foreign.Contains);

    private static IEnumerable<KeyValuePair<string, string>> TextsOf(string language) =>
        LocalizationConverter.GetLanguage(language)!.Values.SelectMany(category => category);

    private static IEnumerable<string> WordsOf(string language) =>
        TextsOf(language).SelectMany(text => Word.Matches(Markup.Replace(text.Value, " "))).Select(word => word.Value);
}
