namespace ZarnGame;

/// <summary>Tells whether today's extra swap of a daily mission is still open. It changes nothing.</summary>
public class Subscription_RenewNormalMissionGOP() : Subscription_DailyGOP("RenewNormalMission")
{
    protected override GameOPResultCode UsedToday => GameOPResultCode.Subscription_AlreadyRenewMissionTodayError;

    protected override DateTime? LastUse(PlayerData playerData) => playerData.playerDBEntity?.lastPrivilegeNewMissionWorkTime;
}
