using System.Text.RegularExpressions;

namespace ZarnGame.Client;

/// <summary>Shows a text letter by letter without ever showing half a tag.</summary>
public static partial class TextReveal
{
    public const float StepSeconds = 0.01f;

    /// <summary>Growing prefixes, each one visible character longer, with the tags that are still open closed.</summary>
    public static IEnumerable<string> Steps(string text)
    {
        var closers = new Stack<string>();
        foreach (Match token in TagOrCharacter().Matches(text))
        {
            if (token.Groups["closing"].Success) closers.TryPop(out _);
            else if (token.Groups["tag"].Success) closers.Push($"</{token.Groups["tag"].Value}>");
            else yield return text[..(token.Index + token.Length)] + string.Concat(closers);
        }
    }

    [GeneratedRegex(@"<(?<closing>/)?(?<tag>[a-z]+)(=[^<>]*)?>|\p{Cs}{2}|.", RegexOptions.Singleline)]
    private static partial Regex TagOrCharacter();
}
