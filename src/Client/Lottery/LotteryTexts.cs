namespace ZarnGame;

internal static class LotteryTexts
{
    public static string Of(string id, params object[] values) => Localizer.GetTextOrName("UILotteryRelated", id, values);

    public static string TimeUntil(DateTime time) => TimeControl.GetTimeFormatShort(time - TimeControl.GetNowTime(), showZero: true);

    public static void Toast(string id) => OverlapUIManager.Instance.ShowLifeTimeMessage(Of(id), 1);
}
