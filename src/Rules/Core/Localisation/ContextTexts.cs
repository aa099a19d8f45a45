namespace ZarnGame;

using LanguageTexts = IReadOnlyDictionary<string, OrderedDictionary<string, string>>;

/// <summary>What <see cref="Localizer"/> and <see cref="LocalizationConverter"/> keep for one <see cref="GameContext"/>.</summary>
internal sealed class ContextTexts
{
    public string Language { get; set; } = "en";

    /// <summary>The texts in use; <c>null</c> until they are looked up again.</summary>
    public LanguageTexts? Categories { get; set; }

    /// <summary>Languages into which this context has merged files of its own. Lock it to use it.</summary>
    public Dictionary<string, LanguageTexts> Merged { get; } = [];
}
