/*
 * Looks up a blessing's localized text, expands a marked list line by line through Line, then
 * fills the placeholders from the blessing's row. The list goes first, so placeholders inside the
 * expanded lines are filled too.
 */
using System.Globalization;

namespace ZarnGame;

/// <summary>
/// Fills a blessing's text. One that begins with [DESC] is a list of lines: "card:id:level" stands for that card's
/// description, "replace:id:value" for a line about a card and a value.
/// </summary>
internal static class BlessDescription
{
    private const string ListMark = "[DESC]";

    public static string Of(BlessExcelEntity bless)
    {
        var text = Localizer.GetLocalization("CategoryBlessDesc", bless.blessId);
        if (text.StartsWith(ListMark, StringComparison.Ordinal)) text = string.Join('\n', text[ListMark.Length..].Split(';').Select(Line));
        if (!text.Contains('{')) return text;
        // The sign is dropped, so an adjustment of -20 reads 20 and the text itself must say
        // whether mana is gained or lost.
        text = text.Replace("{mana}", Math.Abs(bless.manaAdjust).ToString(CultureInfo.InvariantCulture));

        // Both parameter lists are read at the same index, so they must run in parallel. A number
        // that is no card id leaves card null, and Replace then deletes the card placeholders.
        for (var i = 0; i < bless.BlessParams.Count; i++)
        {
            var card = BaseCardExcelManager.Instance.GetDataByID(bless.intBlessParams[i]);
            text = text
                .Replace($"{{p{i}}}", bless.BlessParams[i])
                .Replace($"{{card,p{i}}}", card?.cardName)
                .Replace($"{{lv,p{i}}}", "Lv" + bless.BlessParams[i])
                .Replace($"{{card_desc,p{i}}}", card?.cardDesc);
        }
        return text;
    }

    private static string Line(string line)
    {
        var parts = line.Split(':');
        // A line with fewer than three pieces, a non-numeric id or an unknown card is shown as it
        // stands.
        if (parts.Length < 3 || !int.TryParse(parts[1], out int id) || BaseCardExcelManager.Instance.GetDataByID(id) is not { } card) return line;
        return parts[0] switch
        {
            "card" when int.TryParse(parts[2], out int level) => card.GetDesc(false, true, level, null, 1, 1, keepLinks: true),
            "replace" => string.Format(Localizer.GetLocalization("CategoryBlessOther", "replace"), card.cardName, parts[2]),
            _ => line,
        };
    }
}
