/*
 * Opens a chest for diamonds: the reveal begins as soon as the request is sent, is filled by the
 * answer, and closes if the server refuses.
 */
namespace ZarnGame.Client;

public sealed class OpenChestByDiamondRequestAndResponseHandler(int chestID, Action<OpenChestByDiamondResponse>? callback = null)
    : ChestRequestHandler<OpenChestByDiamondResponse>(callback)
{
    public override void Send()
    {
        if (!SendChecked(new OpenChestByDiamondRequest(chestID), new OpenChestByDiamondGOP(chestID))) return;
        Screens.ClosePopupDirectly(nameof(ChestInfoPanel));
        GetRewardPanel.Instance.Begin(Chest);
    }

    /// <summary>
    /// Makes the base run the operation at the server's moment, so that both sides reckon with the
    /// same time left.
    /// </summary>
    protected override DateTime? DoneAt(OpenChestByDiamondResponse response) => response.openedAt;

    protected override void OnSuccess(OpenChestByDiamondResponse response)
    {
        connectionController.UpdatePlayerStat();
        GetRewardPanel.Instance.Receive(response.rewardData!, storeToMain: true);
    }

    protected override void OnRefused() => GetRewardPanel.Instance.Close();
}
