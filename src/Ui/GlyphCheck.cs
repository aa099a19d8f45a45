using Engine;

namespace ZarnGame.Ui;

/// <summary>Characters of texts that no shipped font has, such as simplified Chinese ones: the fonts are traditional.</summary>
internal sealed class GlyphCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates) =>
        from language in Localizer.Languages
        from category in LocalizationConverter.GetLanguage(language)!
        from text in category.Value
        where !System.Text.Ascii.IsValid(text.Value)
        let missing = TextLayout.Get(text.Value, TextStyles.Body).FindMissingGlyph()
        where missing != null
        select $"No font has \"{missing}\", which the text {category.Key}/{text.Key} in {language} uses";
}
