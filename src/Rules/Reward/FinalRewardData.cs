/*
 * Bundles rewards in a list that can be built from a shop slot, joined with another bundle and
 * compacted by summing equal entries. Joining shares the entry objects, while compacting writes
 * its sums into new ones, so it leaves the entries of a joined bundle unchanged.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>What a player is given at once.</summary>
[ProtoContract]
public class FinalRewardData
{
    [ProtoMember(10)] public List<SingleFinalRewardData> rewards { get; set; } = [];

    public static FinalRewardData GetFinalRewardFromShopItemDBEntityLists(ShopSlotDBEntity slot) => new()
    {
        rewards = [.. slot.itemList.Select(SingleFinalRewardData.GetRewardFromShopItemDBEntity).OfType<SingleFinalRewardData>()],
    };

    /// <summary>Adds up equal things. Cards come last.</summary>
    public void CompressRewardList()
    {
        var sums = new OrderedDictionary<(FinalRewardType, string, int), SingleFinalRewardData>();
        foreach (var reward in rewards)
        {
            var isCard = reward.rewardType == FinalRewardType.SpecificCard;
            // Photos are identified by their number: not every source fills in the text form of it.
            var hasNumber = isCard || (reward.rewardType == FinalRewardType.ProfilePhoto && reward.intParam != 0);
            // Cards and numbered photos are told apart by intParam alone, the rest by stringParam.
            // Two entries of card 7 with quantities 2 and 3 become one with 5; a photo whose
            // number is 0 falls back to its text.
            var key = (reward.rewardType, hasNumber ? "" : reward.stringParam ?? "", hasNumber ? reward.intParam : 0);
            if (!sums.TryGetValue(key, out var sum))
            {
                sum = new() { rewardType = reward.rewardType, intParam = reward.intParam, stringParam = isCard ? "" : reward.stringParam ?? "" };
                sums[key] = sum;
            }
            sum.quantity += reward.quantity;
        }
        // False sorts before true and OrderBy is stable, so cards and other things each keep the
        // order in which they first appeared.
        rewards = [.. sums.Values.OrderBy(static reward => reward.rewardType == FinalRewardType.SpecificCard)];
    }

    /// <summary>Shares the other's rewards.</summary>
    public void AbsorbOtherReward(FinalRewardData? other)
    {
        if (other != null) rewards.AddRange(other.rewards);
    }

    public string GetDisplayString() =>
        string.Concat(rewards.Select(static (reward, index) => $"{index}: {reward.rewardType} {reward.intParam} {reward.quantity}"));
}
