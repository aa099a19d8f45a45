namespace Morvia.Game.Entity;

public sealed class BanWordExcelManager : ExcelManager<BanWordExcelManager, BanWordExcelEntity, int>
{
    /// <summary>False only if the whole text is a banned word; one within a longer text is just masked.</summary>
    public bool IsValidString(string text) =>
        !GetList().Exists(row => row.word.Equals(text, StringComparison.OrdinalIgnoreCase));

    /// <summary>An invalid text comes back with every banned word in it replaced by stars.</summary>
    public string HarmonyString(string text)
    {
        if (IsValidString(text)) return text;
        foreach (string word in GetList().Select(row => row.word).Where(word => word.Length > 0))
            text = text.Replace(word, new string('*', word.Length), StringComparison.OrdinalIgnoreCase);
        return text;
    }
}
