namespace ZarnGame.Client;

/// <summary>Takes a chest's content, and goes on to the next chest that is waiting to be revealed.</summary>
/// <param name="shouldStoreToMain">Leaves the currencies to the lobby's animation if the lobby is shown.</param>
public sealed class FinishOpenChestRequestAndResponseHandler(
    int chestID, PlayerSeleteOrChangeForChest? selectionForChest, bool shouldStoreToMain, Action<FinishOpenChestResponse>? callback = null)
    : ChestRequestHandler<FinishOpenChestResponse>(callback)
{
    public override void Send() => SendChecked(new FinishOpenChestRequest(chestID, selectionForChest), new FinishOpenChestGOP(chestID));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        GetRewardPanel.Instance.Close();
        base.ErrorHandle(errorCode);
    }

    protected override void OnSuccess(FinishOpenChestResponse response)
    {
        var isCard = (response.rewardData?.rewards ?? []).ToLookup(static reward => reward.rewardType == FinalRewardType.SpecificCard);
        new ApplyFinalRewardGOP([.. isCard[true]]).execute(Player);
        var rest = new FinalRewardData { rewards = [.. isCard[false]] };
        // Only a reveal that closes lets the lobby's animation begin. A reconnect may have closed it before this answer.
        if (shouldStoreToMain && GetRewardPanel.Instance.IsOpen && MainPanel.Loaded is { IsOpen: true } lobby)
        {
            lobby.StoreFinalReward(rest);
        }
        else
        {
            new ApplyFinalRewardGOP(rest).execute(Player);
            connectionController.UpdatePlayerStat(rest);
        }
        NotificationManager.Instance.UnscheduleChestNotification(chestID);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Cards);

        if (Player.ChestBeingOpened is { } next) connectionController.SendOpenChestRequest(next.Key);
        else GetRewardPanel.Instance.Close();
    }
}
