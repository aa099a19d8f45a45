/*
 * Defines one configured reward as a table row, and turns it into what the interface shows: a
 * display reward and a localized description. Both conversions branch on rewardType, which decides
 * which of the other columns count. The manager finds rows by rewardId and can pick the emoji
 * names out of a list of ids.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A reward that features name by its id.</summary>
[ProtoContract]
public class RewardContentExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string rewardId { get; init; } = "";
    [ProtoMember(20)] public RewardType rewardType { get; init; }
    [ProtoMember(30)] public string chestType { get; init; } = "";
    [ProtoMember(40)] public CardRarityType cardType { get; init; }
    [ProtoMember(50)] public int specificCardId { get; init; }
    [ProtoMember(60)] public int rewardQuantity { get; init; }
    [ProtoMember(70)] public string stringParam { get; init; } = "";

    public override string ID => rewardId;

    /// <summary>
    /// The row as reward widgets show it. Never grant the result: a chest comes out as gold and a random card has no id.
    /// <see cref="MissionRewardFunction"/> makes what is granted.
    /// </summary>
    public SingleFinalRewardData GetSingleFinalRewardData()
    {
        // A type without a final counterpart falls back to Money but keeps its quantity.
        var reward = new SingleFinalRewardData { quantity = rewardQuantity, rewardType = rewardType.ToFinalRewardType() ?? FinalRewardType.Money };
        // A card id that is missing from the card table is shown as Money too, and intParam is
        // then left unset.
        if (rewardType == RewardType.specificCard && BaseCardExcelManager.Instance.GetDataByID(specificCardId) == null)
            reward.rewardType = FinalRewardType.Money;
        else if (rewardType == RewardType.specificCard) reward.intParam = specificCardId;
        // This tests the row's own type, not the converted one, so a chest shown as Money still
        // carries its chestType.
        reward.stringParam = rewardType switch
        {
            RewardType.card => cardType.ToString(),
            RewardType.chest => chestType,
            _ => rewardType.NamesAnItem() ? stringParam : "",
        };
        return reward;
    }

    public string GetRewardInfoText()
    {
        if (rewardType == RewardType.playerItem) return PlayerItemExcelManager.Instance.GetDataByID(stringParam)?.itemIntro ?? "";
        // Types without a case build the key from their enum name plus "Desc", but only if they
        // have a final type. Null means that there is no text to look up.
        string? textId = rewardType switch
        {
            RewardType.money => "CashDesc",
            RewardType.diamond => "DiamondDesc",
            RewardType.soul => "SoulDesc",
            RewardType.chest => "rewardChestDesc",
            RewardType.card => "specificCardDesc",
            _ => rewardType.ToFinalRewardType() == null ? null : $"{rewardType}Desc",
        };
        return textId == null ? "" : Localizer.GetLocalization("UIResourceBar", textId);
    }
}

public sealed class RewardContentExcelManager : ExcelManager<RewardContentExcelManager, RewardContentExcelEntity, string>
{
    /// <summary>The emojis among the rewards.</summary>
    public List<string> GetEmojiConentByStrList(List<string> rewardIDs) =>
        [.. rewardIDs.Select(GetDataByID).Where(static reward => reward?.rewardType == RewardType.emoji).Select(static reward => reward!.stringParam)];
}
