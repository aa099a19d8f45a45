/*
 * Looks up words for the blessing popup in one localization category.
 */
namespace ZarnGame.Battle;

internal static class BlessWords
{
    public static string Of(string id) => Localizer.GetLocalization("CategoryBlessOther", id);
}
