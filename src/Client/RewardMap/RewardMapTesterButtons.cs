namespace ZarnGame.Client;

public sealed class RewardMapTesterButtons : LobbyFeature
{
    public override IEnumerable<TesterButton> TesterButtons => [new("RewardMap", static _ => OnClick_RewardMap())];

    private static void OnClick_RewardMap()
    {
        if (Player.playerChest?.Values.FirstOrDefault() is not { } chest) return;

        new PlayerRewardMapMoveRequestAndResponseHandler(
            EAdHandleResultType.Success_ThisFunctionDontNeedAD, GameDefinitions.Instance.TESTER_AD_TOKEN, AdRules.NoAdKey, isRewarded: true, chest.Key,
            static response =>
            {
                if (!response.Result.IsGeneralSuccsess()) Screens.ShowErrorMessage(response.Result);
            }).Send();
    }
}
