using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace ZarnGame;

/// <summary>
/// Mails, announcements and the chat of computer players reach players of every language in one text: either a document with one element per
/// language, or text with tags that name localised texts.
/// </summary>
public static partial class LocalizeTagConverter
{
    private const string LanguagesElement = "XmlTag";
    private const string TextElement = "MorviaLocalizeTag";

    public static string GetXmlTag() => LanguagesElement;

    /// <summary>The text for the current language.</summary>
    public static string? ConvertTagStringToLocalizeString(string? text)
    {
        if (string.IsNullOrEmpty(text)) return text;
        if (ReadLanguages(text) is { } languages) return languages.Elements().FirstOrDefault(e => e.Name.LocalName == Localizer.LanguageName)?.Value ?? "";
        return TextTags().Replace(text, tag => TextOf(tag.Groups[1].Value));
    }

    /// <summary>The same for texts that may wrap between any two words.</summary>
    public static string ConvertToWrappingText(string text) => ConvertTagStringToLocalizeString(text)!.Replace('\u00A0', ' ');

    public static string CreateTagFromCategoryAndID(string category, string id, IEnumerable<string?>? arguments = null) =>
        $"<{TextElement}>{string.Join(',', [category, id, .. arguments?.Select(AsTagArgument) ?? []])}</{TextElement}>";

    /// <summary>An argument may be a player's name, which must not end its place or the tag.</summary>
    private static string? AsTagArgument(string? text) => text?.Replace(',', '，').Replace('<', '‹');

    private static string TextOf(string tag)
    {
        var parts = tag.Split(',');
        return parts.Length < 2 ? "" : TextTemplate.Fill(Localizer.GetLocalization(parts[0], parts[1]), parts[2..]);
    }

    private static XElement? ReadLanguages(string text)
    {
        if (!text.Contains("<" + LanguagesElement, StringComparison.Ordinal)) return null;
        try
        {
            // The text comes from outside, so it may not define entities.
            var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit };
            using var reader = XmlReader.Create(new StringReader(text), settings);
            var root = XDocument.Load(reader).Root;
            return root?.Name.LocalName == LanguagesElement ? root : null;
        }
        catch (XmlException)
        {
            return null;
        }
    }

    [GeneratedRegex($"<{TextElement}>(.*?)</{TextElement}>", RegexOptions.Singleline)]
    private static partial Regex TextTags();
}
