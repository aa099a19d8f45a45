using System.Text.RegularExpressions;

namespace ZarnGame.Content;

/// <summary>The words that texts must not use, from the table in <c>docs/glossary.md</c>.</summary>
public sealed partial class Glossary
{
    private const string LastColumn = "Never";

    private readonly List<Word> words = [];

    /// <param name="lines">The page. Other tables in it are ignored.</param>
    public Glossary(IEnumerable<string> lines)
    {
        var isInTable = false;
        foreach (var line in lines)
        {
            string[] cells = [.. line.Trim().Trim('|').Split('|').Select(static cell => cell.Trim())];
            if (cells[^1] == LastColumn) isInTable = true;
            else if (!line.StartsWith('|')) isInTable = false;
            else if (isInTable) words.AddRange(Entry.Matches(cells[^1]).Select(entry => new Word(entry, english: cells[0], chinese: cells[1])));
        }
    }

    /// <summary>A word, with the phrases in which it is allowed: "gold (but Gold Rush, in Gold)".</summary>
    [GeneratedRegex(@"(?<word>[^-,()\s][^,()]*?)\s*(\(but (?<allowed>[^)]*)\)\s*)?(,|$)")]
    private static partial Regex Entry { get; }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag { get; }

    /// <summary>Names each wrong word of the text, and what to say instead.</summary>
    public IEnumerable<string> FaultsIn(string text)
    {
        var plain = Tag.Replace(text, "");
        return words.Where(word => word.IsIn(plain)).Select(static word => $"\"{word.Text}\" is called \"{word.Instead}\" in the glossary");
    }

    private sealed class Word(Match entry, string english, string chinese)
    {
        private readonly string[] allowed = entry.Groups["allowed"].Value.Split(", ", StringSplitOptions.RemoveEmptyEntries);

        /// <summary>Whole English words, also in the plural. Chinese has no spaces between words.</summary>
        private readonly Regex pattern = new(
            Regex.Escape(entry.Groups["word"].Value) is var word && char.IsAscii(word[0]) ? $@"\b{word}s?\b" : word, RegexOptions.IgnoreCase);

        public string Text { get; } = entry.Groups["word"].Value;

        public string Instead { get; } = char.IsAscii(entry.Groups["word"].Value[0]) ? english : chinese;

        public bool IsIn(string text) => pattern.IsMatch(text) && pattern.IsMatch(allowed.Aggregate(text, static (rest, phrase) => rest.Replace(phrase, "")));
    }
}
