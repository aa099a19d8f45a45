/*
 * Shows the time left to the end of buying, then to the draw, and after that whether the stream is
 * running or over. Check decides whether the badge is visible, and OnFrame redraws it when the
 * second changes.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A badge on the lobby's lottery button that counts down to the draw near the end of a round.</summary>
[NeedsRect]
public class Main_LotteryButton_Hint : Component
{
    [Part] public SceneObject countDownOB = null!;
    [Part] public Text txt_countDesc = null!;
    [Part] public Text txt_countDown = null!;
    [Part] public SceneObject StreamingOB = null!;
    [Part] public Text txt_Stream = null!;

    [NotCopied] private LotteryMainDBEntity? lottery;
    /// <summary>
    /// The clock second last drawn, which spares a redraw on every frame.
    /// </summary>
    [NotCopied] private long shownSecond;

    public void Check()
    {
        lottery = Player.currentLottery;
        // A missing round counts as 0 seconds left, which hides the badge just as a finished round
        // does.
        var left = lottery is null ? 0 : (lottery.finishStreamTime - TimeControl.GetNowTime()).TotalSeconds;
        Object.Active = left > 0 && left < GameDefinitions.Instance.LOTTERY_HINT_BEFORE_SECONE;
        if (Object.Active) SetCountDown(lottery!);
    }

    protected override void OnFrame()
    {
        if (lottery is not null && TimeControl.GetNowTime().Ticks / TimeSpan.TicksPerSecond != shownSecond) SetCountDown(lottery);
    }

    private void SetCountDown(LotteryMainDBEntity round)
    {
        var now = TimeControl.GetNowTime();
        shownSecond = now.Ticks / TimeSpan.TicksPerSecond;
        countDownOB.Active = now < round.startStreamTime;
        StreamingOB.Active = !countDownOB.Active;
        var isSelling = now < round.finishBuyingTime;
        txt_countDesc.Content = LotteryTexts.Of(isSelling ? "FinishDuring" : "StreamDuring");
        // If buying ends 60 seconds before the draw, then 90 seconds before the draw this shows
        // 30, and 40 seconds before it shows 40.
        txt_countDown.Content = LotteryTexts.TimeUntil(isSelling ? round.finishBuyingTime : round.startStreamTime);
        txt_Stream.Content = LotteryTexts.Of(now < round.ClientFinishStreamTime ? "IsStreaming" : "IsStreamOver");
    }
}
