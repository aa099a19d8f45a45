/*
 * Claims a free daily gift by its key. Success first decides whether to schedule a reminder for
 * the next gift, then presents the rewards in the quest popup.
 */
namespace ZarnGame.Client;

public sealed class CompleteDailyFreeMissionRequestAndResponseHandler(int missionKey, Action<CompleteDailyFreeMissionResponse>? callback = null)
    : MissionClaimHandler<CompleteDailyFreeMissionResponse>(callback)
{
    public override void Send() => Send(new CompleteDailyFreeMissionRequest(missionKey), new FinishDailyFreeWithoutRewardGOP(missionKey));

    protected override void OnSuccess(CompleteDailyFreeMissionResponse response)
    {
        RemindOfNextGift();
        PresentInQuests(response.directRewards, response.chestRewards, EMissionType.DailyFree);
    }

    private static void RemindOfNextGift()
    {
        var settings = GameDefinitions.Instance;
        var hasGift = Player.missionController!.GetMissionsByType(EMissionType.DailyFree).Values.Any(static gift => !gift.isFinish);
        // A reminder is useless if new gifts arrive before it would fire: with a wait of three
        // hours and new gifts in two, none is added. Nor is one when every gift is finished.
        if (hasGift && DailyRoutineExcelManager.Instance.GetNearestTimeSpanByClassName(DailyRoutineExcelManager.NewGifts) > settings.DAILY_REWARD_OBTAIN_TIME)
            NotificationManager.Instance.AddNotification(settings.NOTIFICATION_ID_DAILYFREEAVAILABLE, settings.DAILY_REWARD_OBTAIN_TIME);
    }
}
