using Engine;

namespace ZarnGame.Ui;

/// <summary>A text in the player's language with places for values, such as "{0} cards".</summary>
[NeedsRect]
public class LocalizationWithParam : Component
{
    private const char NoBreakSpace = '\u00A0';

    public string Category = "";
    public string ID = "";
    public Text? myText;

    public void Init(params IReadOnlyList<string> texts)
    {
        var format = Localizer.GetLocalization(Category.Trim(), ID.Trim());
        if (format == "") return;
        DirectSetText(string.Format(format, [.. texts]).Replace(' ', NoBreakSpace));
    }

    public void DirectSetText(string text)
    {
        if (myText == null) myText = GetComponent<Text>();
        if (myText != null) myText.Content = text;
    }
}
