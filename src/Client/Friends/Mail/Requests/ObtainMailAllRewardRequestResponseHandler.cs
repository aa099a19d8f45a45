/*
 * Claims all rewards of one mail. On success it books the direct rewards and chests first, and
 * then lets the open mail popup tick them off; without that popup it updates the shown stats at
 * once.
 */
namespace ZarnGame.Client;

public sealed class ObtainMailAllRewardRequestResponseHandler(int mailKey) : CardRewardClaimHandler<ObtainMailAllRewardResponse>(null)
{
    public override void Send() => Send(new ObtainMailAllRewardRequest(mailKey), new GetAllRewardFromSingleMailGOP(mailKey));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        // After any other refusal the rewards are still there, and the player must not take the mail for empty.
        if (errorCode == GameOPResultCode.AlreadyReceivedError) new GetAllRewardFromSingleMailGOP(mailKey).execute(Player);
        Screens.ShowErrorMessage(errorCode);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Mail);
    }

    protected override void OnSuccess(ObtainMailAllRewardResponse response)
    {
        foreach (var rewards in response.directRewards ?? []) new ApplyFinalRewardGOP(rewards).execute(Player);
        Player.AddChests(response.chestRewards);
        // The panel opens only the first chest, so just that key is passed, or -1 if there is
        // none.
        if (Screens.FindLoaded(nameof(MailInfoPanel)) is MailInfoPanel { IsOpen: true } panel)
            panel.GetRewardsStepBytStep(response.chestRewards?.FirstOrDefault()?.Key ?? -1);
        else connectionController.UpdatePlayerStat();
        // Announced last, when the rewards are booked and the panel has begun its ticking.
        ClientDataController.Instance.NotifyChanged(PlayerChange.Mail | PlayerChange.Cards | PlayerChange.Items);
    }
}
