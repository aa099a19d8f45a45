namespace ZarnGame.Client;

/// <summary>The lobby's button for a new player's gifts. It goes when all are taken.</summary>
internal sealed class LoginSevenDayFeature : LobbyFeature
{
    public override string ButtonId => "loginSeven";

    public override bool IsButtonShown =>
        State is not (GameOPResultCode.AlreadyReceiveAllMissionChainReward or GameOPResultCode.LoginNthDay_RegisterNotInInterval);

    public override bool HasHint => State.IsGeneralSuccsess();

    private static GameOPResultCode State => new ReceiveLoginNthDayRewardGOP().check(Player);

    public override void OnClick() => Screens.PopupDirectly<LoginNthDayRewardPanel>();
}
