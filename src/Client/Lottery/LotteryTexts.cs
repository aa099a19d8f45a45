/*
 * Looks up the lottery's texts under one shared localization group and formats the time left until
 * a moment.
 */
namespace ZarnGame.Client;

internal static class LotteryTexts
{
    public static string Of(string id, params object[] values) => Localizer.GetTextOrName("UILotteryRelated", id, values);

    public static string TimeUntil(DateTime time) => TimeControl.GetTimeFormatShort(time - TimeControl.GetNowTime(), showZero: true);

    /// <summary>
    /// Shows a text from the same group as a passing message.
    /// </summary>
    public static void Toast(string id, params object[] values) => Screens.ShowLifeTimeMessage(Of(id, values));
}
