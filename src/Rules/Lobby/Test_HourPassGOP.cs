namespace ZarnGame;

/// <summary>For testers: lets the chests' countdowns and the daily gift's timer advance by some hours, less 30 seconds to watch them end.</summary>
public class Test_HourPassGOP(int hour) : GameOPBase
{
    private const int MostHours = 24 * 365;

    public override GameOPResultCode check(PlayerData playerData) =>
        hour is < 1 or > MostHours ? GameOPResultCode.ThisFunctionIsNotExist : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        var shift = TimeSpan.FromHours(hour) - TimeSpan.FromSeconds(30);
        playerData.playerDBEntity!.LatestObtainDailyFreeTime = Earlier(playerData.playerDBEntity.LatestObtainDailyFreeTime);
        foreach (var chest in (playerData.playerChest ?? []).Values.Where(static chest => chest.ActiveStatus == EChestActiveStatus.Cycle_Countdown))
            chest.ChestStartTime = Earlier(chest.ChestStartTime);

        DateTime Earlier(DateTime time) => time - DateTime.MinValue < shift ? DateTime.MinValue : time - shift;
    }
}
