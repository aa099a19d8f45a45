using System.Reflection;
using System.Text.RegularExpressions;
using ProtoBuf;

namespace ZarnGame.Content;

/// <summary>Reads every text that rows look up, in every language, as the game does.</summary>
internal static partial class TextCheck
{
    public static void Run(ContentSource source, CompiledContent compiled, List<ContentFault> faults)
    {
        CheckTranslations(source, faults);
        var texts = new TableSet { LanguageBytes = compiled.Languages.GetValueOrDefault };
        foreach (var language in compiled.Languages.Keys)
        {
            using var scope = new GameContext(TimeProvider.System, seed: 0, texts) { Language = language }.Enter();
            foreach (var table in source.Tables.Values) Run(table, language, faults);
            CheckLinks(language, faults);
            CheckAnswers(language, faults);
        }
    }

    /// <summary>Every text must exist in every language, with the same placeholders: what fills them in knows no languages.</summary>
    private static void CheckTranslations(ContentSource source, List<ContentFault> faults)
    {
        var texts = from language in source.Languages
                    from category in language.Value.categories
                    from text in category.Value.texts
                    group (Language: language.Key, Placeholders: PlaceholdersIn(text.Value)) by $"{category.Key}/{text.Key}";
        foreach (var text in texts)
        {
            foreach (var language in source.Languages.Keys.Except(text.Select(static translation => translation.Language)))
                faults.Add(new ContentFault("texts", 0, $"{text.Key} has no text in {language}"));
            if (text.DistinctBy(static translation => translation.Placeholders).Count() > 1)
            {
                var found = string.Join(", ", text.Select(static translation => $"\"{translation.Placeholders}\" in {translation.Language}"));
                faults.Add(new ContentFault("texts", 0, $"{text.Key} has different placeholders: {found}"));
            }
        }
    }

    /// <summary>Each once, however often and in which order and format a language uses it.</summary>
    private static string PlaceholdersIn(string text) =>
        string.Join(' ', Placeholder.Matches(text).Select(static match => $"{{{match.Groups["name"].Value}}}").Distinct().Order());

    /// <summary>Neither escaped braces nor a card's name, such as {card_7}, which a language may write out.</summary>
    [GeneratedRegex(@"(?<!\{)\{(?!card_\d)(?<name>[^{}:]+)[^{}]*\}")]
    private static partial Regex Placeholder { get; }

    [GeneratedRegex("<link=\"(?<term>[^\"]*)\">")]
    private static partial Regex Link { get; }

    /// <summary>Words of card texts link to explanations.</summary>
    private static void CheckLinks(string language, List<ContentFault> faults)
    {
        var explained = Localizer.getLocalizationInCategory("CardDescDisplayerCategory");
        foreach (var (id, text) in Localizer.getLocalizationInCategory("CardDescCategory") ?? new Dictionary<string, string>())
            foreach (Match link in Link.Matches(text))
                if (explained?.ContainsKey($"{{{link.Groups["term"].Value}}}") != true)
                    faults.Add(new ContentFault($"texts/Collection/{language}/CardDescCategory.csv", 0, $"{id}: nothing explains {link.Groups["term"].Value}"));
    }

    /// <summary>Without a text the player reads the name of the code.</summary>
    private static void CheckAnswers(string language, List<ContentFault> faults)
    {
        foreach (var code in Enum.GetValues<GameOPResultCode>().Distinct().Where(code => code.getDisplayString() == code.ToString()))
            faults.Add(new ContentFault($"texts/{language}/GOPResultCodeCatrgory.csv", 0, $"{code} has no text"));
    }

    private static void Run(ContentTable table, string language, List<ContentFault> faults)
    {
        var texts = table.RowType.GetProperties()
            .Where(member => member.PropertyType == typeof(string) && member.Name != "ID" && !member.IsDefined(typeof(ProtoMemberAttribute)))
            .ToList();
        for (var i = 0; i < table.Rows.Count; i++)
            foreach (var text in texts.Where(text => string.IsNullOrEmpty((string?)text.GetValue(table.Rows[i]))))
                faults.Add(new ContentFault(table.Places[i].File, table.Places[i].Line, $"{text.Name} has no text in {language}"));
    }
}
