namespace ZarnGame.Client;

/// <summary>For testers: has the server simulate days of play.</summary>
public sealed class Test_ComplicatedRequestAndResponseHandler(
    int day,
    int battleCount,
    float winRate,
    float spendTimeOpenChest,
    Action<Test_ComplicatedResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_ComplicatedResponse>(callback)
{
    private float usualTimeout;

    public override bool BlocksInput => Player.playerDBEntity is { IsMakerData: true };

    private static TransparentBar Bar => Screens.GetPanel<TransparentBar>(EUIPanelType.Bar);

    public override void Send()
    {
        usualTimeout = Bar.timeout;
        Bar.timeout = 9999;
        Send(new Test_ComplicatedRequest(day, battleCount, winRate, spendTimeOpenChest));
    }

    protected override void Handle(Test_ComplicatedResponse response)
    {
        Bar.timeout = usualTimeout;
        base.Handle(response);
    }

    protected override void OnSuccess(Test_ComplicatedResponse response)
    {
        if (response.afterPlayerDBEntity is { } after && Player.playerDBEntity is { } account)
        {
            account.ELO = after.ELO;
            account.HighestELO = after.HighestELO;
            account.TotalPlayCount = after.TotalPlayCount;
            account.WinCount = after.WinCount;
            account.StraightWinIndicator = after.StraightWinIndicator;
            account.ChestCycleIndex = after.ChestCycleIndex;
        }
        Player.playerChest = response.newPlayerChests ?? [];
        if (response.totalFinalReward is { } reward) new ApplyFinalRewardGOP(reward).execute(Player);
        connectionController.UpdatePlayerStat();
        ClientDataController.Instance.NotifyChanged(PlayerChange.Profile | PlayerChange.Cards | PlayerChange.Chests);
    }
}
