/*
 * Pays a fixed sum of diamonds, which the answer repeats, and moves two stored times of the sender
 * back.
 */
namespace ZarnGame.Server;

/// <summary>Makes the daily missions and the daily gift due again.</summary>
public sealed class Test_DayPassHandler : RequestHandler<Test_DayPassRequest, Test_DayPassResponse>
{
    private const int Diamonds = 100;

    protected override GameOPResultCode Handle(Test_DayPassRequest request, Test_DayPassResponse response, Account sender)
    {
        var player = sender.Player;
        player.AccountDiamond += response.diamondGain = Diamonds;
        // DateTime can't go below MinValue, so a time within its first day stays as it is instead
        // of throwing.
        if (player.missionCheckTime >= DateTime.MinValue.AddDays(1)) player.missionCheckTime = player.missionCheckTime.AddDays(-1);
        player.LatestObtainDailyFreeTime = DateTime.MinValue;
        return GameOPResultCode.Success;
    }
}
