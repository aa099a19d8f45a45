using System.Reflection;
using ProtoBuf;

namespace ZarnGame;

/// <summary>Reads every text that rows look up, in every language, as the game does.</summary>
static class TextCheck
{
    public static void Run(ContentSource source, CompiledContent compiled, List<ContentFault> faults)
    {
        foreach (var (language, bytes) in compiled.Languages)
        {
            LocalizationConverter.Clear();
            LocalizationConverter.abosrbOneLang(language, new MemoryStream(bytes));
            Localizer.LanguageName = language;
            Localizer.Clear();
            foreach (var table in source.Tables.Values) Run(table, language, faults);
        }
    }

    static void Run(ContentTable table, string language, List<ContentFault> faults)
    {
        var texts = table.RowType.GetProperties()
            .Where(member => member.PropertyType == typeof(string) && member.Name != "ID" && !member.IsDefined(typeof(ProtoMemberAttribute)))
            .ToList();
        for (int i = 0; i < table.Rows.Count; i++)
            foreach (var text in texts.Where(text => string.IsNullOrEmpty((string?)text.GetValue(table.Rows[i]))))
                faults.Add(new ContentFault(table.File, table.Lines[i], $"{text.Name} has no text in {language}"));
    }
}
