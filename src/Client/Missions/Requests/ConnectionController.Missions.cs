/*
 * Gives the screens one-line calls for mission requests and one common way to redraw the quests.
 * Each Send method creates a new handler for its call, so no state is shared between two requests.
 * The handlers come back to UpdateQuestList when their answers arrive.
 */
namespace ZarnGame.Client;

public partial class ConnectionController
{
    public void SendCompletePointMissionRequest(int missionKey) => new CompletePointMissionRequestAndResponseHandler(missionKey).Send();

    public void SendCompleteNormalMissionRequest(int missionKey) => new CompleteNormalMissionRequestAndResponseHandler(missionKey).Send();

    public void SendCompleteDailyFreeMissionRequest(int missionKey) => new CompleteDailyFreeMissionRequestAndResponseHandler(missionKey).Send();

    public void SendRenewNormalMissionRequest(int missionKey, bool isUsingDiamond) =>
        new RenewNormalMissionRequestAndResponseHandler(missionKey, isUsingDiamond).Send();

    /// <summary>
    /// The same list instance goes into both the request and its operation, so don't change it
    /// after the call.
    /// </summary>
    public void SendCancelNewMissionFlagRequest(List<int> missionKeys) => new CancelNewMissionFlagRequestAndResponseHandler(missionKeys).Send();

    public void SendReceiveMissionChainCurrentReward(EMissionChainType chainType, Action<ReceiveMissionChainRewardResponse>? callback = null) =>
        new ReceiveMissionChainRewardRequestAndResponseHandler(chainType, callback).Send();

    /// <summary>Refreshes the quest popup and the lobby's hints.</summary>
    /// <inheritdoc cref="MainQuestPanel.UpDateQuest" path="/param"/>
    public void UpdateQuestList(EMissionType missionType, PlayerMissionDBEntity? mission = null)
    {
        // The popup may not exist, while the change notice goes out regardless, so other listeners
        // hear of it even when no quest popup is there.
        if (MainQuestPanel.Instance is { } quests) quests.UpDateQuest(missionType, mission);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Missions);
    }
}
