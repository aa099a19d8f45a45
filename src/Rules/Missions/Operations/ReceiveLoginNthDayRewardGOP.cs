/*
 * Adds the login conditions to the claim of a chain reward. The check lets the base class pick the
 * step first, then tests the registration time and the day of the last claim, and decides whether
 * the last step has to be paid for. Apply moves the chain on, takes the diamonds if the check
 * decided so, and records the claim.
 */
namespace ZarnGame;

/// <summary>Takes a new player's reward for coming back, one a day. The last one costs diamonds when its day has passed.</summary>
public class ReceiveLoginNthDayRewardGOP() : ReceiveMissionChainRewardGOP(EMissionChainType.LoginNthDayReward)
{
    public bool ShouldReceiveLastRewardByDiamond { get; private set; }
    public ReceiveLoginNthDayRewardDBEntity? newReceiveLoginData { get; private set; }

    private static GameDefinitions Definitions => GameDefinitions.Instance;

    public override GameOPResultCode check(PlayerData playerData)
    {
        var chain = base.check(playerData);
        if (!chain.IsGeneralSuccsess()) return chain;
        var player = playerData.playerDBEntity!;
        if (!player.registerTime.IsInRange(Definitions.CAN_RECEIVE_LOGIN_REWARD_REGISTER_AFTER, Definitions.CAN_RECEIVE_LOGIN_REWARD_REGISTER_END_TIME))
            return GameOPResultCode.LoginNthDay_RegisterNotInInterval;

        var today = TimeControl.GetNowTime().Date;
        if (today <= playerData.GetLatestReceiveLoginRewardTime().Date) return GameOPResultCode.LoginNthDay_AlreadyReceiveToday;

        var isLast = MissionChainExcelManager.Instance.GetListOfEntityByType(EMissionChainType.LoginNthDayReward)![^1].id == nextToReceive!.id;
        // The registration day counts as day 1. If the last step requires 7 and the player
        // registered on the 1st, the difference is 6 on the 7th, which is free, and 7 on the 8th,
        // which costs diamonds.
        ShouldReceiveLastRewardByDiamond = isLast && (today - player.registerTime.Date).Days > nextToReceive.RequireProgress - 1;
        return ShouldReceiveLastRewardByDiamond && player.AccountDiamond < Definitions.DIAMOND_REQUIRED_TO_REGET_LAST_REWARD
            ? GameOPResultCode.LoginNthDay_NotEnoughDiamondToRegainLast
            : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        base.Apply(playerData);
        if (ShouldReceiveLastRewardByDiamond) ReduceDiamond(playerData);
        // The base class has moved the chain's index but not nextToReceive, so this still records
        // the step just taken.
        newReceiveLoginData = new ReceiveLoginNthDayRewardDBEntity
        {
            PlayerKey = playerData.playerDBEntity!.PlayerKey,
            dayOfReward = nextToReceive!.RequireProgress,
            receiveRewardTime = TimeControl.GetNowTime(),
        };
        (playerData.playerReceiveLoginRewardData ??= []).Add(newReceiveLoginData);
    }

    protected virtual void ReduceDiamond(PlayerData playerData) =>
        ApplyFinalRewardGOP.TakePrice(playerData, FinalRewardType.Diamond, Definitions.DIAMOND_REQUIRED_TO_REGET_LAST_REWARD);
}
