/*
 * Replaces only an exactly empty caption with the localized one; blanks count as text.
 */
namespace ZarnGame.Ui;

internal static class MessageTexts
{
    public static string CaptionOr(string caption) => caption != "" ? caption : Localizer.GetLocalization("UIOneButtonPopUp", "OK", isShowErrorLog: true);
}
