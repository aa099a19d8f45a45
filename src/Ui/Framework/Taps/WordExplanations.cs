using System.Text.RegularExpressions;

namespace ZarnGame.Ui;

/// <summary>What the linked words of a card's text mean.</summary>
public static partial class WordExplanations
{
    private const string Category = "CardDescDisplayerCategory";

    [GeneratedRegex("""<link="?([^">]+)"?>(.*?)</link>""")]
    private static partial Regex Link { get; }

    /// <param name="id">What the link names, without braces.</param>
    public static string Of(string id) => CardDescDisplayer.DecoderRecursively($"{{{id}}}", Localizer.getLocalizationInCategory(Category));

    /// <summary>Every linked word with its explanation, a line each, for a text that can't be pressed.</summary>
    public static string In(params IEnumerable<string> texts) => string.Join('\n', texts.SelectMany(static text => Link.Matches(text))
        .DistinctBy(static link => link.Groups[1].Value)
        .Select(static link => string.Format(Localizer.GetLocalization("UICommonText", "Explained"), link.Groups[2].Value, Of(link.Groups[1].Value))));
}
