/*
 * Looks up a text by category and id, fills its placeholders with string.Format, and can show the
 * result as a passing message.
 */
namespace ZarnGame.Client;

internal static class FriendTexts
{
    public const string Panel = "UIFriendPanel";
    public const string Common = "UITextCategory";

    public static string Get(string category, string id, params object[] values) => string.Format(Localizer.GetLocalization(category, id), values);

    public static void Toast(string category, string id, float seconds = 1) => Screens.ShowLifeTimeMessage(Get(category, id), seconds);
}
