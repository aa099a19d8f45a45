/*
 * Plays the bonus offer by serving as the reward map itself: Check succeeds for any chest, and
 * Move answers at once with 10 diamonds. BuildScreens sets the scene as Map before the reveal
 * begins, fills the reveal with a rolled chest, skips to the summary and presses the ad button.
 */
namespace ZarnGame;

/// <summary>The bonus offer on a summary page, with a made-up reward map.</summary>
public sealed class ChestBonusScene : InterfaceScene, IRewardMap
{
    public GameOPResultCode Check(int chestKey) => GameOPResultCode.Success;

    public IReadOnlyList<MapSlotEffect_RewardMapBase> GetNextPossibleMove() =>
        [new MapSlotEffect_RewardMap_Gain10Money(), new MapSlotEffect_RewardMap_Gain10Diamond()];

    /// <summary>
    /// Calls back before it returns, so the "won" step needs no wait for an answer.
    /// </summary>
    public void Move(
        int chestKey, EAdHandleResultType adResult, RewardedAdRecordDBEntity? adRecord, bool isRewarded, Action<PlayerRewardMapMoveResponse> callback) =>
        callback(new(GameOPResultCode.Success, 2, new() { rewards = [new() { rewardType = FinalRewardType.Diamond, quantity = 10 }] }));

    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        GetReward_TotalFinalPanel_AdPanel.Map = this;
        var roll = ChestRewardFunction.RollCurrentChestOfCycle(ClientDataController.Instance.fromServerData.playerData);
        var reveal = GetRewardPanel.Instance;
        reveal.Begin(roll.chestBaseData);
        reveal.Receive(roll.GetEssentialData(), storeToMain: false);
        Step("offer", reveal.OnClick_Skip);
        Step("won", reveal.totalFinalPanel.adPanel.Onclick_WatchAdButton);
    }
}
