namespace ZarnGame.Client;

/// <summary>The lobby's button for the login activity, while that runs and has gifts left.</summary>
internal sealed class LoginMoonFeature : LobbyFeature
{
    public override string ButtonId => "loginMoon";

    public override bool IsButtonShown => State is not (GameOPResultCode.AlreadyReceiveAllMissionChainReward or GameOPResultCode.LoginNthDay_NotTheActivityNow);

    public override bool HasHint => State.IsGeneralSuccsess();

    private static GameOPResultCode State => new ReceiveLoginNActivityRewardGOP(LoginMoonRewardPanel.activitySubName).check(Player);

    public override void OnClick() => Screens.PopupDirectly<LoginMoonRewardPanel>();
}
