/*
 * Works out the extra reward that an event pays after a battle. GetFinalRewards finds the arena
 * level from the player's rating, computes an amount that grows linearly with the level, cuts it
 * to what the limit leaves, and has MakeReward build the reward. The running total lives in the
 * caller's record, so the same record must be passed for each battle that shares a limit.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What an event pays for wins and losses, by arena level.</summary>
[ProtoContract]
public class AdditionalRewardExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public RewardType winnerRewardType { get; init; }
    [ProtoMember(20)] public RewardType loserRewardType { get; init; }
    /// <summary>
    /// If this is false, the two limit fields at the end are ignored, but the total in the record
    /// still grows.
    /// </summary>
    [ProtoMember(30)] public bool hasLimit { get; init; }
    [ProtoMember(40)] public int arenaCoefOfWinCount { get; init; }
    [ProtoMember(45)] public int constantOfWinCount { get; init; }
    [ProtoMember(50)] public int arenaCoefOfLoseCount { get; init; }
    [ProtoMember(55)] public int constantOfLoseCount { get; init; }
    [ProtoMember(60)] public int arenaCoefOfLimit { get; init; }
    [ProtoMember(65)] public int constantOfLimit { get; init; }

    public override string ID => id;

    /// <summary>
    /// With a constant of 10 and a coefficient of 2, level 3 gives 10 + 3 * 2 = 16.
    /// </summary>
    public int GetWinnerRewardCount(int arenaLevel) => constantOfWinCount + arenaLevel * arenaCoefOfWinCount;

    public int GetLoserRewardCount(int arenaLevel) => constantOfLoseCount + arenaLevel * arenaCoefOfLoseCount;

    public int GetRewardLimit(int arenaLevel) => constantOfLimit + arenaLevel * arenaCoefOfLimit;

    /// <summary>The extra reward for one battle. Its amount is added to the total in <paramref name="record"/>.</summary>
    /// <returns><c>null</c> if the cap is reached, or if no hero card fits.</returns>
    public SingleFinalRewardData? GetFinalRewards(int playerELO, BattleEventRewardRecordDBEntity record, bool isWin)
    {
        // A rating that matches no arena counts as level 1.
        var level = ArenaExcelManager.Instance.GetDataByELO(playerELO, EArenaType.Standard)?.arenaLv ?? 1;
        var amount = isWin ? GetWinnerRewardCount(level) : GetLoserRewardCount(level);
        // With a limit of 100 and 95 already paid, an amount of 16 is cut to 5.
        if (hasLimit) amount = Math.Min(amount, GetRewardLimit(level) - record.intParam);
        // A used-up limit leaves zero or less and stops here, before a card is drawn.
        if (amount < 1 || MakeReward(isWin ? winnerRewardType : loserRewardType, amount, level) is not { } reward) return null;
        // Counted only once a reward exists, so a failed card draw uses up none of the limit.
        record.intParam += amount;
        return reward;
    }

    /// <summary>
    /// For cards, one hero is drawn and the amount is the number of copies of it, not the number of
    /// draws.
    /// </summary>
    private static SingleFinalRewardData? MakeReward(RewardType type, int amount, int arenaLevel) => type switch
    {
        RewardType.money => new() { rewardType = FinalRewardType.Money, quantity = amount },
        RewardType.diamond => new() { rewardType = FinalRewardType.Diamond, quantity = amount },
        RewardType.soul => new() { rewardType = FinalRewardType.Soul, quantity = amount },
        RewardType.specificCard =>
            RandomGenerator.GetRandomOneElementFromList(BaseCardExcelManager.Instance.getDataListLvRarity(arenaLevel, CardRarityType.character)) is { } hero
                ? new() { rewardType = FinalRewardType.SpecificCard, intParam = hero.id, quantity = amount }
                : null,
        _ => new(),
    };
}

public sealed class AdditionalRewardExcelManager : ExcelManager<AdditionalRewardExcelManager, AdditionalRewardExcelEntity, string>
{
    /// <returns>The rows in the order of the ids, with <c>null</c> for an unknown id.</returns>
    public List<AdditionalRewardExcelEntity?> GetDataListByIDList(List<string> ids) => ids.ConvertAll(GetDataByID);
}

/// <summary>
/// Serialized rows hold these numbers, not the names, so a number must keep its meaning. A row
/// without a stored type reads as money, the zero value.
/// </summary>
public enum RewardType
{
    money = 0,
    diamond = 1,
    card = 2,
    chest = 3,
    missionPoint = 4,
    specificCard = 5,
    emoji = 6,
    soul = 7,
    profilePhoto = 10,
    diceSkin = 11,
    charSkin = 12,
    wonderSkin = 13,
    playerItem = 15,
    Decoration = 16,
    DecorationPieces = 17,
    Medal = 20,
    None = 99,
}
