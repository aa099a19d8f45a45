namespace ZarnGame;

/// <summary>The working state of one roll of <see cref="ChestRewardFunction"/>, and its result.</summary>
public sealed class IntermediateChestDBGroup(PlayerData playerData, ChestDBEntity chestBaseData, ChestInfoExcelEntity chestInfo)
{
    public PlayerData playerData { get; } = playerData;

    /// <summary>The chest's record. Its key is 0 until the server stores it.</summary>
    public ChestDBEntity chestBaseData { get; } = chestBaseData;

    public ChestInfoExcelEntity chestInfo { get; } = chestInfo;

    /// <summary>The slots that hold cards, by ascending index.</summary>
    public List<SingleSlotInChest> cardCountOfSlots { get; } = [];

    /// <summary>The entries; in reveal order once the roll is done.</summary>
    public List<SingleIntermediateReward> intermediateRewardTable { get; } = [];

    /// <summary>The content as it is stored and sent. An entry's key is its position, and a card's key is its id: the player's choices name both.</summary>
    public ChestEssentialRewardData GetEssentialData()
    {
        var entries = new Dictionary<int, SingleChestEssentialReward>();
        foreach (var reward in intermediateRewardTable)
        {
            var key = entries.Count;
            List<int> cards = [reward.param1, .. reward.additionalCardId];
            entries[key] = new()
            {
                rewardData = new()
                {
                    Key = key, ChestKey = chestBaseData.Key, IndexInChest = key, TypeOfReward = reward.rewardType, NumberOfData = reward.quantity,
                },
                selectableCardTable = reward.rewardType is IntermediateRewardType.specificCard or IntermediateRewardType.selectableCard
                    ? cards.ToDictionary(static id => id, id => new ChestSelectableRewardDBEntity { Key = id, ChestRewardKey = key, CardID = id })
                    : null,
                changeableCardTable = reward.rewardType is IntermediateRewardType.changeableCard
                    ? cards.ToDictionary(static id => id, id => new ChestChangableRewardDBEntity { Key = id, ChestRewardKey = key, CardID = id })
                    : null,
            };
        }
        return new() { chestBaseData = chestBaseData, chestRewardDBTable = entries };
    }
}
