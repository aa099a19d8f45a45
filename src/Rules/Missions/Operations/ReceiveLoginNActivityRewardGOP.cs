/*
 * Claims one step of a login event that is running now. The check counts the player's earlier
 * claims for this event, picks the step after them and keeps it in progress and nextToGet. Apply
 * writes that step as a new claim, which the next check will count. A successful check therefore
 * has to come before Apply and before ClaimedRewardId is read.
 */
namespace ZarnGame;

/// <summary>Takes the next reward of a login event, one a day.</summary>
public sealed class ReceiveLoginNActivityRewardGOP(string activitySubName) : GameOPBase, IRewardClaim
{
    private int progress;

    /// <summary>The step that is taken.</summary>
    public LoginNDayRewardExcelEntity? nextToGet { get; private set; }
    public ReceiveLoginNActivityRewardDBEntity? newReceiveLoginData { get; private set; }

    public string ClaimedRewardId => nextToGet!.RewardID;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (!LoginNDayMissionExcelManager.Instance.getNowTimeLoginNActivity().ContainsKey(activitySubName))
            return GameOPResultCode.LoginNthDay_NotTheActivityNow;
        var steps = LoginNDayRewardExcelManager.Instance.GetAllRewardByActivitySubID(activitySubName);
        var taken = playerData.playerReceiveLoginActivityRewardData.Count(reward => reward.activitySubName == activitySubName);
        if (taken >= steps.Count) return GameOPResultCode.AlreadyReceiveAllMissionChainReward;
        // Compares calendar days, not hours: after a claim at 23:50, the next is possible at
        // 00:00.
        if (TimeControl.GetNowTime().Date <= playerData.GetLatestReceiveLoginActivityRewardTime(activitySubName).Date)
            return GameOPResultCode.LoginNthDay_AlreadyReceiveToday;
        // Steps are looked up by number from 1: after two claims, step 3 is next.
        progress = taken + 1;
        nextToGet = steps.GetValueOrDefault(progress);
        return GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        newReceiveLoginData = new ReceiveLoginNActivityRewardDBEntity
        {
            PlayerKey = KeyOf(playerData),
            activitySubName = activitySubName,
            progress = progress,
            receiveRewardTime = TimeControl.GetNowTime(),
        };
        playerData.playerReceiveLoginActivityRewardData.Add(newReceiveLoginData);
    }
}
