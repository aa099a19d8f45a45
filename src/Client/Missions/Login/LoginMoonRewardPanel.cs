/*
 * Lists the gifts of the activity named by activitySubName, marks those up to the highest day
 * already received, and picks the next one as claimable if the claim's check succeeds. ShowDays
 * runs inside the base's Init, which clears toReceiveObject beforehand and enables the button by
 * it afterwards. A click sends the claim, and the answer goes to ReceiveResponseCallBack, which
 * calls Init again.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The seven days of the login activity, and the moon after the last one.</summary>
public class LoginMoonRewardPanel : LoginRewardPanelBase
{
    private const string buttonCate = "UILoginMoon";

    [Part] public Text dateTxt = null!;

    public static string activitySubName => GameDefinitions.Instance.LOGINMOON_ACTIVITYSUB_NAME;

    public void OnClick_GetReward()
    {
        if (toReceiveObject == null) return;
        new ReceiveLoginNActivityRewardRequestAndResponseHandler(activitySubName, response => ReceiveResponseCallBack(response.directRewards)).Send();
    }

    protected override string ShowDays()
    {
        if (LoginNDayMissionExcelManager.Instance.GetDataByID(activitySubName) is { startTime: var start, endTime: var end })
        {
            // The dates have no year, so they say nothing of an activity that lasts longer than one.
            dateTxt.Content = end > start.AddYears(1)
                ? Localizer.GetLocalization(buttonCate, "noDates")
                : string.Format(Localizer.GetLocalization(buttonCate, "dateTime"), start.Month, start.Day, end.Month, end.Day);
        }
        var days = LoginNDayRewardExcelManager.Instance.GetAllRewardByActivitySubID(activitySubName);
        // The highest day received, or 0 without a receipt, because DefaultIfEmpty gives Max a
        // zero to work on. With 3 taken, days 1 to 3 show as received and day 4 is the one that
        // may be due.
        var taken = Player.playerReceiveLoginActivityRewardData
            .Where(static receipt => receipt.activitySubName == activitySubName).Select(static receipt => receipt.progress).DefaultIfEmpty().Max();
        var canReceive = new ReceiveLoginNActivityRewardGOP(activitySubName).check(Player).IsGeneralSuccsess();
        dayObjects.Fill(singleDayObjectPrefab, [.. days.Keys.Order()], (entry, day) =>
        {
            entry.Init(days[day], hasReceive: day <= taken, hasSpecialEffect: day is 3 or 5 or 7);
            if (canReceive && day == taken + 1) toReceiveObject = entry;
        });
        return Localizer.GetLocalization(buttonCate, canReceive ? "Receive" : "hasReceive");
    }
}
