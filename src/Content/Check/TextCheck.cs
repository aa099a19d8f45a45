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

    /// <summary>Every text must exist in every language.</summary>
    private static void CheckTranslations(ContentSource source, List<ContentFault> faults)
    {
        var ids = source.Languages.ToDictionary(
            language => language.Key,
            language => language.Value.categories.SelectMany(category => category.Value.texts.Keys.Select(id => $"{category.Key}/{id}")).ToHashSet());
        foreach (var (language, own) in ids)
            foreach (var id in ids.Values.SelectMany(other => other).Except(own)) faults.Add(new ContentFault("texts", 0, $"{id} has no text in {language}"));
    }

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
