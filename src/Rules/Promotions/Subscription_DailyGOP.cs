namespace ZarnGame;

/// <summary>A privilege that can be used once per calendar day.</summary>
public abstract class Subscription_DailyGOP(string functionName) : Subscription_BaseGOP(functionName)
{
    protected const int DefaultAmount = 100;

    /// <summary>What was granted; <c>null</c> before a successful execution.</summary>
    public SingleFinalRewardData? singleReward { get; private set; }

    protected virtual GameOPResultCode UsedToday => GameOPResultCode.Subscription_AlreadyReceiveDailyDiamondTodayError;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (!base.check(playerData).IsGeneralSuccsess() || LastUse(playerData) is not { } last) return GameOPResultCode.Subscription_NoThatPrivilegeError;
        return TimeControl.GetNowTime().Date > last.Date ? GameOPResultCode.Success : UsedToday;
    }

    /// <summary><c>null</c> if the player has nothing to use.</summary>
    protected abstract DateTime? LastUse(PlayerData playerData);

    protected void ApplyReward(PlayerData playerData, SingleFinalRewardData reward) => new ApplyFinalRewardGOP([singleReward = reward]).execute(playerData);
}
