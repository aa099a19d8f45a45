namespace ZarnGame;

/// <summary>Puts texts together with the marks of the current language. A blank between two sentences needs no help: fonts draw none after "。".</summary>
public static class Punctuation
{
    private const string Category = "UICommonText";

    public static string List(IEnumerable<string> items) => string.Join(Localizer.GetLocalization(Category, "Comma"), items);

    /// <summary>"Raise a wonder (done)"</summary>
    public static string Remark(string text, string remark) => string.Format(Localizer.GetLocalization(Category, "Remark"), text, remark);
}
