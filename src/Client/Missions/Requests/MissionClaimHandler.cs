namespace ZarnGame.Client;

/// <summary>Claims a reward of a mission, a chain or a login day. Input is blocked until the answer.</summary>
public abstract class MissionClaimHandler<T>(Action<T>? callback) : CardRewardClaimHandler<T>(callback) where T : ResponseBase
{
    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected static void AddMission(PlayerMissionDBEntity? mission) => new AquireNewMissionGOP(mission).execute(Player);

    /// <summary>Applies the rewards, then reveals the chests or else the cards among them.</summary>
    /// <param name="completion">Runs once, when all has been shown.</param>
    protected void Present(FinalRewardData? rewards, List<ChestDBEntity>? chests, Action? completion = null)
    {
        ReceivedRewards.Apply(rewards, chests);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Missions);

        var cards = rewards?.rewards.FindAll(static reward => reward.rewardType == FinalRewardType.SpecificCard) ?? [];
        if (chests is { Count: > 0 }) ReceivedRewards.OpenChests(chests, completion);
        else if (cards.Count > 1) GetRewardPanel.ShowRewards(rewards!, completion, isApplied: true);
        else if (cards is [var card] && Screens.PopupDirectly<GetSingleCardPanel>() is { } popup)
            popup.Init(card, completion, GetSingleCardPanel.ShowBeforeOrAfterDataUpdate.ShowAfterDataUpdate);
        else completion?.Invoke();
    }

    /// <summary>Like <see cref="Present"/>; afterwards the currencies fly to their bar and the mission points to the quest chest.</summary>
    protected void PresentInQuests(FinalRewardData? rewards, List<ChestDBEntity>? chests, EMissionType type, PlayerMissionDBEntity? next = null) =>
        Present(rewards, chests, () =>
        {
            connectionController.UpdatePlayerStat(rewards);
            if (MainQuestPanel.Instance is { } quests) quests.UpdateMissionPoint(rewards);
            connectionController.UpdateQuestList(type, next);
        });
}
