namespace Morvia.Game.Entity;

public sealed class BanWordExcelManager : ExcelManager<BanWordExcelManager, BanWordExcelEntity, int>
{
    /// <summary>False if the text is or contains a banned word. Inside a longer word it doesn't count, so that harmless names stay possible.</summary>
    public bool IsValidString(string text) => !GetList().Exists(row => FindWord(text, row.word, start: 0) >= 0);

    /// <summary>The text with every banned word replaced by stars.</summary>
    public string HarmonyString(string text)
    {
        foreach (var word in GetList().Select(static row => row.word))
        {
            for (var at = FindWord(text, word, start: 0); at >= 0; at = FindWord(text, word, at))
                text = text.Remove(at, word.Length).Insert(at, new string('*', word.Length));
        }
        return text;
    }

    /// <returns>-1 if the text doesn't contain the word from there on.</returns>
    private static int FindWord(string text, string word, int start)
    {
        if (word.Length == 0) return -1;
        var at = text.IndexOf(word, start, StringComparison.OrdinalIgnoreCase);
        while (at >= 0 && (Continues(text, at) || Continues(text, at + word.Length))) at = text.IndexOf(word, at + 1, StringComparison.OrdinalIgnoreCase);
        return at;
    }

    /// <summary>Whether a word goes on across this position. Chinese has no gaps between words, so there it never does.</summary>
    private static bool Continues(string text, int index) =>
        index > 0 && index < text.Length && char.IsAsciiLetterOrDigit(text[index - 1]) && char.IsAsciiLetterOrDigit(text[index]);
}
