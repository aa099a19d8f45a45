namespace ZarnGame.Client;

/// <summary>Brings up the reveal at once and fills it when the content arrives.</summary>
/// <param name="missionCallback">Runs once when the reveal closes, also if the chest could not be opened.</param>
public sealed class OpenChestRequestAndResponseHandler(
    int chestID, Action<OpenChestResponse>? callback = null, Action? missionCallback = null, bool storeRewardToMainAfterFinishOpen = true)
    : ChestRequestHandler<OpenChestResponse>(callback)
{
    public override void Send()
    {
        var reveal = GetRewardPanel.Instance;
        if (reveal.IsRevealing(chestID)) reveal.AddAfterConfirm(missionCallback);
        else if (SendChecked(new OpenChestRequest(chestID), new OpenChestGOP(chestID))) reveal.Begin(Chest, missionCallback);
        else missionCallback?.Invoke();
    }

    protected override void OnSuccess(OpenChestResponse response) => GetRewardPanel.Instance.Receive(response.rewardData!, storeRewardToMainAfterFinishOpen);

    protected override void OnRefused() => GetRewardPanel.Instance.Close();
}
