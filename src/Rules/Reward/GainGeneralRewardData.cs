namespace ZarnGame;

/// <summary>A reward to be granted, from a table row or made up by a feature.</summary>
public readonly record struct GainGeneralRewardData(
    RewardType rewardType, string chestType = "", CardRarityType cardType = default, int specificCardId = 0, int rewardQuantity = 0, string stringParam = "")
{
    public GainGeneralRewardData(RewardContentExcelEntity row)
        : this(row.rewardType, row.chestType, row.cardType, row.specificCardId, row.rewardQuantity, row.stringParam) { }
}
