namespace ZarnGame.Client;

public partial class ConnectionController
{
    public void SendCountDownRequest(int chestKey) => new ChestStartCountDownRequestAndResponseHandler(chestKey).Send();

    public void SendReserveOpenChestRequest(int chestKey, ReserveChestResourceType resource, int adKey, bool isRewarded) =>
        new ReserveOpenChestRequestAndResponseHandler(chestKey, resource, null, adKey, isRewarded).Send();

    /// <summary>Reveals a chest, and after it all others that are waiting to be revealed.</summary>
    /// <param name="missionCallback">Runs once when the reveal closes, also if the chest could not be opened.</param>
    public void SendOpenChestRequest(int chestKey, Action? missionCallback = null, bool storeRewardToMain = true) =>
        new OpenChestRequestAndResponseHandler(chestKey, null, missionCallback, storeRewardToMain).Send();

    public void SendOpenChestByDiamondRequest(int chestKey) => new OpenChestByDiamondRequestAndResponseHandler(chestKey).Send();

    public void SendFinishOpenChestRequest(int chestKey, PlayerSeleteOrChangeForChest? choices, bool storeRewardToMain) =>
        new FinishOpenChestRequestAndResponseHandler(chestKey, choices, storeRewardToMain).Send();
}
