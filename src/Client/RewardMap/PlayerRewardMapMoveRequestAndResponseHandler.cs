namespace ZarnGame.Client;

/// <summary>Asks for a chest's bonus throw, applies its reward, and plays the throw out on the reward map.</summary>
/// <param name="callback">Also told of a refusal by the client's own check.</param>
public sealed class PlayerRewardMapMoveRequestAndResponseHandler(
    EAdHandleResultType adHandleType, string? adToken, int adKey, bool isRewarded, int chestKey, Action<PlayerRewardMapMoveResponse>? callback = null)
    : TemplateRequestAndResponseHandler<PlayerRewardMapMoveResponse>(callback)
{
    private readonly PlayerRewardMapMoveGOP rewardMapGop = new(chestKey, adToken, isRewarded);

    public override bool BlocksInput => true;

    public override void Send()
    {
        var request = new PlayerRewardMapMoveRequest(adHandleType, adToken, adKey, chestKey, isRewarded);
        if (!Send(request, rewardMapGop)) callback?.Invoke(new(rewardMapGop.check(Player)));
    }

    protected override void OnSuccess(PlayerRewardMapMoveResponse response)
    {
        var (account, rewards) = (Player.playerDBEntity!, response.directRewards ?? new());
        BattleBridgeController.Instance.StartRewardMapBattle(account.rewardMapTotalStep, response.thisTimeStep, rewards);
        account.rewardMapTotalStep += response.thisTimeStep;
        new ApplyFinalRewardGOP(rewards).execute(Player);

        // Without flying icons, which would give the prize away before the throw.
        connectionController.UpdatePlayerStat();
        ClientDataController.Instance.NotifyChanged(PlayerChange.Cards);
    }
}
