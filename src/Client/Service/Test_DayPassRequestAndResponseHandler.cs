namespace ZarnGame.Client;

/// <summary>For testers: makes the account a day older.</summary>
public sealed class Test_DayPassRequestAndResponseHandler(Action<Test_DayPassResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_DayPassResponse>(callback)
{
    public override void Send() => Send(new Test_DayPassRequest(day: 1));

    protected override void OnSuccess(Test_DayPassResponse response)
    {
        var account = Player.playerDBEntity!;
        account.AccountDiamond += response.diamondGain;
        if (account.missionCheckTime >= DateTime.MinValue.AddDays(1)) account.missionCheckTime = account.missionCheckTime.AddDays(-1);
        account.LatestObtainDailyFreeTime = DateTime.MinValue;
        connectionController.UpdatePlayerStat();
        ClientDataController.Instance.NotifyChanged(PlayerChange.Profile | PlayerChange.Missions);
    }
}
